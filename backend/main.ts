/** Started by `scripts/dev.ts`, and restarted when a file of the backend changes. */
import { startBackend } from './server.ts';

await startBackend({ port: Number(process.env.PORT), bundler: process.env.BUNDLER, isShared: true });
