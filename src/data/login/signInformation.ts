import { config } from '@/core/config';

/** Returns the headers that prove that an SMS code request comes from the app. `body` is its body. */
export async function signInformation(body: object) {
  const { CryptoUtil, PrviteKeySign } = await import('@/utils/crypto');
  const t = String(Date.now());
  const digest = CryptoUtil.digest(JSON.stringify(body) + t);
  return { sign: PrviteKeySign(config.SIGN_KEY.PRIVATEKEY, digest), t };
}
