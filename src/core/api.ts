import { httpRequest, type RequestOptions } from './httpRequest';

type Options = Omit<RequestOptions, 'url' | 'method' | 'params'>;

/** The requests that API functions are made of. The params of `get` travel in the address, the others in the body. */
export const get = <Answer>(url: string, params?: object | null, options?: Options) =>
  httpRequest<Answer>({ ...options, url, params, method: 'GET' });

export const post = <Answer>(url: string, params?: object | null, options?: Options) =>
  httpRequest<Answer>({ ...options, url, params, method: 'POST' });

export const put = <Answer>(url: string, params?: object | null, options?: Options) =>
  httpRequest<Answer>({ ...options, url, params, method: 'PUT' });

/** A function that posts its params to `url`, and tells what it answers. */
export const postTo =
  <Params extends object, Answer = unknown>(url: string, options?: Options) =>
  (params: Params) =>
    post<Answer>(url, params, options);
