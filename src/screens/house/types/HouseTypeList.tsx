import { StyleSheet, View } from 'react-native';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import { actions } from '@/store/Actions';
import { CategoryTabs } from '../list/CategoryTabs';
import { useEstatePart } from '../useEstatePart';
import { HouseTypeCell } from './HouseTypeCell';

/** All house types of an estate. */
export default function HouseTypeList() {
  const { title, data: houseId } = useParams('HouseTypeList');
  const house = useEstatePart(houseId, actions.getHouseTypePhotos);
  return (
    <View style={styles.page}>
      <PageHeader title={title} />
      <CategoryTabs
        tabs={house?.houseTypePhotoList ?? []}
        renderEntry={({ houseList }) =>
          houseList?.map((item) => <HouseTypeCell key={item.id} item={item} houseId={houseId} />)
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
