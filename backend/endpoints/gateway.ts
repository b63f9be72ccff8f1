/*
 * Remembers one push device per account and hands out waiting report sounds.
 */
import type { EndpointTable } from '../endpoint.ts';

/** Registration for push notifications, and the sounds for new reports. */
export const gatewayEndpoints: EndpointTable = {
  'POST /push/register/user/info/getDeviceInfo': ({ records, account, body }) => {
    records.pushDevices.set(account.userId, body.deviceInfo);
  },
  'GET /push/register/user/info/unbound': ({ records, account }) => {
    records.pushDevices.delete(account.userId);
  },
  'GET /push/register/user/info/getSoundFiles/201': ({ records, account }) => {
    // A sound without a `listenerId` counts as anyone's, so the first account to ask gets it.
    const isTheirs = ({ listenerId = account.userId }) => listenerId === account.userId;
    const sounds = records.reportSounds.filter(isTheirs);
    // Removes what is about to be returned, so a sound is delivered once.
    records.reportSounds = records.reportSounds.filter((sound) => !isTheirs(sound));
    return sounds;
  },
};
