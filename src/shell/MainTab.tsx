import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SwitchedView } from '@/component/lists/SwitchedView';
import { CustomerServiceButton } from '@/component/zvComponent/CustomerServiceButton';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { AppStorage } from '@/core/AppStorage';
import { emit, type TabName } from '@/core/events';
import { useAppEvent } from '@/core/hooks';
import { VisibilityProvider } from '@/core/visibility';
import { useSlice } from '@/store/appStore';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { loadable } from './loadable';
import { CHECK_FAILED, NoAuthorityModal } from './NoAuthorityModal';
import { TabBar } from './TabBar';
import { grantedTabs, tabs } from './tabs';
import { countUnread, useUnreadBadge } from './unreadBadge';
import { useMainSession } from './useMainSession';
import { useTabViews } from './useTabViews';

const pages = tabs.map(({ name, load }) => ({ name, Page: loadable(load, <SkeletonLoader _Type="page" />) }));

// Almost every user starts with this tab, so its code loads at once.
tabs[0]?.load().catch(() => undefined);

/** Shows the main tabs granted to the user, or why there are none. */
export default function MainTab() {
  // Changed grants end the session, so the tabs of this screen never change.
  const [authority] = useState(() => AppStorage.get('authority'));
  const { showErrorPage, errorType } = useSlice('app');
  const isFocused = useIsFocused();
  const granted = grantedTabs(authority ?? {});
  const [selected, setSelected] = useState(granted[0]?.name);
  /** The tabs selected so far: their pages stay mounted. */
  const [opened, setOpened] = useState(selected ? [selected] : []);

  const select = (name: TabName) => {
    if (!granted.some((tab) => tab.name === name)) return;
    setSelected(name);
    if (!opened.includes(name)) setOpened([...opened, name]);
    if (name === 'MessagePage') emit('ChangeUnreadNum');
    else countUnread();
  };

  useMainSession();
  useTabViews(selected);
  useUnreadBadge();
  useAppEvent('switchTab', select);
  useAppEvent('switchToMessagePage', () => select('MessagePage'));

  if (showErrorPage) return <NoAuthorityModal errorKind={errorType} />;
  if (!authority) return <NoAuthorityModal errorKind={CHECK_FAILED} />;
  if (!selected) {
    return (
      <View style={styles.page}>
        <NoAuthorityModal errorKind={200} />
        <CustomerServiceButton />
      </View>
    );
  }
  return (
    <View style={[styles.page, styles.upwards]}>
      <TabBar tabs={granted} selected={selected} onSelect={select} />
      <View style={styles.page}>
        {pages
          .filter(({ name }) => opened.includes(name))
          .map(({ name, Page }) => (
            <SwitchedView key={name} isShown={name === selected}>
              {/* The home page sends many requests, so it reloads only when it is visible. */}
              <VisibilityProvider isShown={isFocused || name !== 'HomePage'}>
                <Page />
              </VisibilityProvider>
            </SwitchedView>
          ))}
      </View>
      <CustomerServiceButton />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  /** Lets the Tab key reach the tab bar before the page, whose list may be endless. */
  upwards: { flexDirection: 'column-reverse' },
});
