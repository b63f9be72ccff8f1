const MARK = 'auth_code=>';

/**
 * The code in what the payment service answers: a text on Android, on an iPhone a record with a list of
 * "name=value" pairs. Without a code the user has allowed nothing.
 */
export function authCodeIn(answer: unknown): string | undefined {
  if (typeof answer === 'string') return answer.trim().split(MARK)[1] || undefined;
  const pairs = JSON.stringify(answer ?? null)
    .split(':')[1]
    ?.replace(/[{"\s]/g, '')
    .split(';');
  return pairs?.findLast((pair) => pair.includes('auth_code'))?.split('=')[1] || undefined;
}
