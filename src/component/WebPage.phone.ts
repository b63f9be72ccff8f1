/*
 * Tests `WebPage` on phones with a mock in place of the native web view. The mock draws nothing
 * but records its props, and the tests play the phone's part by calling the handlers among them.
 * They cover which steps stay in the app, and how the page recovers when its process has ended.
 */
import { act, render, screen } from '@testing-library/react-native';
import { createElement, type Ref, useEffect, useImperativeHandle } from 'react';
import { Linking, Platform } from 'react-native';
import { WebView, type WebViewProps } from 'react-native-webview';
import type { ShouldStartLoadRequest, WebViewNavigationEvent } from 'react-native-webview/lib/WebViewTypes';
import { WebPage } from './WebPage';

jest.mock('react-native-webview', () => ({ WebView: jest.fn(() => null) }));

const page = 'https://tour.example/a';
const state = { target: 1, title: '', loading: false, canGoBack: false, canGoForward: false };

const loaded = { nativeEvent: { ...state, url: page } } as unknown as WebViewNavigationEvent;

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

/**
 * The last value is the expected answer: true lets the web view load the address itself.
 */
const steps: [string, ReturnType<typeof stepTo>, boolean][] = [
  ['another page of its host', stepTo('https://tour.example/b'), true],
  ['a page of another host', stepTo('https://other.example/'), false],
  ['a call', stepTo('tel:110'), false],
];
// Android doesn't ask for frames.
if (Platform.OS === 'ios') steps.push(['a frame', stepTo('https://other.example/', true), true]);

test.each(steps)('%s', async (_, step, opensInApp) => {
  // Stubbed so that the steps refused by the web view don't open anything for real.
  jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
  await render(createElement(WebPage, { url: page, title: '' }));
  const view = jest.mocked(WebView).mock.lastCall?.[0] as WebViewProps;
  view.onLoad?.(loaded);
  expect(view.onShouldStartLoadWithRequest?.(step as ShouldStartLoadRequest)).toBe(opensInApp);
});

test('a page whose process the phone has ended comes back, and one that never comes can be tried again', async () => {
  const reload = jest.fn();
  const drawn = jest.fn();
  // This mock takes a ref to offer `reload`, and its effect runs once per mount, so `drawn` counts
  // how often the web view was created.
  jest.mocked(WebView as unknown as (props: { ref: Ref<object> }) => null).mockImplementation(({ ref }) => {
    useImperativeHandle(ref, () => ({ reload }));
    useEffect(drawn, []);
    return null;
  });
  await render(createElement(WebPage, { url: page, title: '' }));
  // A function, because each render may pass new handlers and the latest are wanted.
  const view = () => jest.mocked(WebView).mock.lastCall?.[0] as WebViewProps;
  await act(async () => view().onLoad?.(loaded));
  await act(async () => {
    if (Platform.OS === 'ios') view().onContentProcessDidTerminate?.({} as never);
    else view().onRenderProcessGone?.({} as never);
  });
  // iOS reloads the same view: one reload, one mount. Android mounts a second view instead and
  // reloads nothing.
  expect([reload.mock.calls.length, drawn.mock.calls.length]).toEqual(
    Platform.OS === 'ios' ? [1, 1] : [0, 2],
  );
  // No `onLoad` follows the recovery, so after 31 seconds of fake time the error text must show.
  await act(async () => jest.advanceTimersByTime(31_000));
  expect(screen.getByText('暂无网络，请稍后重试')).toBeTruthy();
});
