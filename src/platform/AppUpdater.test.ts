/*
 * Checks both directions of the updater: the options that reach the native module, and the button
 * events that come back. Jest functions take the place of the native methods, and
 * `DeviceEventEmitter` plays the native side that sends the events.
 */
import { DeviceEventEmitter, NativeModules, processColor } from 'react-native';
import { AppUpdater } from './AppUpdater';

test('the updater gets plain options, and only the newest listener answers a pressed button', async () => {
  const native = {
    addListener: jest.fn(),
    removeListeners: jest.fn(),
    UpdateApp: jest.fn(),
    setCancelBtnClickDisable: jest.fn(),
    setUpdateBtnClickDisable: jest.fn(),
  };
  NativeModules.NativeAutoUpdate = native;
  const offer = { apkUrl: 'https://example.com/app.apk', updateTitle: 'V2', updateContent: '', force: false };
  const replaced = jest.fn();
  AppUpdater.UpdateApp({ ...offer, OnBtnClickListener: replaced });
  AppUpdater.UpdateApp({
    ...offer,
    titleTextColor: 'red',
    contentTextColor: 'no colour',
    // True only for the cancel button, so the native calls below expect true for cancel and false
    // for update.
    OnBtnClickListener: async (button) => button === 'onCancelBtnClick',
  });
  // `contentTextColor` is gone, because its value can't be read as a colour.
  expect(native.UpdateApp).toHaveBeenLastCalledWith({
    ...offer,
    titleTextColor: processColor('red'),
    __OnBtnClickListener: true,
  });

  // `other` belongs to no native method, so it must cause no call.
  for (const button of ['onCancelBtnClick', 'onUpdateBtnClick', 'other']) {
    DeviceEventEmitter.emit('LK_OnBtnClickListener', button);
  }
  // The handler awaits the listener before it calls native code, so pending promises must run
  // first.
  await new Promise(setImmediate);
  expect(native.setCancelBtnClickDisable.mock.calls).toEqual([[true]]);
  expect(native.setUpdateBtnClickDisable.mock.calls).toEqual([[false]]);
  expect(replaced).not.toHaveBeenCalled();
});
