/*
 * Starts from settings that are complete for an Android release, spoils one at a time and expects
 * `faultOfRelease` to name just that fault. The settings are derived from the real `.env`, which
 * `faultOfRelease` reads too, so the tests must run in the folder that contains it.
 */
import { generateKeyPairSync } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { faultOfRelease } from './releaseSettings.ts';

const local = parseEnv(readFileSync('.env', 'utf8'));

/**
 * Must cover each address that `faultOfRelease` finds in `src/core/config.ts`; otherwise even the
 * complete settings have a fault.
 */
const hosts = Object.fromEntries(
  ['API_HOST', 'GATEWAY_HOST', 'H5_HOST', 'IMG_HOST', 'BI_HOST', 'ROBOT_HOST', 'CONSUMER_HOST']
    .concat('DOWNLOAD_PAGE', 'PRIVACY_PAGE', 'SHARE_THUMBNAIL')
    .map((name) => [`EXPO_PUBLIC_${name}`, 'https://example.com']),
);
const { privateKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
/**
 * Every variable of `.env` gets another value than there, so one that is added later needs no
 * change here. Two need a real form: the login key has 8 characters, and the other key must be
 * able to sign.
 */
const keys = {
  ...Object.fromEntries(Object.keys(local).map((name) => [name, 'own'])),
  EXPO_PUBLIC_LOGIN_KEY: 'k3yF0rMe',
  EXPO_PUBLIC_SIGN_PRIVATE_KEY: privateKey.export({ type: 'pkcs8', format: 'der' }).toString('base64'),
};
/**
 * Only the existence of the keystore is checked, so any file will do.
 */
const signatures = {
  ANDROID_KEYSTORE: 'package.json',
  ANDROID_KEYSTORE_PASSWORD: 'own',
  ANDROID_KEY_ALIAS: 'own',
  ANDROID_KEY_PASSWORD: 'own',
};
/**
 * The order matters: `hosts` and the environment replace the `own` that `keys` may hold for the
 * same names.
 */
const release = { ...keys, ...hosts, ...signatures, EXPO_PUBLIC_APP_ENV: 'prod', BUILD_NUMBER: '2' };

// Faults are joined into one line, so a setting that breaks two rules would fail its case. `own`
// as login key differs from `.env` but has 3 bytes, which leaves just the fault about its length.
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
    'values of its own, outside .env, in EXPO_PUBLIC_LOGIN_KEY',
  ],
  [
    'with a key that encrypts nothing',
    { ...release, EXPO_PUBLIC_LOGIN_KEY: 'own' },
    '8 characters in EXPO_PUBLIC_LOGIN_KEY',
  ],
  [
    'with a key that signs nothing',
    {
      ...release,
      EXPO_PUBLIC_SIGN_PRIVATE_KEY: privateKey.export({ type: 'pkcs8', format: 'pem' }).toString(),
    },
    'an RSA key in PKCS#8 and base64, without marker lines, in EXPO_PUBLIC_SIGN_PRIVATE_KEY',
  ],
  [
    'without a keystore',
    { ...release, ANDROID_KEYSTORE: undefined },
    'values of its own, outside .env, in ANDROID_KEYSTORE',
  ],
  [
    'with a lost keystore',
    { ...release, ANDROID_KEYSTORE: 'lost.jks' },
    'the file that ANDROID_KEYSTORE names',
  ],
  [
    'without a build number',
    { ...release, BUILD_NUMBER: undefined },
    'a number above the last one in BUILD_NUMBER',
  ],
])('settings %s', (_, settings, fault) => {
  // For the complete settings, `fault &&` keeps `undefined` instead of building a message.
  expect(faultOfRelease('android', settings)).toBe(fault && `A release needs ${fault}`);
});

// The missing keystore must not be reported here, since each platform has its own list of signing
// variables.
test('an iOS release needs the team that signs it instead', () => {
  expect(faultOfRelease('ios', { ...release, ANDROID_KEYSTORE: undefined })).toBe(
    'A release needs values of its own, outside .env, in APPLE_TEAM',
  );
});
