interface FileRequest {
  url: string;
  method?: string;
  headers?: Record<string, string>;
  body?: string;
}

/** Asks for a file. An answer in JSON is none: it tells why there is no file. */
export async function fetchFile({ url, method, headers, body }: FileRequest) {
  const response = await fetch(url, { method, headers, body });
  if (!response.ok) throw new Error(`HTTP ${response.status}`);
  if (!response.headers.get('content-type')?.includes('json')) return response;
  const { errorMsg } = await response.json();
  throw Object.assign(new Error('No file'), { errorMsg });
}
