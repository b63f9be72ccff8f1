import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { platformCalls } from '@/platform/calls';
import { appStore } from '@/store/appStore';

/** What tests may reach from outside. Production builds don't load this file. */
const access = { AppStorage, NavigationService, appStore, emit, platformCalls };

declare global {
  var zvhm: typeof access;
}

globalThis.zvhm = access;
