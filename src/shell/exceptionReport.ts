import { Platform } from 'react-native';
import { AppApi } from '@/core/AppApi';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { navigationRef } from '@/core/NavigationService';
import { deviceInfo } from '@/platform/deviceInfo';
import { onUncaughtError } from '@/platform/uncaughtErrors';
import { DateUtil } from '@/utils/DateUtil';

/** The open pages from bottom to top. Leaves out the params' values, as they contain personal data. */
function openRoutes() {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  const routes = state?.routes.map(({ key, name, params }) => ({
    key,
    name,
    params: Object.keys(params ?? {}),
  }));
  return { routes: JSON.stringify(routes ?? ''), routeIndex: state?.index ?? '' };
}

/** Returns the ten innermost stack frames. The build's source map leads from them to the code. */
const callsOf = (error: unknown) =>
  (error instanceof Error && error.stack ? error.stack.split('\n') : [])
    .filter((line) => /:\d+:\d+\)?$/.test(line))
    .slice(0, 10)
    .map((line) => line.trim());

function reportText(error: unknown) {
  const values = {
    time: DateUtil._format(Date.now(), 'YYYY-MM-DD HH:mm:ss'),
    env: config.APP_ENV,
    ...openRoutes(),
    userName: AppStorage.get('name'),
    userId: AppStorage.get('id'),
    city: AppStorage.get('cityData')?.name ?? '',
    role: AppStorage.get('role'),
    appVersion: deviceInfo.appVersion,
    OS: Platform.OS,
    systemVersion: deviceInfo.systemVersion,
    brand: deviceInfo.brand,
    build: deviceInfo.buildNumber,
  };
  const lines = [
    ...Object.entries(values).map(([label, value]) => `${label}: ${value}`),
    String(error),
    ...callsOf(error),
  ];
  const indent = (width: number) => `\n${' '.repeat(width)}`;
  return lines.map((line) => indent(16) + line).join('') + indent(12);
}

async function send(error: unknown) {
  await AppApi.ddJSExceptionHandler({
    msgtype: 'markdown',
    markdown: { title: 'Exception', text: reportText(error) },
  });
}

/** In release builds, reports uncaught errors to the maintainers. The user sees no message. */
export function reportExceptions() {
  if (!__DEV__) onUncaughtError((error) => send(error).catch(() => undefined));
}
