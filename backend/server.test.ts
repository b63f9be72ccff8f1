/** @jest-environment node */
import { connect } from 'node:net';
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
