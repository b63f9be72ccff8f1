import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { PickRow } from '@/component/records/PickedSheet';
import { AppImages } from '@/component/zvComponent/images';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SearchInput } from '@/component/zvComponent/search/SearchInput';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { EstateApi } from '@/state/estate/EstateApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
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
      <View style={styles.search}>
        <Image source={AppImages.commonSearchImg} style={styles.icon} />
        <SearchInput
          updataProps
          searchText={typed}
          autoFocus={false}
          clearable
          placeholder="搜索楼盘、楼盘地址"
          returnKeyType="search"
          onChangeText={(text) => setTyped(text.trim())}
          clearCallBack={() => search('')}
          onSubmitEditing={() => search()}
        />
      </View>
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

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  search: {
    height: scaleSize(72),
    marginVertical: scaleSize(12),
    marginHorizontal: scaleSize(24),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  icon: { width: scaleSize(36), height: scaleSize(36), marginHorizontal: scaleSize(16) },
});
