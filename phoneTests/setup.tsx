import type { FlashListProps } from '@shopify/flash-list';
import React, {
  type ComponentType,
  isValidElement,
  createElement as mockElement,
  type ReactNode,
  type Ref,
  useImperativeHandle,
} from 'react';
import { Dimensions, Platform } from 'react-native';
import { phoneOf } from './layout/phones.ts';

const lacking: [owner: object, names: string[]][] = [
  [Array, ['fromAsync']],
  [Array.prototype, ['toSorted', 'toReversed', 'toSpliced']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [Intl, ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Segmenter', 'DisplayNames', 'Locale']],
];
// Removes what some versions of the phones' JavaScript engine lack.
for (const [owner, names] of lacking) for (const name of names) Reflect.deleteProperty(owner, name);

// Stops React from recording where each element was created, which is slow.
Object.defineProperty(
  (React as unknown as Record<string, object>)
    .__CLIENT_INTERNALS_DO_NOT_USE_OR_WARN_USERS_THEY_CANNOT_UPGRADE,
  'recentlyCreatedOwnerStacks',
  { get: () => Number.POSITIVE_INFINITY, set: () => undefined },
);

process.env.EXPO_PUBLIC_LOCAL_BACKEND = backend.url;

jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'clearImmediate', 'queueMicrotask'] });
// Replaces React Native's mock, which records each of the many calls.
performance.now = () => Date.now();
// Phones render about 60 frames a second. React Native's mock renders a thousand.
globalThis.requestAnimationFrame = (draw) => setTimeout(() => draw(Date.now()), 16) as never;
for (const level of ['error', 'warn'] as const) console[level] = () => undefined;

// Native animations don't run here: opened sheets would stay outside the screen.
jest.requireActual('react-native/src/private/animated/NativeAnimatedHelper').default.shouldUseNativeDriver =
  () => false;

const { width, height, scale, fontScale } = phoneOf(Platform.OS);
const size = { width, height, scale, fontScale };
// Must precede the app's code, which measures the window once.
Dimensions.set({ window: size, screen: size });

jest.mock('react-native-safe-area-context', () => {
  const { width, height, top, bottom } = require('./layout/phones').phoneOf(
    require('react-native').Platform.OS,
  );
  const frame = { x: 0, y: 0, width, height };
  return {
    ...jest.requireActual('react-native-safe-area-context'),
    initialWindowMetrics: { frame, insets: { top, bottom, left: 0, right: 0 } },
  };
});

// React Native's mocks lack `getBoundingClientRect`.
for (const name of ['View', 'Text'])
  require('react-native')[name].prototype.getBoundingClientRect = () => ({ top: 0, bottom: 0 });

const mockField = () => ({
  __esModule: true,
  default: require('react-native').requireNativeComponent('TextInput'),
  Commands: { focus: jest.fn(), blur: jest.fn(), setTextAndSelection: mockWriting },
});
/** Records what React Native writes into a field while the user types. */
const mockWriting = jest.fn();
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () =>
  jest.requireActual('react-native/Libraries/Components/TextInput/TextInput'),
);
jest.mock('react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent', () => mockField());
jest.mock('react-native/Libraries/Components/TextInput/RCTSingelineTextInputNativeComponent', () =>
  mockField(),
);
jest.mock('react-native/Libraries/Components/TextInput/RCTMultilineTextInputNativeComponent', () =>
  mockField(),
);

jest.mock('react-native-view-shot', () => ({ captureRef: jest.fn(async () => 'file:///captured.jpg') }));

/** The most rows rendered per list. */
const MOCK_ROWS = 12;

const mockPart = (Part: unknown) => {
  const Component = Part as ComponentType;
  return !Part || isValidElement(Part) ? (Part as ReactNode) : <Component />;
};

/** Shows the first rows of a list, in columns of equal width. */
function MockList({ ref, ...props }: FlashListProps<unknown> & { ref?: Ref<object> }) {
  const { ScrollView, View } = require('react-native');
  const { data, renderItem, keyExtractor, style, ListHeaderComponent, ...list } = props;
  const { numColumns = 1, ListEmptyComponent, ListFooterComponent, ...scroller } = list;
  const rows = data?.slice(0, MOCK_ROWS) ?? [];
  useImperativeHandle(ref, () => ({ scrollToOffset: jest.fn(), scrollToIndex: jest.fn() }), []);
  return (
    <View style={[{ flex: 1, overflow: 'hidden' }, style]}>
      <ScrollView {...scroller}>
        {mockPart(ListHeaderComponent)}
        {rows.length === 0 && mockPart(ListEmptyComponent)}
        <View style={{ flexDirection: 'row', flexWrap: 'wrap' }}>
          {rows.map((item, index) => (
            <View key={keyExtractor?.(item, index) ?? index} style={{ width: `${100 / numColumns}%` }}>
              {renderItem?.({ item, index, target: 'Cell' })}
            </View>
          ))}
        </View>
        {mockPart(ListFooterComponent)}
      </ScrollView>
    </View>
  );
}
jest.mock('@shopify/flash-list', () => ({ FlashList: MockList }));

/** A sheet of full height, moved down to the snap point where it opens. */
function MockSheet(props: { snapPoints: number[]; index: number; children: ReactNode }) {
  const { View } = require('react-native');
  const height = Math.max(...props.snapPoints);
  const bottom = (props.snapPoints[props.index] ?? 0) - height;
  return <View style={{ position: 'absolute', left: 0, right: 0, bottom, height }}>{props.children}</View>;
}
jest.mock('@gorhom/bottom-sheet', () => ({
  ...require('@gorhom/bottom-sheet/mock'),
  __esModule: true,
  default: MockSheet,
}));

require('react-native-gesture-handler/jestSetup');
jest.mock('react-native-worklets', () => ({
  ...jest.requireActual('react-native-worklets'),
  getUIRuntimeHolder: () => ({}),
}));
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
jest.mock('@/platform/permissions', () => {
  const grant = async (names: string[]) => names.map(() => 'granted');
  return { permissionService: { check: grant, request: grant } };
});
jest.mock('@/platform/uncaughtErrors', () => ({ onUncaughtError: jest.fn(), reportError: jest.fn() }));
