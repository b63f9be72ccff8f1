/** @jest-environment node */
import { once } from 'node:events';
import { request } from 'node:http';
import { connect } from 'node:net';
import { json } from 'node:stream/consumers';
import { startBackend } from './server.ts';

/** What the server answers to bytes that no browser would send. */
const answerTo = (port: number, lines: string[]) =>
  new Promise<string>((resolve, reject) => {
    const socket = connect(port, '127.0.0.1', () => socket.write(`${lines.join('\r\n')}\r\n\r\n`));
    socket.once('data', (data) => {
      resolve(data.toString().split('\r\n')[0] ?? '');
      socket.destroy();
    });
    socket.once('error', reject);
  });

test('malformed requests are refused, and the server goes on', async () => {
  const backend = await startBackend();
  const port = Number(new URL(backend.url).port);
  const upload = 'Content-Type: multipart/form-data; boundary=x';
  const malformed = [
    ['GET /% HTTP/1.1', 'Host: localhost'],
    ['GET // HTTP/1.1', 'Host: localhost'],
    ['GET / HTTP/1.1', 'Host: a b'],
    ['POST /fetch/zvnh/upload HTTP/1.1', 'Host: localhost', upload, 'Content-Length: 4', '', 'oops'],
  ];
  try {
    for (const lines of malformed) expect(await answerTo(port, lines)).toBe('HTTP/1.1 400 Bad Request');
    expect(await answerTo(port, ['GET /codes HTTP/1.1', 'Host: localhost'])).toBe('HTTP/1.1 200 OK');
  } finally {
    await backend.close();
  }
});

test('a page has no more rows than the backend gives at most, and the next one goes on from there', async () => {
  const backend = await startBackend({ maxRows: 4 });
  const agent = backend.records.accounts.find(({ login }) => login === 'agent');
  if (agent) backend.records.sessions.set('token', agent);
  const pageOf = async (page: number, size: number) => {
    const call = request(`${backend.url}/fetch/zvnh/newHouse/houseList/es`, {
      method: 'POST',
      headers: { Authorization: 'Bearer token' },
    });
    call.end(JSON.stringify({ page, size }));
    const [answer] = await once(call, 'response');
    const { data } = (await json(answer)) as {
      data: { data: unknown[]; totalPages: number; totalRecords: number };
    };
    return data;
  };
  try {
    const asked = await pageOf(2, 999);
    expect(asked.data).toHaveLength(4);
    expect(asked).toEqual(await pageOf(2, 4));
    expect(asked.totalPages).toBe(Math.ceil(asked.totalRecords / 4));
    expect((await pageOf(1, 3)).data).toHaveLength(3);
  } finally {
    await backend.close();
  }
});
