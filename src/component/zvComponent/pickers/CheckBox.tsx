/*
 * Draws selectable items as a wrapping grid of tiles or a scrolling list, and works out the new
 * selection on a tap. The selection is kept in state, but one passed in by the parent overrides it
 * on render, so the component works with or without a controlling parent. An item is known by its
 * position or by one of its fields, and that key serves to draw the chosen look, to update the
 * selection and to tell the parent. Both layouts share the same item elements.
 */
import { type ReactNode, useState } from 'react';
import {
  type ImageStyle,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT } from '@/utils/ThemeTokens';
import { AppImages } from '../images';
import { KitTokens } from '../KitTokens';
import { Line } from '../Line';
import { Touchable } from '../Touchable';

/** Identifies an item in a selection: its position or its value. */
export type ItemKey = string | number | boolean | null;

/**
 * Ties the shape of the selection to `multiple`, so that the compiler accepts only arrays with it
 * and only a single key without it.
 */
type Selection<Multiple> = Multiple extends true ? ItemKey[] : ItemKey;

interface CheckBoxProps<Item, Multiple extends boolean> {
  type?: 'grid' | 'list';
  multiple?: Multiple;
  /** Tiles per row of the grid, fewer if the text is large. */
  column?: number;
  title?: string;
  listData?: readonly Item[];
  /** The fields that hold an item's text and value. */
  fieldNames?: { text?: string; valueName?: string };
  /** The chosen item's position. With this prop, `handleChange` gets positions instead of values. */
  keyValue?: Selection<Multiple>;
  /** The chosen item's value; an array with `multiple`. */
  value?: Selection<Multiple>;
  numberOfLines?: number;
  /** Whether a tap on the chosen item clears it. Always so with `multiple`. */
  isCancel?: boolean;
  /**
   * Gets the selection as it is after the tap. `item` is the tapped one, even if the tap has just
   * cleared it.
   */
  handleChange?: (selection: Selection<Multiple>, item: Item, index: number) => void;
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<ViewStyle>;
  listStyle?: StyleProp<ViewStyle>;
  /**
   * Also applies to the invisible fillers of the grid's last row, so that they stay as wide as the
   * tiles.
   */
  itemStyle?: StyleProp<ViewStyle>;
  itemActiveStyle?: StyleProp<ViewStyle>;
  itemTextStyle?: StyleProp<TextStyle>;
  itemActiveTextStyle?: StyleProp<TextStyle>;
  itemIconStyle?: StyleProp<ImageStyle>;
  itemActiveComponent?: ReactNode;
}

/** A set of items of which the user chooses one, or several with `multiple`. */
export function CheckBox<Item extends object, Multiple extends boolean = false>(
  props: CheckBoxProps<Item, Multiple>,
) {
  const { type = 'grid', multiple, title, listData = [], isCancel = true } = props;
  const { text = 'label', valueName = 'value' } = props.fieldNames ?? {};
  // `null` counts as given: a `keyValue` of `null` means that nothing is chosen, and `value` is
  // still ignored.
  const given: ItemKey | ItemKey[] | undefined = props.keyValue !== undefined ? props.keyValue : props.value;

  const [held, setHeld] = useState(() => {
    // With `multiple`, `null` throws as well. Leave the prop out or pass an empty array to start
    // with no choice.
    if (multiple && given !== undefined && !Array.isArray(given)) throw new Error('多选模式，请传入数组');
    return given ?? (multiple ? [] : null);
  });
  // Setting state while rendering makes React render again at once, before anything outdated is
  // shown. The comparison is by content because a parent may pass a new array each time, which
  // `!==` would take for a change again and again. A parent that passes a selection must update it
  // in `handleChange`, or the tapped choice is reverted here.
  if (given !== undefined && JSON.stringify(given) !== JSON.stringify(held)) setHeld(given);

  // The presence of `keyValue` decides, not its content: a parent that passes it as `undefined`
  // still gets positions.
  const keyOf = (item: Item, index: number) =>
    'keyValue' in props ? index : (item as Record<string, ItemKey>)[valueName];

  const press = (item: Item, index: number) => {
    const key = keyOf(item, index) ?? null;
    // Without `multiple`, tapping the chosen item gives `null`, or the same key again if
    // `isCancel` is false. `handleChange` runs in both cases.
    const selection = multiple ? toggled(held, key) : isCancel && key === held ? null : key;
    setHeld(selection);
    props.handleChange?.(selection as Selection<Multiple>, item, index);
  };

  // The hook renders again when the window or the text size changes. Four columns at a font scale
  // of 1.5 become floor(4 / 1.5) = 2, and scales below 1 count as 1.
  const window = useWindowDimensions();
  // Larger texts need wider tiles.
  const column = Math.max(1, Math.floor((props.column ?? 4) / Math.max(1, window.fontScale)));
  const isList = type === 'list';
  const items = listData.map((item, index) => {
    const key = keyOf(item, index);
    const chosen = Array.isArray(held) ? held.some((other) => other === key) : held === key;
    return (
      <Touchable
        // biome-ignore lint/suspicious/noArrayIndexKey: an item's key is its position
        key={index}
        role={multiple ? 'checkbox' : 'radio'}
        aria-checked={chosen}
        hitSlop={4}
        onPress={() => press(item, index)}
        style={[
          isList ? styles.row : [styles.tile, { width: tileWidth(column, window.width) }],
          props.itemStyle,
          chosen && [!isList && styles.chosenTile, props.itemActiveStyle],
        ]}
      >
        <Text
          style={[
            isList ? styles.rowText : styles.tileText,
            props.itemTextStyle,
            chosen && [styles.chosenText, props.itemActiveTextStyle],
          ]}
          numberOfLines={props.numberOfLines ?? 1}
        >
          {String((item as Record<string, unknown>)[text] ?? '')}
        </Text>
        {chosen && (
          <Image
            source={isList ? AppImages.themeChecked : AppImages.selectedIcon}
            style={[isList ? styles.check : styles.cornerMark, props.itemIconStyle]}
          />
        )}
        {chosen && props.itemActiveComponent}
      </Touchable>
    );
  });

  // Fillers complete the last row of the grid, whose tiles `space-between` would otherwise spread
  // apart. Six items in four columns need (4 - 2) % 4 = 2 fillers. Eight need (4 - 0) % 4 = 0,
  // thanks to the outer `%`.
  return (
    <View style={[styles.group, isList && styles.listGroup, props.style]}>
      {!!title && (
        <View style={[styles.title, props.titleStyle]}>
          <Text style={styles.titleText}>{title}</Text>
        </View>
      )}
      {type === 'grid' && (
        <View style={[styles.grid, props.listStyle]}>
          {items}
          {Array.from({ length: (column - (listData.length % column)) % column }, (_, index) => (
            <View
              // biome-ignore lint/suspicious/noArrayIndexKey: all fillers are alike
              key={index}
              style={[
                styles.tile,
                { width: tileWidth(column, window.width) },
                props.itemStyle,
                styles.filler,
              ]}
            />
          ))}
        </View>
      )}
      {isList && (
        <ScrollView
          bounces={false}
          keyboardShouldPersistTaps="handled"
          style={[!!title && styles.listBelowTitle, props.listStyle]}
        >
          {items.map((row) => (
            <View key={row.key}>
              {row}
              <Line />
            </View>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

function toggled(held: ItemKey | ItemKey[], key: ItemKey) {
  const list = Array.isArray(held) ? held : [];
  // Returns a new array and keeps the order of the taps: from [1, 3], key 3 gives [1] and key 2
  // gives [1, 3, 2].
  return list.includes(key) ? list.filter((other) => other !== key) : [...list, key];
}

/**
 * The border takes no room from the text, so that six characters fit into one of four tiles. In browsers, it is at
 * least 1 wide.
 */
const tileWidth = (column: number, window: number) =>
  (window - scaleSize(24 * (column + 1))) / column + 2 * Math.max(1, pixelRatio(1));

const { BORDER_COLOR, FONT_SIZE, RADIOS, SPACE, TEXT_COLOR, VIEW_COLOR } = KitTokens;

/**
 * `tileWidth` reserves a gap more than there are columns: for four tiles, three between them and
 * two halves' worth of side padding in `group`, one per side. Change them together. `listGroup`
 * may shrink, so that a long list scrolls inside a parent of limited height.
 */
const styles = StyleSheet.create({
  group: { backgroundColor: VIEW_COLOR.WHITE, paddingHorizontal: SPACE[24] },
  listGroup: { flexShrink: 1 },
  title: { justifyContent: 'center' },
  titleText: { fontSize: FONT_SIZE.PX_28, color: TEXT_COLOR.TITLE, fontWeight: FONT_WEIGHT },
  grid: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', alignItems: 'flex-end' },
  tile: {
    minHeight: scaleSize(72),
    marginTop: SPACE[24],
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: RADIOS[4],
    borderWidth: pixelRatio(1),
    borderColor: VIEW_COLOR.V_FA,
    backgroundColor: VIEW_COLOR.V_FA,
    overflow: 'hidden',
  },
  filler: { opacity: 0 },
  chosenTile: { backgroundColor: VIEW_COLOR.WHITE, borderColor: BORDER_COLOR.THEME },
  tileText: { fontSize: FONT_SIZE.PX_24, color: TEXT_COLOR.SUBTITLE },
  cornerMark: { position: 'absolute', right: 0, bottom: 0, width: scaleSize(32), height: scaleSize(32) },
  listBelowTitle: { marginTop: SPACE[24] },
  row: { height: scaleSize(86), flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  rowText: { flexShrink: 1, fontSize: FONT_SIZE.PX_28, color: TEXT_COLOR.T_999 },
  check: { width: scaleSize(48), height: scaleSize(48) },
  chosenText: { color: TEXT_COLOR.THEME, fontWeight: FONT_WEIGHT },
});
