import { StackActions } from '@react-navigation/native';
import { DeviceEventEmitter } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { BURIED_TABLE_NAME, BuriedPointDB } from '@/core/BuriedPointDB';
import { emit } from '@/core/events';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import { platformCalls } from '@/platform/calls';
import { appStore } from '@/store/appStore';

/** What tests can access from outside. Production builds don't load this file. */
const access = {
  AppStorage,
  NavigationService: {
    ...NavigationService,
    /** Opens a page, even just after a scroll. */
    get goPage() {
      NavigationService.enablePushAction();
      return NavigationService.goPage;
    },
  },
  appStore,
  emit,
  platformCalls,
  /** Names of visited pages that wait in `BuriedPointDB` for their upload; undefined until it is open. */
  viewedPages: () =>
    BuriedPointDB.getInfoFromTable(BURIED_TABLE_NAME)
      .then((views) => views.map(({ pageName }) => pageName))
      .catch(() => undefined),
  /** Sends an event as a native module would. */
  emitNative: (event: string, payload: unknown) => DeviceEventEmitter.emit(event, payload),
  openGallery: (section?: string) => navigationRef.dispatch(StackActions.push('Gallery', { section })),
};

declare global {
  var zvhm: typeof access;
}

globalThis.zvhm = access;
