import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/component/zvComponent/choices/CheckBox';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { NavigationService } from '@/core/NavigationService';
import { parameterTypeData } from '@/state/parameter/filters';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { RegularUtil } from '@/utils/RegularUtil';

/** What the ledger is searched for, and where. */
export default function ParameterSearch() {
  const applied = useSlice('parameter');
  const [searchText, setSearchText] = useState(applied.keyword);
  const [searchType, setSearchType] = useState(applied.searchType);
  const submit = () => {
    actions.parameterChangePara({ keyword: searchText, searchType });
    NavigationService.goBack();
  };
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <SearchBar
        autoFocus
        text={searchText}
        placeholder={`搜索${searchType ? parameterTypeData[searchType]?.label : ''}`}
        onChangeText={(text) => {
          if (RegularUtil.hasPunctuation(text)) return false;
          setSearchText(text.trim());
        }}
        onSubmit={submit}
        onCancel={NavigationService.goBack}
      />
      <SeparatorLine />
      <CheckBox
        column={3}
        isCancel={false}
        listData={parameterTypeData}
        keyValue={searchType}
        handleChange={(type) => {
          if (type === searchType) return;
          setSearchType(Number(type));
          setSearchText('');
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
