import { type CommonOptions, httpRequest, type ParamName, type Submitting } from './httpRequest';

interface Reading {
  /** Keeps nulls in arrays, so that the indexes of parallel arrays match. */
  keepsNulls?: boolean;
  /** Whether the response is an array. The backend may send null for an empty one. */
  isList?: boolean;
  /** Fields with codes that pages compare as numbers; by default only `status`. The backend may send texts. */
  codes?: readonly string[];
}

type Options<Name = string | ParamName> = Reading & CommonOptions & Submitting<Name>;

/** Requests for an array must set `isList`. */
export type ListOptions<Answer, Given = Options> = [Extract<Answer, readonly unknown[]>] extends [never]
  ? [options?: Given]
  : [options: Given & { isList: boolean }];

/** Turns codes into numbers. Removes nulls from arrays, as pages can't render them. */
function read(answer: unknown, { keepsNulls, codes = ['status'] }: Reading): unknown {
  const readEntry = (entry: unknown) => read(entry, { keepsNulls, codes });
  if (typeof answer !== 'object' || answer === null) return answer;
  if (Array.isArray(answer)) return answer.filter((entry) => keepsNulls || entry !== null).map(readEntry);
  const record = answer as Record<string, unknown>;
  for (const name in record) {
    const value = record[name];
    const isCode = codes.includes(name) && typeof value === 'string' && /^-?\d+$/.test(value);
    record[name] = isCode ? Number(value) : readEntry(value);
  }
  return record;
}

const send =
  (method: string) =>
  async <Answer>(url: string, params?: object | null, ...[options]: ListOptions<Answer>) => {
    const { keepsNulls, isList, codes, ...others }: Options = options ?? {};
    const answer = await httpRequest<Answer>({ ...others, url, params, method });
    if (isList && answer === null) return [] as Answer;
    return read(answer, { keepsNulls, codes }) as Answer;
  };

/** The building blocks of API functions: `get` sends its params in the URL, `post` and `put` in the body. */
export const get = send('GET');
export const post = send('POST');
export const put = send('PUT');

/** Returns a function that posts its params to `url`. */
export const postTo =
  <Params extends object, Answer = unknown>(
    url: string,
    ...options: ListOptions<Answer, Options<ParamName<Params>>>
  ) =>
  (params: Params) =>
    post<Answer>(url, params, ...(options as ListOptions<Answer>));
