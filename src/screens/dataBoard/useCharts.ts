import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useReloadOnChange } from '@/core/visibility';
import { DATA_BOARD_SETTING_ARRAY, type DataBoardSetting } from '@/data/dataBoard/charts';
import { DataBoardApi } from '@/data/dataBoard/DataBoardApi';
import type { AnswerKey, DataBoardAnswers } from '@/data/dataBoard/types';
import type { TimeRange } from '@/utils/dayRange';

/** Asks for all charts of a period at once. What they show stays until the answer of each has come. */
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
        // A success without content has nothing to show.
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: another period was chosen
  useEffect(() => start(), [period]);
  useReloadOnChange(['orders', 'partners'], loadAll);

  return {
    answers,
    loads,
    /** Asks again for the charts that failed. */
    retry: () => load(DATA_BOARD_SETTING_ARRAY.filter(({ paraKey }) => loads[paraKey] === 'failed')),
  };
}
