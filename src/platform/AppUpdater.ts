/*
 * Passes update offers to the native module and brings its events back to the caller's listeners.
 * `UpdateApp` splits its options: plain values and converted colours go to native code, while the
 * listeners stay in JavaScript and are subscribed to events. `subscriptions` is shared by all
 * calls, so an event has one handler at a time, from the latest offer that brought a listener.
 */
import { type ColorValue, NativeModules, processColor } from 'react-native';
import { callNative, onNative } from './nativeModule';

const MODULE = 'NativeAutoUpdate';

/**
 * Both the option types and the conversion in `UpdateApp` come from this list, so a new colour is
 * added only here.
 */
const colors = [
  'titleTextColor',
  'contentTextColor',
  'updateBtnBgColor',
  'updateBtnTextColor',
  'cancelBtnBgColor',
  'cancelBtnTextColor',
] as const;

/**
 * Maps a pressed button to the native method that disables or enables it. A button without an
 * entry is ignored, and the listener isn't asked.
 */
const disableCalls: Record<string, string> = {
  onCancelBtnClick: 'setCancelBtnClickDisable',
  onUpdateBtnClick: 'setUpdateBtnClickDisable',
};

interface UpdateOptions extends Partial<Record<(typeof colors)[number], ColorValue>> {
  apkUrl: string;
  updateTitle: string;
  updateContent: string;
  force: boolean;
  uiType?: unknown;
  UpdateDownloadListener?: (...parts: string[]) => void;
  /** Return true to disable the pressed button. */
  OnBtnClickListener?: (button: string) => unknown;
}

/**
 * Event name to the function that ends its subscription.
 */
const subscriptions = new Map<string, () => void>();

/** Replaces any earlier handler of the event. */
function subscribe(event: string, handler: (payload: string) => void) {
  // Must run before the new subscription, or two handlers would answer the same event.
  subscriptions.get(event)?.();
  subscriptions.set(event, onNative(MODULE, event, handler));
}

/** Optional native module: offers, loads and installs a new version. */
export const AppUpdater = {
  isInstalled: () => !!NativeModules[MODULE],
  UiType: () => NativeModules[MODULE]?.UiType ?? {},

  UpdateApp({ UpdateDownloadListener, OnBtnClickListener, ...options }: UpdateOptions) {
    const plain: Record<string, unknown> = { ...options };
    for (const name of colors) {
      // Turns a name such as `red` into a number. A missing or unreadable colour gives no number,
      // so its key is left out.
      const color = processColor(options[name]);
      if (typeof color === 'number') plain[name] = color;
      else delete plain[name];
    }
    if (UpdateDownloadListener) {
      // Splits the payload into arguments: `a|b` calls the listener with `a` and `b`.
      subscribe('LK_UpdateDownloadListener', (payload) => UpdateDownloadListener(...payload.split('|')));
    }
    if (OnBtnClickListener) {
      // A flag goes to native code in place of the function.
      plain.__OnBtnClickListener = true;
      subscribe('LK_OnBtnClickListener', async (button) => {
        const disable = disableCalls[button];
        // The listener may be async. If it returns nothing, `!!` sends false.
        if (disable) callNative(MODULE, disable, !!(await OnBtnClickListener(button)));
      });
    }
    return callNative(MODULE, 'UpdateApp', plain);
  },

  deleteInstalledApk: () => callNative(MODULE, 'deleteInstalledApk'),
};
