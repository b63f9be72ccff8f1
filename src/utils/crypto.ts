import forge from 'node-forge/lib/forge';
// Each part adds itself to `forge`; the whole library would bring TLS and certificates along.
import 'node-forge/lib/des';
import 'node-forge/lib/rsa';
import 'node-forge/lib/sha256';

const desKeyLength = 8;

export const CryptoUtil = {
  /** Encrypts with DES (ECB mode, PKCS#7 padding) to base64, as the backend's login expects. */
  desEcb(text: string, key: string): string {
    const keyBytes = forge.util.encodeUtf8(key).slice(0, desKeyLength);
    if (keyBytes.length < desKeyLength) throw new Error('The DES key needs 8 bytes');

    const cipher = forge.cipher.createCipher('DES-ECB', keyBytes);
    cipher.start();
    cipher.update(forge.util.createBuffer(text, 'utf8'));
    cipher.finish();
    return forge.util.encode64(cipher.output.getBytes());
  },

  /** The SHA-256 digest as hexadecimal digits. */
  digest: (text: string): string => forge.md.sha256.create().update(text, 'utf8').digest().toHex(),
};

/**
 * Signs with RSA and SHA-256 (PKCS#1 v1.5), as base64. The key is PKCS#8 in base64 without marker
 * lines. An unreadable key gives an empty signature, which the backend refuses.
 */
export const PrviteKeySign = (privateKey: string, text: string): string => {
  try {
    const key = forge.pki.privateKeyFromAsn1(forge.asn1.fromDer(forge.util.decode64(privateKey)));
    return forge.util.encode64(key.sign(forge.md.sha256.create().update(text, 'utf8')));
  } catch {
    return '';
  }
};
