/** @jest-environment node */
import { once } from 'node:events';
import { request } from 'node:http';
import { connect } from 'node:net';
import { json } from 'node:stream/consumers';
import { type Backend, startBackend } from './server.ts';

type Row = Record<string, unknown>;

/** Sends raw request lines and returns the status line of the response. */
const answerTo = (port: number, lines: string[]) =>
  new Promise<string>((resolve, reject) => {
    // An HTTP client might correct or refuse malformed requests; a raw socket sends the lines as
    // written. The empty line at the end completes the headers.
    const socket = connect(port, '127.0.0.1', () => socket.write(`${lines.join('\r\n')}\r\n\r\n`));
    socket.once('data', (data) => {
      resolve(data.toString().split('\r\n')[0] ?? '');
      socket.destroy();
    });
    socket.once('error', reject);
  });

test('malformed requests are rejected, and the server keeps running', async () => {
  const backend = await startBackend();
  const port = Number(new URL(backend.url).port);
  const upload = 'Content-Type: multipart/form-data; boundary=x';
  // In turn: an escape that can't be decoded, a path that parses as a URL without a host, a host
  // with a space, and a multipart body without its boundary. Each makes serving throw before
  // headers are sent, which leads to status 400.
  const malformed = [
    ['GET /% HTTP/1.1', 'Host: localhost'],
    ['GET // HTTP/1.1', 'Host: localhost'],
    ['GET / HTTP/1.1', 'Host: a b'],
    ['POST /fetch/zvnh/upload HTTP/1.1', 'Host: localhost', upload, 'Content-Length: 4', '', 'oops'],
  ];
  try {
    for (const lines of malformed) expect(await answerTo(port, lines)).toBe('HTTP/1.1 400 Bad Request');
    // Succeeds only if the server survived the requests above.
    expect(await answerTo(port, ['GET /codes HTTP/1.1', 'Host: localhost'])).toBe('HTTP/1.1 200 OK');
  } finally {
    await backend.close();
  }
});

/** Sends a request as `agent`. */
async function ask(backend: Backend, path: string, sent: object) {
  const agent = backend.records.accounts.find(({ login }) => login === 'agent');
  // Entering the token directly in the sessions replaces a login.
  if (agent) backend.records.sessions.set('token', agent);
  const call = request(`${backend.url}/fetch/zvnh${path}`, {
    method: 'POST',
    headers: { Authorization: 'Bearer token' },
  });
  call.end(JSON.stringify(sent));
  const [answer] = await once(call, 'response');
  // The outer `data` belongs to the reply's envelope, the inner one holds the page's rows.
  const { data } = (await json(answer)) as {
    data: { data: Row[]; totalPages: number; totalRecords: number };
  };
  return data;
}

test('pages never exceed the row limit, and the next one continues from there', async () => {
  const backend = await startBackend({ maxRows: 4 });
  const pageOf = (page: number, size: number) => ask(backend, '/newHouse/houseList/es', { page, size });
  try {
    // The limit of 4 replaces the size 999 before the endpoint runs, so page 2 must start at the
    // fifth row. An offset based on 999 would make the comparison with a plain request for 4 rows
    // fail.
    const asked = await pageOf(2, 999);
    expect(asked.data).toHaveLength(4);
    expect(asked).toEqual(await pageOf(2, 4));
    expect(asked.totalPages).toBe(Math.ceil(asked.totalRecords / 4));
    expect((await pageOf(1, 3)).data).toHaveLength(3);
  } finally {
    await backend.close();
  }
});

test('alternative responses contain the same records in another format', async () => {
  const backend = await startBackend({ hasAlternativeResponses: true });
  const reportId = backend.records.takeLooks[0]?.report.id;
  try {
    expect(await ask(backend, '/customer/list', { keyword: '谁也不是' })).toMatchObject({
      data: null,
      totalRecords: '0',
    });
    const { data: events } = await ask(backend, '/operation/schedule', { size: 99, reportId });
    // More events than distinct ids means that at least one id is repeated.
    expect(events.length).toBeGreaterThan(new Set(events.map(({ id }) => id)).size);
    const { data: found } = await ask(backend, '/custom/report/create/page', { keyword: 'customer' });
    // JSON can't carry undefined, so the answer must lack the key `data` altogether.
    expect(found).toBeUndefined();
  } finally {
    await backend.close();
  }
});
