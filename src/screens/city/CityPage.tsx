/*
 * Lays out the frame that the city pages share: a close button and a search link above the cities.
 * The page using it supplies the record, the name of a city and the effect of a pick. This
 * component only chooses between the list, a retry view and a skeleton. It is generic because the
 * pages work with different city types.
 */
import { StyleSheet, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { SearchBox } from '@/component/SearchBox';
import { AppImages } from '@/component/zvComponent/images';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { NavigationService } from '@/core/NavigationService';
import type { RecordResult } from '@/core/useRecord';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { LetterList, type LetterListProps } from './LetterList';

/**
 * Takes what `LetterList` takes, except that the sections come wrapped in a record, as they may
 * still be loading. The other list props pass through `...list`, so a prop added to
 * `LetterListProps` reaches the list without a change here.
 */
interface CityPageProps<City> extends Omit<LetterListProps<City>, 'sections'> {
  /**
   * `record` is tested before `hasFailed`, so cities that are present win over a failure. An empty
   * array is truthy and counts as loaded; the list then shows its own empty state.
   */
  cities: RecordResult<LetterListProps<City>['sections']>;
  onSearch: () => void;
}

/** Cities by initial, below a link to the search. */
export const CityPage = <City,>({ cities, onSearch, ...list }: CityPageProps<City>) => (
  <View style={styles.page}>
    <StatusBarSpacer />
    <View style={styles.header}>
      <Touchable
        style={styles.close}
        accessibilityRole="button"
        accessibilityLabel="关闭"
        onPress={NavigationService.goBack}
      >
        <Image source={AppImages.accCloseImage} style={styles.closeIcon} />
      </Touchable>
      <SearchBox placeholder="搜索城市" onPress={onSearch} style={styles.search} />
    </View>
    <SeparatorLine />
    <WatermarkView>
      {cities.record ? (
        <LetterList sections={cities.record} {...list} />
      ) : cities.hasFailed ? (
        <LoadingFailed onRetry={cities.reload} />
      ) : (
        <SkeletonLoader _Type="renderCityList" />
      )}
    </WatermarkView>
  </View>
);

/**
 * The close button is as high as the header, which gives its 48 icon a touch area of 96 by 96.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  header: { height: scaleSize(96), flexDirection: 'row', alignItems: 'center' },
  close: { width: scaleSize(96), height: scaleSize(96), alignItems: 'center', justifyContent: 'center' },
  closeIcon: { width: scaleSize(48), height: scaleSize(48) },
  search: { flex: 1, marginRight: scaleSize(24) },
});
