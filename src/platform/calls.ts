export interface PlatformCall {
  service: string;
  call: string;
  args: unknown[];
}

/** What the app asked of the phone's own services, kept outside production builds for tests to read. */
export const platformCalls: PlatformCall[] = [];

export function logPlatformCall(service: string, call: string, ...args: unknown[]) {
  if (process.env.EXPO_PUBLIC_APP_ENV !== 'prod') platformCalls.push({ service, call, args });
}
