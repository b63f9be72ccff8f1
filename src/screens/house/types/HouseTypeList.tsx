/*
 * Lists an estate's house types under category tabs. EstatePart gets the estate id and the loader,
 * and hands the tabs to CategoryTabs, which draws a HouseTypeCell for each type in an entry's
 * houseList.
 */
import { StyleSheet, View } from 'react-native';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import { HouseDetailApi } from '@/data/house/HouseDetailApi';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { EstatePart } from '../EstatePart';
import { CategoryTabs } from '../list/CategoryTabs';
import { HouseTypeCell } from './HouseTypeCell';

export default function HouseTypeList() {
  // The route's data param is the estate id itself; it drives the loading and goes along to each
  // cell.
  const { title, data: houseId } = useParams('HouseTypeList');
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      <EstatePart houseId={houseId} load={HouseDetailApi.houseTypePhotos}>
        {(tabs) => (
          <CategoryTabs
            tabs={tabs}
            renderEntry={({ houseList }) =>
              houseList?.map((item) => <HouseTypeCell key={item.id} item={item} houseId={houseId} />)
            }
          />
        )}
      </EstatePart>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
