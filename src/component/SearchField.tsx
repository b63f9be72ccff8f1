/*
 * Wraps `SearchInput` in a rounded field with a search icon, inside a white bar. The component
 * keeps no text of its own: it hands `text` down and passes edits to `onChangeText`. While `text`
 * is empty, the result of `hintLook` is added last to the input's styles, so that it overrides the
 * usual ones.
 */
import { StyleSheet, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { hintLook } from '@/component/zvComponent/search/hintLook';
import { searchBarStyles } from '@/component/zvComponent/search/SearchBar';
import { SearchInput } from '@/component/zvComponent/search/SearchInput';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface SearchFieldProps {
  text: string;
  placeholder: string;
  /** Font size of the placeholder, unless it must shrink to fit. */
  hintSize?: number;
  onChangeText: (text: string) => void;
  onSearch?: () => void;
  onClear?: () => void;
}

/**
 * The callbacks are gathered in `events`, and two reach `SearchInput` under other names:
 * `onSearch` as `onSubmitEditing`, `onClear` as `clearCallBack`.
 */
export const SearchField = ({ text, placeholder, hintSize, ...events }: SearchFieldProps) => (
  <View style={styles.bar}>
    <View style={styles.field}>
      <Image source={AppImages.commonSearchImg} style={searchBarStyles.icon} />
      <SearchInput
        updataProps
        searchText={text}
        placeholder={placeholder}
        autoFocus={false}
        clearable
        returnKeyType="search"
        onChangeText={events.onChangeText}
        onSubmitEditing={events.onSearch}
        clearCallBack={events.onClear}
        inputStyle={[
          searchBarStyles.searchInput,
          !text && hintLook(placeholder, hintSize ?? TEXT_FONTSIZE.TEXT_14_SIZE, HINT_ROOM),
        ]}
      />
    </View>
  </View>
);

/**
 * Goes to `hintLook` without `scaleSize`, unlike the lengths in the styles below.
 */
const HINT_ROOM = 590;

const styles = StyleSheet.create({
  bar: {
    paddingVertical: scaleSize(12),
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  field: {
    height: scaleSize(72),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
});
