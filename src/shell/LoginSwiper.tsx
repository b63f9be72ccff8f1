/*
 * Shows the launch picture with a countdown that can be skipped, then opens the main tabs or the
 * login page. The preload starts when this module is evaluated, not when the page mounts, so it
 * runs alongside the countdown. The countdown and the skip button both end in `leave`, which waits
 * for that preload before it looks at the login state.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { Touchable } from '@/component/zvComponent/Touchable';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { useSlice } from '@/store/appStore';
import { scaleSize, setSpText } from '@/utils/ScreenUtil';
import { TEXT_COLOR } from '@/utils/ThemeTokens';
import { prepareMainTab } from './features';
import { storageLoaded } from './start';

const isLoggedIn = () => !!AppStorage.get('userToken');

/** While the launch page is shown, preloads a logged-in user's main tabs and home page data. */
async function prepare() {
  await storageLoaded;
  if (!isLoggedIn()) return;
  await prepareMainTab();
  // The login may have ended while the tabs were loading, so the token is checked again. Without a
  // truthy `Agree`, no home page data is requested.
  if (!isLoggedIn() || !AppStorage.get('Agree')) return;
  const { actions } = await import('@/store/Actions');
  actions.loadHomePageAhead();
}

/**
 * Turns a failed preload into a normal result, so `leave` still reaches a page.
 */
const mainTabs = prepare().catch(() => undefined);

/** Time until the login page is usable, even on a slow phone. */
const LOGIN_MS = 2000;

async function leave() {
  await mainTabs;
  if (isLoggedIn()) return NavigationService.resetToMainTabPage();
  NavigationService.openLoginPage();
  // Preloads the main tabs while the user logs in.
  setTimeout(prepareMainTab, LOGIN_MS);
}

/** The launch page with its countdown. */
export function LoginSwiper() {
  const { skinResource } = useSlice('app');
  const [times, setTimes] = useState(3);

  // The interval is set up once, but an effect event reads the latest `times`. A plain closure
  // would see 3 on each tick and stay at 2.
  const tick = useEffectEvent(() => {
    // Three ticks take `times` from 3 to 0; the fourth finds 0 and leaves, about four seconds
    // after mounting.
    if (times <= 0) leave();
    else setTimes(times - 1);
  });
  useEffect(() => {
    const timer = setInterval(() => tick(), 1000);
    return () => clearInterval(timer);
  }, []);

  return (
    <View style={styles.page}>
      <FallbackImage
        url={skinResource.launchBackgroundImage}
        imageSource={AppImages.appStartAdvImage}
        imageStyle={StyleSheet.absoluteFill}
        resizeMode="cover"
      />
      <Touchable
        style={styles.skip}
        hitSlop={12}
        accessibilityRole="button"
        onPress={() => {
          if (times) leave();
        }}
      >
        <Text style={styles.skipText}>跳过 {times}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  skip: {
    position: 'absolute',
    right: scaleSize(64),
    bottom: scaleSize(170),
    width: scaleSize(140),
    height: scaleSize(50),
    borderRadius: scaleSize(25),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0,0,0,0.4)',
  },
  skipText: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR, fontSize: setSpText(26) },
});
