import { render } from '@testing-library/react-native';
import { createElement } from 'react';
import { Linking, Platform } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import type { ShouldStartLoadRequest, WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';
import { WebPage } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

const page = 'https://tour.example/a';
const state = { target: 1, title: '', loading: false, canGoBack: false, canGoForward: false };

/** What the phone tells of a step that the open page takes. */
const stepTo = (url: string, isInFrame = false) => ({
  ...state,
  url,
  lockIdentifier: 1,
  ...(Platform.OS === 'ios' && {
    navigationType: 'click',
    mainDocumentURL: isInFrame ? page : url,
    isTopFrame: !isInFrame,
    hasTargetFrame: true,
  }),
});

const steps: [string, ReturnType<typeof stepTo>, boolean][] = [
  ['another page of its host', stepTo('https://tour.example/b'), true],
  ['a page of another host', stepTo('https://other.example/'), false],
  ['a call', stepTo('tel:110'), false],
];
// Android doesn't ask for frames.
if (Platform.OS === 'ios') steps.push(['a frame', stepTo('https://other.example/', true), true]);

test.each(steps)('%s', async (_, step, opensInApp) => {
  jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await render(createElement(WebPage, { url: page, title: '' }));
  const view = jest.mocked(WebView).mock.lastCall?.[0] as WebViewProps;
  view.onLoad?.({ nativeEvent: { ...state, url: page } } as unknown as WebViewNavigationEvent);
  expect(view.onShouldStartLoadWithRequest?.(step as ShouldStartLoadRequest)).toBe(opensInApp);
});
