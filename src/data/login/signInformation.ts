import { config } from '@/core/config';

/** Returns headers that prove that a request with this body comes from the app. */
export async function signInformation(body: object) {
  const { CryptoUtil, PrviteKeySign } = await import('@/utils/crypto');
  const t = String(Date.now());
  const digest = CryptoUtil.digest(JSON.stringify(body) + t);
  return { sign: PrviteKeySign(config.SIGN_KEY.PRIVATEKEY, digest), t };
}
