/** The local backend for work with hot reload: it restarts when one of its files changes. */
import { startBackend } from './server.ts';

await startBackend({ port: Number(process.env.PORT), bundler: process.env.BUNDLER, isShared: true });
