import { type CommonOptions, httpRequest, type ParamName, type Submitting } from './httpRequest';

interface Reading {
  /** The answer's lists are read side by side, entry by entry. So they keep their gaps. */
  keepsPlaces?: boolean;
  /** The answer is a bare list: one without entries may come as null. */
  isList?: boolean;
}

type Options<Name = string | ParamName> = Reading & CommonOptions & Submitting<Name>;

/** Whoever asks for a list must say so. */
export type ListOptions<Answer, Given = Options> = [Extract<Answer, readonly unknown[]>] extends [never]
  ? [options?: Given]
  : [options: Given & { isList: boolean }];

/** Takes null out of every list of an answer, since no page can draw it. The answer itself is changed. */
function closeGaps(answer: unknown): unknown {
  if (typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer)) return answer.filter((entry) => entry !== null).map(closeGaps);
  const record = answer as Record<string, unknown>;
  for (const name in record) record[name] = closeGaps(record[name]);
  return record;
}

const send =
  (method: string) =>
  async <Answer>(url: string, params?: object | null, ...[options]: ListOptions<Answer>) => {
    const { keepsPlaces, isList, ...others }: Options = options ?? {};
    const answer = await httpRequest<Answer>({ ...others, url, params, method });
    if (isList && answer === null) return [] as Answer;
    return keepsPlaces ? answer : (closeGaps(answer) as Answer);
  };

/** The requests that API functions are made of. The params of `get` travel in the address, the others in the body. */
export const get = send('GET');
export const post = send('POST');
export const put = send('PUT');

/** A function that posts its params to `url`, and tells what it answers. */
export const postTo =
  <Params extends object, Answer = unknown>(
    url: string,
    ...options: ListOptions<Answer, Options<ParamName<Params>>>
  ) =>
  (params: Params) =>
    post<Answer>(url, params, ...(options as ListOptions<Answer>));
