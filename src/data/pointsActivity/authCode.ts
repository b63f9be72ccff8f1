const MARK = 'auth_code=>';

/**
 * Returns the authorization code in the payment service's response, or undefined if the user hasn't agreed.
 * The response is a text on Android, and a record with "name=value" pairs on iOS.
 */
export function authCodeIn(answer: unknown): string | undefined {
  if (typeof answer === 'string') return answer.trim().split(MARK)[1] || undefined;
  const pairs = JSON.stringify(answer ?? null)
    .split(':')[1]
    ?.replace(/[{"\s]/g, '')
    .split(';');
  return pairs?.findLast((pair) => pair.includes('auth_code'))?.split('=')[1] || undefined;
}
