const MARK = 'auth_code=>';

/**
 * Reads the authorization code from the payment service's response: a text on Android, on iOS a record with a
 * list of "name=value" pairs. Undefined if the user hasn't agreed.
 */
export function authCodeIn(answer: unknown): string | undefined {
  if (typeof answer === 'string') return answer.trim().split(MARK)[1] || undefined;
  const pairs = JSON.stringify(answer ?? null)
    .split(':')[1]
    ?.replace(/[{"\s]/g, '')
    .split(';');
  return pairs?.findLast((pair) => pair.includes('auth_code'))?.split('=')[1] || undefined;
}
