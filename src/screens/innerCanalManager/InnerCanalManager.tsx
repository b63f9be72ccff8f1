/*
 * Shows the menu of the inner channel: stores, figures and staff, each a row that opens its own
 * page. The rows come from a fixed table, and one that names a grant appears only if the user
 * holds it. A tap first switches the shared channel data to the inner channel and then navigates,
 * because the pages behind it are also written for the outer channel.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { usePageView } from '@/core/usePageView';
import { Image } from '@/platform/Image';
import { actions } from '@/store/Actions';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * The literal types from "as const" let the filter narrow an entry by its grant key and let goPage
 * check each route name. An entry without a grant is open to everyone who reaches this menu.
 */
const entries = [
  { title: '内渠门店', icon: AppImages.innerCanalStore, route: 'InnerCanalStoreList' },
  { title: '内渠数据', icon: AppImages.innerCanalData, route: 'InnerCanalData' },
  {
    title: '内渠人员',
    icon: AppImages.innerCanalPeople,
    route: 'InnerCanalPeopleList',
    grant: 'innerCanalPeopleBtn',
  },
] as const;

export default function InnerCanalManager() {
  usePageView({ pageName: 'InnerCanalManager', pageUrl: './innerCanalManager/innerCanalManager' });
  // Called during render as a hook; the function it returns is then used in the filter.
  const granted = useGrants();
  return (
    <View style={styles.page}>
      <PageHeader title="内渠管理" />
      <WatermarkView>
        {entries
          .filter((entry) => !('grant' in entry) || granted(entry.grant))
          .map(({ title, icon, route }) => (
            <Touchable
              key={route}
              accessibilityRole="button"
              style={styles.row}
              onPress={() => {
                // Must run before the navigation: pages such as InnerCanalPeopleList read
                // isInnerCanal from the store while rendering and choose their title and API by
                // it.
                actions.canalDataChangeToInner(true);
                NavigationService.goPage({}, route);
              }}
            >
              <Image source={icon} style={styles.icon} />
              <Text style={styles.title}>{title}</Text>
              <Image source={AppImages.innerCanalArrow} style={styles.arrow} />
            </Touchable>
          ))}
      </WatermarkView>
    </View>
  );
}

/**
 * The title takes up the free width, which pushes the arrow to the right edge of the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  row: {
    height: scaleSize(96),
    marginTop: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  title: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
});
