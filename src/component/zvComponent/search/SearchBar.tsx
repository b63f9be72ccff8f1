/*
 * Lays out a search icon, a text field and a cancel button in one row. Typing passes through
 * `SearchInput` to `onChangeText`, and the parent's `text` comes back as the field's value. While
 * `text` is empty, `hintLook` sets the font size so that a long placeholder fits.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AppImages } from '../images';
import { Touchable } from '../Touchable';
import { hintLook } from './hintLook';
import { SearchInput } from './SearchInput';

interface SearchBarProps {
  text?: string | null;
  placeholder?: string;
  /**
   * Off unless set, whereas `SearchInput` takes the focus if the prop is left out.
   */
  autoFocus?: boolean;
  /** Runs on every change, with '' after clearing. Returning false refuses the change. */
  onChangeText: (text: string) => unknown;
  /** Runs after the clear button has emptied the text. */
  onClear?: () => void;
  /**
   * Declared without the text, so the parent must use what `onChangeText` reported last.
   */
  onSubmit: () => void;
  onCancel: () => void;
}

/** A search field with "取消" beside it. */
export const SearchBar = (props: SearchBarProps) => (
  <View style={searchBarStyles.searchView}>
    <View style={searchBarStyles.searchBar}>
      <Image source={AppImages.commonSearchImg} style={searchBarStyles.icon} />
      <SearchInput
        value={props.text}
        placeholder={props.placeholder}
        autoFocus={props.autoFocus ?? false}
        maxLength={200}
        clearable
        returnKeyType="search"
        onChangeText={props.onChangeText}
        clearCallBack={props.onClear}
        onSubmitEditing={props.onSubmit}
        inputStyle={[
          searchBarStyles.searchInput,
          !props.text && hintLook(props.placeholder, TEXT_FONTSIZE.TEXT_12_SIZE, HINT_ROOM),
        ]}
      />
    </View>
    <Touchable onPress={props.onCancel} accessibilityRole="button" style={styles.cancel}>
      <Text style={searchBarStyles.searchText}>取消</Text>
    </Touchable>
  </View>
);

/**
 * Not scaled here, because `hintLook` scales the quotient: 20 characters give scaleSize(520 / 20),
 * so scaleSize(26), before its limits apply.
 */
const HINT_ROOM = 520;
/**
 * Shared by the row and the cancel button, so the button can be tapped over the row's full height.
 */
const HEIGHT = scaleSize(84);
const ICON = scaleSize(36);
/**
 * Used on both sides of the icon, so the text starts 16 + 36 + 16 = 68 units from the left, before
 * scaling.
 */
const GAP = scaleSize(16);

/** Styles shared with `SearchBarModal` and `SearchField`. */
export const searchBarStyles = StyleSheet.create({
  header: {
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  searchView: { height: HEIGHT, flexDirection: 'row', alignItems: 'center', paddingLeft: scaleSize(24) },
  searchBar: {
    flex: 1,
    height: scaleSize(72),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  icon: { position: 'absolute', left: GAP, width: ICON, height: ICON },
  /** Reaches below the icon, so that a tap on that begins typing. */
  searchInput: { height: scaleSize(72), paddingLeft: GAP + ICON + GAP },
  searchText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_55_III_COLOR },
});

const styles = StyleSheet.create({
  cancel: { height: HEIGHT, justifyContent: 'center', paddingHorizontal: scaleSize(24) },
});
