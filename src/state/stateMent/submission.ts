import type { AppThunk } from '@/store/types';

/** A creator that sends what the user submits and answers as the request does. */
export const submission =
  <Body, Answer>(request: (body: Body) => Promise<Answer>) =>
  (body: Body): AppThunk<Promise<Answer>> =>
  () =>
    request(body);
