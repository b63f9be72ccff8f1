/** The local backend and the app with hot reload, both at one address. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { createInterface } from 'node:readline';
import { networkUrls } from '../backend/networkUrls.ts';

const port = Number(process.env.PORT ?? 8080);
/** Phones with a development build connect here. */
const BUNDLER_PORT = 8081;

/**
 * Listens on the port for a moment, and an error counts as taken. The probe closes before the
 * answer is given, or it would itself block the server started next.
 */
const isFree = (wanted: number) =>
  new Promise<boolean>((resolve) => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => probe.close(() => resolve(true)))
      .listen(wanted);
  });

for (const [wanted, advice] of [
  [port, 'PORT chooses another.'],
  [BUNDLER_PORT, 'The bundler needs it.'],
] as const) {
  if (await isFree(wanted)) continue;
  console.error(`Port ${wanted} is taken. ${advice}`);
  process.exit(1);
}

const phoneUrls = networkUrls(port);
/**
 * The order matters: a backend address already set in the environment replaces the default above
 * the spread, while the entries below the spread override the environment.
 */
const env = {
  EXPO_PUBLIC_LOCAL_BACKEND: phoneUrls[0] ?? `http://localhost:${port}`,
  ...process.env,
  PORT: String(port),
  BUNDLER: `http://localhost:${BUNDLER_PORT}`,
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
};
const backend = spawn('node', ['--watch', '--watch-preserve-output', 'backend/main.ts'], {
  stdio: 'inherit',
  env,
});
const bundler = spawn('expo', ['start', '--port', String(BUNDLER_PORT)], {
  stdio: ['ignore', 'pipe', 'inherit'],
  env,
});

let isReady = false;
// When either process exits, the other is stopped too, so that neither runs on alone.
for (const child of [backend, bundler]) child.once('exit', stop);
process.once('SIGINT', stop);
process.once('SIGTERM', stop);

function stop() {
  backend.kill();
  bundler.kill();
}

// Hides what the bundler prints before it is ready, such as its own address.
for await (const line of createInterface(bundler.stdout)) {
  // Comes before the flag is set, so the bundler's ready line stays hidden and the address below
  // is printed in its place.
  if (isReady) console.log(line);
  if (!line.startsWith('Logs for your project')) continue;
  isReady = true;
  console.log(`http://localhost:${port}, on a phone in the same network ${phoneUrls.join(' or ')}`);
}
