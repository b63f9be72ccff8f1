import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { faultOfRelease } from './releaseSettings.ts';

const local = parseEnv(readFileSync('.env', 'utf8'));

const hosts = Object.fromEntries(
  ['API_HOST', 'GATEWAY_HOST', 'H5_HOST', 'IMG_HOST', 'BI_HOST', 'ROBOT_HOST', 'CONSUMER_HOST']
    .concat('DOWNLOAD_PAGE', 'PRIVACY_PAGE', 'SHARE_THUMBNAIL')
    .map((name) => [`EXPO_PUBLIC_${name}`, 'https://example.com']),
);
const keys = Object.fromEntries(Object.keys(local).map((name) => [name, 'own']));
const release = { ...keys, ...hosts, EXPO_PUBLIC_APP_ENV: 'prod' };

test.each([
  ['complete', release, undefined],
  ['for tests', { ...release, EXPO_PUBLIC_APP_ENV: 'test' }, 'EXPO_PUBLIC_APP_ENV=prod'],
  [
    'without a host',
    { ...release, EXPO_PUBLIC_API_HOST: undefined },
    'an https address in EXPO_PUBLIC_API_HOST',
  ],
  [
    'with http',
    { ...release, EXPO_PUBLIC_MAP_TILES: 'http://a.b' },
    'an https address in EXPO_PUBLIC_MAP_TILES',
  ],
  [
    'with a committed key',
    { ...release, EXPO_PUBLIC_LOGIN_KEY: local.EXPO_PUBLIC_LOGIN_KEY },
    'values of its own in EXPO_PUBLIC_LOGIN_KEY',
  ],
])('settings %s', (_, settings, fault) => {
  expect(faultOfRelease(settings)).toBe(fault && `A release needs ${fault}`);
});
