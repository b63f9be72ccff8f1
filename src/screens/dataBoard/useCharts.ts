import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useReloadOnChange } from '@/core/visibility';
import { DATA_BOARD_SETTING_ARRAY, type DataBoardSetting } from '@/data/dataBoard/charts';
import { DataBoardApi } from '@/data/dataBoard/DataBoardApi';
import type { AnswerKey, DataBoardAnswers } from '@/data/dataBoard/types';
import type { TimeRange } from '@/utils/dayRange';

/** Loads all charts of a period in parallel. Each keeps its old content until its response arrives. */
export function useCharts(period: TimeRange) {
  const [answers, setAnswers] = useState<Partial<DataBoardAnswers>>({});
  const [loads, setLoads] = useState<Partial<Record<AnswerKey, 'loading' | 'failed'>>>({});
  const newest = useRef(period);

  const load = (charts: readonly DataBoardSetting[]) => {
    newest.current = period;
    for (const chart of charts) {
      const { paraKey } = chart;
      setLoads((former) => ({ ...former, [paraKey]: 'loading' }));
      DataBoardApi.getDataBoardInfo(chart, period)
        // Null means no data, not a failure.
        .then((answer) => (answer === null ? {} : answer))
        .catch(() => undefined)
        .then((answer) => {
          // Another period may have been chosen meanwhile.
          if (newest.current !== period) return;
          setAnswers((former) => ({ ...former, [paraKey]: answer }));
          setLoads((former) => ({ ...former, [paraKey]: answer ? undefined : 'failed' }));
        });
    }
  };
  const loadAll = () => load(DATA_BOARD_SETTING_ARRAY);
  const start = useEffectEvent(loadAll);
  // biome-ignore lint/correctness/useExhaustiveDependencies: reruns for each period
  useEffect(() => start(), [period]);
  useReloadOnChange(['orders', 'partners'], loadAll);

  return {
    answers,
    loads,
    retry: () => load(DATA_BOARD_SETTING_ARRAY.filter(({ paraKey }) => loads[paraKey] === 'failed')),
  };
}
