import { StyleSheet, View } from 'react-native';
import { PickRow } from '@/component/records/PickedSheet';
import { SearchField } from '@/component/SearchField';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { EstateApi } from '@/state/estate/EstateApi';
import { useSearchedList } from './useSearchedList';

/** Chooses an estate from the dictionary of all estates. */
export default function ChooseNewHouseList() {
  const { title = '', callBackFun } = useParams('ChooseNewHouseList');
  const { typed, setTyped, search, list } = useSearchedList(({ text, ...paging }) =>
    EstateApi.postDictionaryNewHouseList({ ...paging, newHouseName: text }),
  );
  return (
    <View style={styles.page}>
      <PageHeader title={`新增${title}`} />
      <SearchField
        text={typed}
        placeholder="搜索楼盘、楼盘地址"
        onChangeText={(text) => setTyped(text.trim())}
        onClear={() => search('')}
        onSearch={() => search()}
      />
      <WatermarkView>
        <RefreshListView
          {...list}
          loaderSkeletonType="singleLine"
          footerFailureText="加载失败，点击重新加载"
          onEndReachedThreshold={0.2}
          keyboardShouldPersistTaps="handled"
          isShowProView
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <PickRow
              title={item.newHouseName}
              detail={item.newHouseAddress}
              onPress={() => {
                callBackFun(item);
                NavigationService.goBack();
              }}
            />
          )}
        />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
