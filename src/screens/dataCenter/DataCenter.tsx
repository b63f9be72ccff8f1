/*
 * A menu of tiles that lead to other pages. The tiles come from a fixed table, reduced at render
 * time to those whose grant the user has; without any grant, just the header and an empty area
 * remain. A tap goes through `open`, which for some entries sets shared state before it navigates.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { usePageView } from '@/core/usePageView';
import { Image } from '@/platform/Image';
import { windowInsets } from '@/platform/windowInsets';
import { actions } from '@/store/Actions';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * One tile per entry, in this order. `grant` decides whether the tile appears, `page` where it
 * leads. Names serve as React keys and so must be unique. `as const` keeps the strings literal, so
 * `image` can be checked as a key of `AppImages`. `isOuterCanal` is set just where the target
 * needs the switch in `open`.
 */
const entries = [
  {
    name: '新房台账',
    subTitle: '审核数据清晰可见',
    image: 'dataCenterParameterImg',
    grant: 'dataCenterParameterBtn',
    page: 'Parameter',
  },
  {
    name: '渠道门店数据',
    subTitle: '查看各渠道门店数据',
    image: 'dataCenterStoreImg',
    grant: 'dataCenterStoreBtn',
    page: 'ChannelStore',
  },
  {
    name: '外渠数据',
    subTitle: '查看外渠数据',
    image: 'dataCenteOuterCanalImg',
    grant: 'dataCenterOuterCanalBtn',
    page: 'InnerCanalData',
    isOuterCanal: true,
  },
  {
    name: '外渠人员',
    subTitle: '查看外渠人员',
    image: 'dataCenteOuterCanalPeopleImg',
    grant: 'dataCenterOuterCanalPeopleBtn',
    page: 'InnerCanalPeopleList',
    isOuterCanal: true,
  },
  {
    name: '报备审核时效表',
    subTitle: '报备审核时效',
    image: 'dataCenteReporTimeTableImg',
    grant: 'dataCenterReporTimeTableBtn',
    page: 'InnerCanalReporTimeTable',
  },
] as const;

/**
 * The key is absent from the other entries, so its presence is tested, not its value.
 */
const open = (entry: (typeof entries)[number]) => {
  // Comes before the navigation, so the switch is already made when the page is requested. Entries
  // without the key leave the setting as it was.
  if ('isOuterCanal' in entry) actions.canalDataChangeToInner(false);
  NavigationService.goPage({}, entry.page);
};

/** Links to the figures that the user may see. */
export default function DataCenter() {
  usePageView({ pageName: 'DataCenter', pageUrl: './dataCenter/dataCenter' });
  // Returns a function that is asked once per entry, so a tile without its grant is left out
  // altogether instead of being disabled.
  const granted = useGrants();
  return (
    <View style={styles.page}>
      <PageHeader title="数据中心" />
      <WatermarkView>
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.tiles}>
          {entries
            .filter(({ grant }) => granted(grant))
            .map((entry) => (
              <Touchable
                key={entry.name}
                accessibilityRole="button"
                onPress={() => open(entry)}
                style={styles.tile}
              >
                <View style={styles.texts}>
                  <FittedText style={styles.name}>{entry.name}</FittedText>
                  <FittedText style={styles.subTitle}>{entry.subTitle}</FittedText>
                </View>
                <Image source={AppImages[entry.image]} style={styles.icon} />
              </Touchable>
            ))}
        </ScrollView>
      </WatermarkView>
    </View>
  );
}

/**
 * Two tiles of 48.8 % fill a line and leave 2.4 % between them; `space-between` keeps a single
 * last tile on the left. A tile can grow beyond its minimum height if its texts need more room.
 * The bottom inset is added to the padding of the scrolled content, so that the last tiles can be
 * scrolled clear of it.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleSize(16),
    paddingTop: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(24) + windowInsets.bottom,
  },
  tile: {
    width: '48.8%',
    minHeight: scaleSize(160),
    paddingVertical: scaleSize(16),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingLeft: scaleSize(20),
    paddingRight: scaleSize(12),
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  texts: { flex: 1, gap: scaleSize(12) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: '500', color: TEXT_COLOR.TEXT_VVI_COLOR },
  subTitle: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  icon: { width: scaleSize(64), height: scaleSize(64) },
});
