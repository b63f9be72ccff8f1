import { config } from '@/core/config';

/** The headers that prove a request for a code to come from the app. `body` is what the request sends. */
export async function signInformation(body: object) {
  const { CryptoUtil, PrviteKeySign } = await import('@/utils/crypto');
  const t = String(Date.now());
  const digest = CryptoUtil.digest(JSON.stringify(body) + t);
  return { sign: PrviteKeySign(config.SIGN_KEY.PRIVATEKEY, digest), t };
}
