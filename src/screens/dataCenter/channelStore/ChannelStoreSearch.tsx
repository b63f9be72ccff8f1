import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/component/zvComponent/choices/CheckBox';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { NavigationService } from '@/core/NavigationService';
import { channelStoreTypeData } from '@/state/channelStore/filters';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { StoreNames } from './StoreNames';

const STORE = 0;

/** Finds a store, or the stores of a specialist. A store is chosen from those that there are. */
export default function ChannelStoreSearch() {
  const applied = useSlice('channelStore');
  const [searchText, setSearchText] = useState(applied.keyword);
  const [searchType, setSearchType] = useState(applied.searchType);
  const apply = (keyword: string) => {
    actions.channelStoreChangePara({ keyword, searchType });
    NavigationService.goBack();
  };
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <SearchBar
        autoFocus
        text={searchText}
        placeholder={`请输入${channelStoreTypeData[searchType]?.label}`}
        onChangeText={setSearchText}
        onSubmit={() => {
          if (searchType !== STORE) apply(searchText);
        }}
        onCancel={NavigationService.goBack}
      />
      <SeparatorLine />
      {searchType === STORE && searchText ? (
        <StoreNames keyword={searchText} size={10} onChoose={apply} />
      ) : (
        <CheckBox
          column={3}
          isCancel={false}
          listData={channelStoreTypeData}
          keyValue={searchType}
          handleChange={(type) => {
            if (type === searchType) return;
            setSearchType(Number(type));
            setSearchText('');
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
