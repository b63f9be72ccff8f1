import { existsSync, readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import forge from 'node-forge';

const PREFIX = 'EXPO_PUBLIC_';

/** The variables needed to sign the app. */
const signatures: Record<string, string[]> = {
  android: ['ANDROID_KEYSTORE', 'ANDROID_KEYSTORE_PASSWORD', 'ANDROID_KEY_ALIAS', 'ANDROID_KEY_PASSWORD'],
  ios: ['APPLE_TEAM'],
};

/** Names of the variables for the servers' addresses. Where one isn't set, the app uses the local backend. */
const addresses = () =>
  [...readFileSync('src/core/config.ts', 'utf8').matchAll(/process\.env\.(EXPO_PUBLIC_\w+) \|\|/g)].map(
    ([, name = '']) => name,
  );

/** Whether the app can sign requests with this key. */
function canSign(key = '') {
  try {
    const { privateKeyFromAsn1 } = forge.pki;
    const digest = forge.md.sha256.create().update('text');
    return privateKeyFromAsn1(forge.asn1.fromDer(forge.util.decode64(key))).sign(digest) !== '';
  } catch {
    return false;
  }
}

/** Says in one line what `settings` lack for a release; `undefined` if nothing. */
export function faultOfRelease(platform: string, settings: Record<string, string | undefined>) {
  const { EXPO_PUBLIC_APP_ENV: _, ...local } = parseEnv(readFileSync('.env', 'utf8'));
  const insecure = [
    ...addresses().filter((name) => !settings[name]?.startsWith('https://')),
    ...Object.keys(settings).filter(
      (name) => name.startsWith(PREFIX) && settings[name]?.startsWith('http://'),
    ),
  ];
  const missing = [
    ...Object.keys(local).filter((name) => !settings[name] || settings[name] === local[name]),
    ...(signatures[platform] ?? []).filter((name) => !settings[name]),
  ];
  const keystore = platform === 'android' && settings.ANDROID_KEYSTORE;
  const faults = [
    settings.EXPO_PUBLIC_APP_ENV !== 'prod' && 'EXPO_PUBLIC_APP_ENV=prod',
    insecure.length > 0 && `an https address in ${[...new Set(insecure)].join(', ')}`,
    missing.length > 0 && `values of its own, outside .env, in ${missing.join(', ')}`,
    !canSign(settings.EXPO_PUBLIC_SIGN_PRIVATE_KEY) &&
      'an RSA key in PKCS#8 and base64, without marker lines, in EXPO_PUBLIC_SIGN_PRIVATE_KEY',
    // DES uses the key's first 8 bytes.
    Buffer.byteLength(settings.EXPO_PUBLIC_LOGIN_KEY ?? '') < 8 && '8 characters in EXPO_PUBLIC_LOGIN_KEY',
    keystore && !existsSync(keystore) && 'the file that ANDROID_KEYSTORE names',
    !/^[1-9]\d*$/.test(settings.BUILD_NUMBER ?? '') && 'a number above the last one in BUILD_NUMBER',
  ].filter(Boolean);
  return faults.length > 0 ? `A release needs ${faults.join('; ')}` : undefined;
}
