import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/component/zvComponent/pickers/CheckBox';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { StatusBarSpacer } from '@/component/zvComponent/StatusBarSpacer';
import { SearchBar } from '@/component/zvComponent/search/SearchBar';
import { NavigationService } from '@/core/NavigationService';
import { normalizeKeyword } from '@/utils/normalizeInput';

export interface TypedSearch {
  keyword: string;
  /** The kind of search, such as by store name: an index in the `types` of `SearchTypePage`. */
  searchType: number;
}

/** The params of `ParameterSearch` and `ChannelStoreSearch`. */
export interface SearchParams {
  applied: TypedSearch;
  /** Applies the search. `SearchTypePage` closes by itself. */
  onApply: (search: TypedSearch) => void;
}

interface SearchTypePageProps extends SearchParams {
  types: { label: string }[];
  placeholderOf: (searchType: number) => string;
  /** Returns the text for the field, or false to reject what was typed. */
  read?: (text: string) => string | false;
  /** For the search type `type`, the user must pick one of `suggestions`; typed text can't be submitted. */
  chosen?: { type: number; suggestions: (text: string, choose: (text: string) => void) => ReactNode };
}

/** Edits the keyword and the type of a search. */
export function SearchTypePage(props: SearchTypePageProps) {
  const { applied, types, placeholderOf, read, onApply, chosen } = props;
  const [keyword, setKeyword] = useState(applied.keyword);
  const [searchType, setSearchType] = useState(applied.searchType);
  const suggestions = chosen?.type === searchType ? chosen.suggestions : undefined;
  const apply = (wanted: string) => {
    onApply({ keyword: normalizeKeyword(wanted), searchType });
    NavigationService.goBack();
  };
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <SearchBar
        autoFocus
        text={keyword}
        placeholder={placeholderOf(searchType)}
        onChangeText={(text) => {
          const typed = read ? read(text) : text;
          if (typed === false) return false;
          setKeyword(typed);
        }}
        onSubmit={() => {
          if (!suggestions) apply(keyword);
        }}
        onCancel={NavigationService.goBack}
      />
      <SeparatorLine />
      {suggestions && keyword.trim() ? (
        suggestions(keyword.trim(), apply)
      ) : (
        <CheckBox
          column={3}
          isCancel={false}
          listData={types}
          keyValue={searchType}
          handleChange={(type) => {
            if (type === searchType) return;
            setSearchType(Number(type));
            setKeyword('');
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#FFFFFF' } });
