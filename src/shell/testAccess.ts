import { StackActions } from '@react-navigation/native';
import { DeviceEventEmitter } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { BURIED_TABLE_NAME, BuriedPointDB } from '@/core/BuriedPointDB';
import { emit } from '@/core/events';
import { NavigationService, navigationRef } from '@/core/NavigationService';
import { platformCalls } from '@/platform/calls';
import { appStore } from '@/store/appStore';

/** What tests may reach from outside. Production builds don't load this file. */
const access = {
  AppStorage,
  NavigationService: {
    ...NavigationService,
    /** Tests open pages whenever they like: a list that has just scrolled holds back none but `pushPage`. */
    get goPage() {
      NavigationService.enablePushAction();
      return NavigationService.goPage;
    },
  },
  appStore,
  emit,
  platformCalls,
  /** The pages whose views wait on the phone, or nothing while their database is still to open. */
  viewedPages: () =>
    BuriedPointDB.getInfoFromTable(BURIED_TABLE_NAME)
      .then((views) => views.map(({ pageName }) => pageName))
      .catch(() => undefined),
  /** Stands in for a native module that reports something. */
  emitNative: (event: string, payload: unknown) => DeviceEventEmitter.emit(event, payload),
  openGallery: (section?: string) => navigationRef.dispatch(StackActions.push('Gallery', { section })),
};

declare global {
  var zvhm: typeof access;
}

globalThis.zvhm = access;
