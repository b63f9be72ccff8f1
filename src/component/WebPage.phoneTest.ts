import { act, render, screen } from '@testing-library/react-native';
import { createElement, type ReactElement, type Ref, useEffect, useImperativeHandle } from 'react';
import { Linking, Platform } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import type { ShouldStartLoadRequest, WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';
import { Chart } from './chart/Chart';
import { MapView } from './map/MapView';
import { WebPage } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));
jest.mock('@expo/dom-webview', () => jest.requireMock('react-native-webview'));

const page = 'https://tour.example/a';
const state = { target: 1, title: '', loading: false, canGoBack: false, canGoForward: false };

const loaded = { nativeEvent: { ...state, url: page } } as unknown as WebViewNavigationEvent;

/** The event that the web view sends when the open page, or a frame in it, navigates to `url`. */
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
// Android doesn't distinguish frames from pages.
if (Platform.OS === 'ios') steps.push(['a frame', stepTo('https://other.example/', true), true]);

test.each(steps)('%s opens in the right place', async (_, step, opensInApp) => {
  jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await render(createElement(WebPage, { url: page, title: '' }));
  const view = jest.mocked(WebView).mock.lastCall?.[0] as WebViewProps;
  view.onLoad?.(loaded);
  expect(view.onShouldStartLoadWithRequest?.(step as ShouldStartLoadRequest)).toBe(opensInApp);
});

const webPage = createElement(WebPage, { url: page, title: '' });

/** Shows `part`, ends its web view's process, and returns how often the view was reloaded and mounted. */
async function showAndEnd(part: ReactElement) {
  const reload = jest.fn();
  const drawn = jest.fn();
  jest.mocked(WebView as unknown as (props: { ref: Ref<object> }) => null).mockImplementation(({ ref }) => {
    useImperativeHandle(ref, () => ({ reload, injectJavaScript: () => undefined }));
    useEffect(drawn, []);
    return null;
  });
  await render(part);
  const view = () => jest.mocked(WebView).mock.lastCall?.[0] as WebViewProps;
  await act(async () => view().onLoad?.(loaded));
  await act(async () => {
    if (Platform.OS === 'ios') view().onContentProcessDidTerminate?.({} as never);
    else view().onRenderProcessGone?.({} as never);
  });
  return { reloaded: reload.mock.calls.length, drawn: drawn.mock.calls.length };
}

test.each<[string, ReactElement]>([
  ['a page', webPage],
  ['a map', createElement(MapView, { start: { longitude: 120.6, latitude: 31.3, zoom: 12 } })],
  ['a chart', createElement(Chart, { title: '', option: {}, style: { height: 100 } })],
])('%s reappears after the phone has ended its process', async (_, part) => {
  expect(await showAndEnd(part)).toEqual(
    Platform.OS === 'ios' ? { reloaded: 1, drawn: 1 } : { reloaded: 0, drawn: 2 },
  );
});

test('a page that fails to reload can be retried', async () => {
  await showAndEnd(webPage);
  await act(async () => jest.advanceTimersByTime(31_000));
  expect(screen.getByText('暂无网络，请稍后重试')).toBeTruthy();
});
