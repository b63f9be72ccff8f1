const MARK = 'auth_code=>';

/**
 * Reads the authorization code from the payment service's response, which is a text on Android, and a record
 * with "name=value" pairs on iOS. Undefined if the user hasn't agreed.
 */
export function authCodeIn(answer: unknown): string | undefined {
  if (typeof answer === 'string') return answer.trim().split(MARK)[1] || undefined;
  const pairs = JSON.stringify(answer ?? null)
    .split(':')[1]
    ?.replace(/[{"\s]/g, '')
    .split(';');
  return pairs?.findLast((pair) => pair.includes('auth_code'))?.split('=')[1] || undefined;
}
