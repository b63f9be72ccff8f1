/*
 * Shows the user's own page: the user card, the city's points activity, a menu and the log-out
 * button. `useUser` and `useOffers` each load their data at the start and return a reload
 * function, and pulling the page down calls both. The lower part waits behind a skeleton until the
 * menu and the activity have each been answered, where a failure counts as an answer. Later
 * failures keep what is already shown. Role and company come from storage, so they are copied into
 * state and read again when something may have changed.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { PullToRefresh } from '@/component/zvComponent/lists/PullToRefresh';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { statusBarHeight } from '@/component/zvComponent/StatusBarSpacer';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { config } from '@/core/config';
import { useGrants } from '@/core/grants';
import { useAppEvent } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useFirstAnswer } from '@/core/useFirstAnswer';
import { useLatestRequest } from '@/core/useLatestRequest';
import { useReloadOnChange } from '@/core/visibility';
import { logOut } from '@/data/mine/endSession';
import { MineApi, type MineMenuItem } from '@/data/mine/MineApi';
import { loadUserData, storedUser } from '@/data/mine/userData';
import { type ActivityOption, PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import { Image } from '@/platform/Image';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { pause } from '@/utils/pause';
import { deviceHeight, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { MineCell } from './MineCell';
import { openMenuEntry } from './openMenuEntry';
import { UserCard } from './UserCard';

/**
 * Length of the pause that a pull to refresh waits for, in milliseconds.
 */
const REFRESH_MS = 1000;

/**
 * Translates the stored role key into its display name through the stored enumerations. The result
 * is `undefined` while either is absent or when no entry has that key, so callers need a fallback.
 */
const currentRoleName = () => {
  const role = AppStorage.get('role');
  return AppStorage.get('enumsJson')?.role?.find(({ key }) => key === role)?.value;
};

export default function MinePage() {
  const granted = useGrants();
  const { skinResource } = useSlice('app');
  const { user, roleName, reload: reloadUser } = useUser();
  // A copy of the stored company, needed because a write to storage alone does not update this
  // state. The event on the next line does, and `ChangeCompanyList` sends it after saving.
  const [company, setCompany] = useState(() => AppStorage.get('roleCompanyInfo'));
  useAppEvent('ChangeRoleCompanyInfo', () => setCompany(AppStorage.get('roleCompanyInfo')));
  // The contact list grant is passed in because it decides whether that menu entry survives the
  // filter in `useOffers`.
  const { menu, hasMenuFailed, activity, reload: reloadMenu } = useOffers(granted('contactListBtn'));
  // `activity` is compared with `undefined` and not tested for truth, because `null` is a valid
  // final state: no activity to show. A truth test would leave the skeleton up in a city without
  // one.
  const isReady = useFirstAnswer(!!menu && activity !== undefined);
  /** False while the page is pulled down by more than half the height of its background image. */
  const [canScroll, setCanScroll] = useState(true);

  // Starts both reloads without waiting for them. The returned promise settles after 1000 ms,
  // however long the loads take, so a slow server does not hold up the refresh control; the
  // answers appear when they arrive.
  const refresh = () => {
    reloadUser();
    reloadMenu();
    return pause(REFRESH_MS);
  };

  // With a device height of 900 the background is 300 high, and scrolling is switched off once the
  // offset drops below -150, then on again when the momentum ends. `UserCard` gets `undefined` as
  // the company without the grant, but an empty object when the grant exists and no company is
  // stored, which keeps the two cases apart. The retry row needs both a failed load and an empty
  // menu, so a failed refresh does not add it to a menu that is still shown.
  return (
    <View style={styles.page}>
      <FallbackImage
        url={skinResource.mineInfoBackgroundImage}
        imageSource={AppImages.mineBg}
        imageStyle={styles.background}
        resizeMode="cover"
      />
      <WatermarkView>
        <ScrollPage
          contentContainerStyle={styles.content}
          showsVerticalScrollIndicator={false}
          scrollEnabled={canScroll}
          onScroll={({ nativeEvent }) => setCanScroll(nativeEvent.contentOffset.y >= -deviceHeight / 6)}
          onMomentumScrollEnd={() => setCanScroll(true)}
          refreshControl={<PullToRefresh onRefresh={refresh} />}
        >
          <Touchable
            style={styles.role}
            accessibilityRole="button"
            onPress={() => NavigationService.goPage({}, 'ChooseRole')}
          >
            <Image source={AppImages.mineSwitchImg} style={styles.roleIcon} />
            <Text style={styles.roleText}>切换角色</Text>
          </Touchable>
          <UserCard
            user={user}
            roleName={roleName}
            company={granted('mineCompanyList') ? (company ?? {}) : undefined}
            onOpen={() =>
              NavigationService.goPage(
                {
                  userId: user.id ?? '',
                  roleName: roleName ?? '',
                  roleCode: AppStorage.get('role') ?? '',
                },
                'BusinessCard',
              )
            }
            onChangeCompany={() => NavigationService.goPage({}, 'ChangeCompanyList')}
          />
          {isReady ? (
            <>
              {!!activity?.activityName && (
                <Touchable
                  style={styles.banner}
                  accessibilityRole="button"
                  accessibilityLabel={activity.activityName}
                  onPress={() => NavigationService.goPage({}, 'PointsActivity')}
                >
                  <Image source={{ uri: activity.imageUrl || undefined }} style={styles.bannerImage} />
                </Touchable>
              )}
              <View style={styles.menu}>
                {granted('pointsAwardConfirmEntrance') && activity?.chargeOff && (
                  <MineCell
                    leftText="奖品核销"
                    leftIcon={AppImages.pointsAwardEntranceIcon}
                    onPress={() => NavigationService.goPage({}, 'PointsAwardConfirmList')}
                  />
                )}
                {granted('minePageCashOutAccountManager') && (
                  <MineCell
                    leftText="提现账户管理"
                    leftIcon={AppImages.cashOutAccountIcon}
                    onPress={() => NavigationService.goPage({}, 'CashoutAccountManage')}
                  />
                )}
                {menu?.map(({ icon, title, url }) => (
                  <MineCell
                    key={`${url} ${title}`}
                    leftText={title}
                    leftIcon={{ uri: icon + config.IMAGE_SMALL }}
                    onPress={() => openMenuEntry(url)}
                  />
                ))}
                {hasMenuFailed && !menu?.length && (
                  <MineCell
                    leftText="菜单加载失败，点击重新加载"
                    isShowRightIcon={false}
                    onPress={reloadMenu}
                  />
                )}
              </View>
              <Button size="large" text="退出登录" style={styles.logOut} onPress={logOut} />
            </>
          ) : (
            <SkeletonLoader _Type="message" _Style={styles.menu} />
          )}
        </ScrollPage>
      </WatermarkView>
    </View>
  );
}

/**
 * Starts from the stored user and role name, so the card has something to show before the first
 * answer, then replaces them with loaded data.
 */
function useUser() {
  const [user, setUser] = useState(storedUser);
  const [roleName, setRoleName] = useState(currentRoleName);
  const { ask } = useLatestRequest();
  const reload = () => {
    // Updates the name before the request as well, so a changed role shows without waiting for the
    // server.
    setRoleName(currentRoleName());
    return ask(loadUserData, (answer) => {
      // An empty answer leaves the current user in place, so a failed reload does not blank the
      // card.
      if (answer) setUser(answer);
      // Reads the name again: the enumerations that contain it may have loaded meanwhile.
      setRoleName(currentRoleName());
    });
  };
  useAtStart(reload);
  // Loads the user again when data under either of these two names is reported as changed, not
  // just on mount and on pull.
  useReloadOnChange(['people', 'partners'], reload);
  return { user, roleName, reload };
}

/** Loads the user's menu and the city's points activity. Both are undefined until they load or fail. */
function useOffers(hasContacts: boolean) {
  // `undefined` means not answered yet, while an empty array means answered with nothing to show.
  // `isReady` relies on that difference.
  const [menu, setMenu] = useState<MineMenuItem[]>();
  const [hasMenuFailed, setMenuFailed] = useState(false);
  // Has three states: `undefined` before the first answer, `null` when there is none to show, and
  // otherwise the activity.
  const [activity, setActivity] = useState<ActivityOption | null>();
  // The menu and the activity have separate request holders because `reload` asks for both at once
  // and their answers arrive in either order.
  const menuRequest = useLatestRequest();
  const activityRequest = useLatestRequest();
  const reload = () => {
    // Read on each reload, so a refresh after a change of city or role asks for the new one.
    const place = { cityCode: currentCityCode(), roleCode: AppStorage.get('role') ?? '' };
    activityRequest.ask(
      () => PointsActivityApi.pointActivityMain(place),
      (answer) => {
        // The default turns a state of `undefined` into `null`. If the first load fails, `answer
        // ?? held` gives `null` and the page can become ready; if a later one fails, the activity
        // already held stays.
        setActivity((held = null) => answer ?? held);
        // Preloads the data of `PointsActivity`.
        if (answer?.activityName) actions.getPointsActivityDetail().catch(() => undefined);
      },
    );
    menuRequest.ask(MineApi.getMenuList, (answer) => {
      // Set on every answer, so a successful retry clears the failure.
      setMenuFailed(answer === undefined);
      // Drops the `ContactList` entry for users without the grant. A failed first load gives an
      // empty menu, which lets the retry row appear; a failed refresh returns the held menu
      // unchanged.
      setMenu((held = []) => answer?.filter(({ url }) => url !== 'ContactList' || hasContacts) ?? held);
    });
  };
  useAtStart(reload);
  return { menu, hasMenuFailed, activity, reload };
}

/**
 * Runs `load` on mount and not after later renders. The callers create a new `reload` on each
 * render, so naming it as a dependency would load again and again; the effect event lets the
 * effect call it while the dependency list stays empty.
 */
function useAtStart(load: () => void) {
  const start = useEffectEvent(load);
  useEffect(() => {
    start();
  }, []);
}

/**
 * The background takes a third of the device height, and the scroll limit of a sixth in `MinePage`
 * is half of that, so change both together. The banner keeps its ratio at any width: 375 wide
 * makes it 85 high.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  background: { position: 'absolute', top: 0, left: 0, right: 0, height: deviceHeight / 3 },
  content: { paddingTop: statusBarHeight, paddingBottom: scaleSize(64) },
  role: {
    alignSelf: 'flex-end',
    minHeight: scaleSize(96),
    paddingHorizontal: scaleSize(32),
    flexDirection: 'row',
    alignItems: 'center',
  },
  roleIcon: { width: scaleSize(36), height: scaleSize(36), marginRight: scaleSize(8) },
  roleText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  banner: { marginTop: scaleSize(24) },
  bannerImage: { aspectRatio: 750 / 170, backgroundColor: '#FFFFFF' },
  menu: { margin: scaleSize(24), borderRadius: scaleSize(20), overflow: 'hidden' },
  logOut: { width: 'auto', marginHorizontal: scaleSize(24), borderRadius: scaleSize(20) },
});
