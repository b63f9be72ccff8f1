import { networkInterfaces } from 'node:os';

/** URLs for this machine's port in the local network. */
export const networkUrls = (port: number) =>
  Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => `http://${address}:${port}`);
