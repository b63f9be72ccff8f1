export interface PlatformCall {
  service: string;
  call: string;
  args: unknown[];
}

/** A log of the app's calls to the phone's services, for tests. Stays empty in production builds. */
export const platformCalls: PlatformCall[] = [];

export function logPlatformCall(service: string, call: string, ...args: unknown[]) {
  if (process.env.EXPO_PUBLIC_APP_ENV !== 'prod') platformCalls.push({ service, call, args });
}
