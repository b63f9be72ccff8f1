import { createElement as mockElement } from 'react';

const lacking: [owner: object, names: string[]][] = [
  [Array, ['fromAsync']],
  [Array.prototype, ['toSorted', 'toReversed', 'toSpliced']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [Intl, ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Segmenter', 'DisplayNames', 'Locale']],
];
// What the phones' engine lacks, or did in the versions that are still about.
for (const [owner, names] of lacking) for (const name of names) Reflect.deleteProperty(owner, name);

process.env.EXPO_PUBLIC_LOCAL_PORT = new URL(backend.url).port;

for (const level of ['error', 'warn'] as const)
  jest.spyOn(console, level).mockImplementation(() => undefined);

require('@shopify/flash-list/jestSetup');
require('react-native-gesture-handler/jestSetup');
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}));
jest.mock('@gorhom/bottom-sheet', () => ({ __esModule: true, ...require('@gorhom/bottom-sheet/mock') }));
jest.mock('react-native-webview', () => ({ WebView: () => mockElement('WebView') }));
jest.mock('@expo/dom-webview', () => ({ WebView: () => mockElement('WebView') }));
jest.mock('expo-application', () => ({
  nativeApplicationVersion: '1.0.0',
  getAndroidId: () => 'phone',
  getIosIdForVendorAsync: async () => 'phone',
}));
jest.mock('expo-location/next', () => ({
  Location: { getPosition: async () => ({ coordinates: { latitude: 31.3, longitude: 120.6 } }) },
}));
jest.mock('@/platform/uncaughtErrors', () => ({ onUncaughtError: jest.fn(), reportError: jest.fn() }));
