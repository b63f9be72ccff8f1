import { networkInterfaces } from 'node:os';

/** URLs of this machine in the local network. */
export const networkUrls = (port: number) =>
  Object.values(networkInterfaces())
    .flatMap((addresses) => addresses ?? [])
    .filter(({ family, internal }) => family === 'IPv4' && !internal)
    .map(({ address }) => `http://${address}:${port}`);
