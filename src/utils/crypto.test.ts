/*
 * Checks the encryption and signing helpers against Node's own crypto module, so that a second
 * implementation confirms the results. Ciphertext is deciphered back, a signature is verified with
 * the matching public key, and unusable keys are tried on both helpers.
 */
import { createDecipheriv, createVerify, generateKeyPairSync } from 'node:crypto';
import { CryptoUtil, PrviteKeySign } from './crypto';

/** Deciphers DES as triple DES with three equal keys: newer OpenSSL versions lack plain DES. */
const decipher = (base64: string, key: string) => {
  // With equal keys, the middle step of triple DES undoes the first, which leaves plain DES. ECB
  // takes no initialization vector, hence null.
  const des = createDecipheriv('des-ede3-ecb', key.repeat(3), null);
  return des.update(base64, 'base64', 'utf8') + des.final('utf8');
};

test.each(['Pass1234-1704067200000', '八个字节的密码-1', '12345678', ''])(
  'desEcb(%j) deciphers back',
  (text) => {
    expect(decipher(CryptoUtil.desEcb(text, 'k3yF0rMe'), 'k3yF0rMe')).toBe(text);
    // Only the first 8 bytes of the key count.
    expect(CryptoUtil.desEcb(text, 'k3yF0rMe and more')).toBe(CryptoUtil.desEcb(text, 'k3yF0rMe'));
  },
);

test('desEcb refuses a key that is too short', () => {
  expect(() => CryptoUtil.desEcb('Pass1234', '')).toThrow('8 bytes');
});

test('a signature verifies with the public key', () => {
  const { privateKey, publicKey } = generateKeyPairSync('rsa', { modulusLength: 1024 });
  const key = privateKey.export({ type: 'pkcs8', format: 'der' }).toString('base64');
  const signature = PrviteKeySign(key, '{"phone":"密"}1704067200000');

  const verify = (text: string) =>
    createVerify('RSA-SHA256').update(text).verify(publicKey, signature, 'base64');
  expect(verify('{"phone":"密"}1704067200000')).toBe(true);
  // One changed digit must be enough to break the signature.
  expect(verify('{"phone":"密"}1704067200001')).toBe(false);
});

test('an unreadable key gives no signature', () => {
  expect(PrviteKeySign('', 'text')).toBe('');
  expect(PrviteKeySign('bm8ga2V5', 'text')).toBe('');
});
