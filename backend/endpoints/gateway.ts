import type { EndpointTable } from '../endpoint.ts';

/** The common gateway: push registration and report sounds. */
export const gatewayEndpoints: EndpointTable = {
  'POST /push/register/user/info/getDeviceInfo': () => null,
  'GET /push/register/user/info/unbound': () => null,
  'GET /push/register/user/info/getSoundFiles/201': ({ records }) => records.reportSounds.splice(0),
};
