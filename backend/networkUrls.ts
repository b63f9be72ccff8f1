import { networkInterfaces } from 'node:os';

/** Where other devices in the same network find that port of this machine. */
export const networkUrls = (port: number) =>
  Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => `http://${address}:${port}`);
