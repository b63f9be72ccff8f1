/*
 * Describes the bottom tabs as data: what each one shows, which grant it needs and how its page is
 * loaded. `grantedTabs` narrows this list to the tabs that a given set of grants allows.
 */
import type { ComponentType } from 'react';
import type { AppImageKey } from '@/component/zvComponent/images';
import type { TabName } from '@/core/events';
import type { AuthorityKey, AuthorityMap } from '@/utils/authority';

export interface Tab {
  name: TabName;
  caption: string;
  /**
   * The key that must be truthy in the `AuthorityMap` for `grantedTabs` to keep the tab.
   */
  grant: AuthorityKey;
  /**
   * Imports the page's code on the first call. Later calls get the same module.
   */
  load: () => Promise<{ default: ComponentType }>;
  /** Built-in icons, unselected and selected. */
  icons: [AppImageKey, AppImageKey];
  /** The fields of `skinResource` that replace `icons`. */
  skinIcons: [string, string];
}

export const tabs: Tab[] = [
  {
    name: 'HomePage',
    caption: '首页',
    grant: 'homeBottomTab',
    load: () => import('@/screens/home/HomePage'),
    icons: ['tabHomeDefaultImage', 'tabHomeSelectedImage'],
    skinIcons: ['tabHomeImage', 'tabHomeSelectedImage'],
  },
  {
    name: 'HousePage',
    caption: '房源',
    grant: 'houseBottomTab',
    load: () => import('@/screens/house/list/HousePage'),
    icons: ['tabHouseDefaultImage', 'tabHouseSelectedImage'],
    skinIcons: ['tabHouseImage', 'tabHouseSelectedImage'],
  },
  {
    name: 'CustomerPage',
    caption: '客源',
    grant: 'customerBottomTab',
    load: () => import('@/screens/customer/CustomerPage'),
    icons: ['tabCustomerDefaultImage', 'tabCustomerSelectedmage'],
    skinIcons: ['tabCustomerImage', 'tabCustomerSelectedImage'],
  },
  {
    name: 'MessagePage',
    caption: '消息',
    grant: 'messageBottomTab',
    load: () => import('@/screens/message/MessagePage'),
    icons: ['tabMessageDefaultImage', 'tabMessageSelectedImage'],
    skinIcons: ['tabMessageImage', 'tabMessageSelectedImage'],
  },
  {
    name: 'MinePage',
    caption: '我的',
    grant: 'mineBottomTab',
    load: () => import('@/screens/mine/MinePage'),
    icons: ['tabMineDefaultImage', 'tabMineSelectedmage'],
    skinIcons: ['tabMineImage', 'tabMineSelectedImage'],
  },
];

/**
 * Keeps the order of `tabs` and returns a new array on each call. A missing grant counts as a
 * refused one, so an empty map gives no tabs. With only `homeBottomTab` and `mineBottomTab`
 * granted, the result is `HomePage`, then `MinePage`.
 */
export const grantedTabs = (authority: AuthorityMap) => tabs.filter(({ grant }) => authority[grant]);
