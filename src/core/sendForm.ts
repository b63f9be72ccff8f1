/** Sends a form and reports the share sent so far. Resolves and rejects like `fetch`. */
export const sendForm = (
  url: string,
  { method, headers, body, signal }: { method: string; headers: object; body: FormData; signal: AbortSignal },
  onProgress: (share: number) => void,
) =>
  new Promise<Pick<Response, 'ok' | 'status' | 'json'>>((resolve, reject) => {
    const request = new XMLHttpRequest();
    const stop = () => {
      request.abort();
      reject(signal.reason);
    };
    // An already aborted signal fires no further `abort` event, so a listener alone would let the
    // request go out.
    if (signal.aborted) return stop();
    signal.addEventListener('abort', stop);
    request.open(method, url);
    for (const [name, value] of Object.entries(headers)) request.setRequestHeader(name, value);
    // `total` is 0 when the size is unknown, and the guard then reports 0 instead of NaN.
    request.upload.onprogress = ({ loaded, total }) => onProgress(total ? loaded / total : 0);
    request.onload = () => {
      const { status, responseText } = request;
      // An error status such as 500 still resolves, with `ok` false. Parsing waits for `json()`,
      // so a malformed body rejects that call and not the upload.
      resolve({ ok: status >= 200 && status < 300, status, json: async () => JSON.parse(responseText) });
    };
    request.onerror = () => reject(new TypeError('Network request failed'));
    request.onloadend = () => signal.removeEventListener('abort', stop);
    request.send(body);
  });
