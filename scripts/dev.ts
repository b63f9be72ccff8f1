/** The local backend and the app with hot reload. */
import { spawn } from 'node:child_process';
import { createServer } from 'node:net';

const port = process.env.PORT ?? '8080';

const isFree = await new Promise<boolean>((resolve) => {
  const probe = createServer()
    .once('error', () => resolve(false))
    .once('listening', () => probe.close(() => resolve(true)))
    .listen(Number(port));
});
if (!isFree) {
  console.error(`Port ${port} is taken. PORT chooses another.`);
  process.exit(1);
}

const options = { stdio: 'inherit' } as const;
const children = [
  spawn('node', ['--watch', 'backend/main.ts', '--shared'], {
    ...options,
    env: { ...process.env, PORT: port },
  }),
  spawn('expo', ['start', '--web'], {
    ...options,
    env: {
      ...process.env,
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_PUBLIC_LOCAL_PORT: port,
    },
  }),
];
const stop = () => {
  for (const child of children) child.kill();
};
for (const child of children) child.once('exit', stop);
process.once('SIGINT', stop);
process.once('SIGTERM', stop);
