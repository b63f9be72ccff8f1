import * as api from '@/core/api';

/** What is missing in a list can't be drawn. The list holds what is there. */
function withoutGaps(answer: unknown): unknown {
  if (Array.isArray(answer)) return answer.filter((entry) => entry !== null).map(withoutGaps);
  if (typeof answer !== 'object' || answer === null) return answer;
  return Object.fromEntries(Object.entries(answer).map(([key, value]) => [key, withoutGaps(value)]));
}

/** The requests that the pages about new homes are made of: one odd record takes no page away. */
export const get = async <Answer>(...request: Parameters<typeof api.get>) =>
  withoutGaps(await api.get(...request)) as Answer;

export const post = async <Answer>(...request: Parameters<typeof api.post>) =>
  withoutGaps(await api.post(...request)) as Answer;
