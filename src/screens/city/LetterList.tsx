/*
 * Flattens groups of cities into one list of letter and city rows and lays a bar of letters over
 * its right edge. A tap on the bar marks the letter and jumps to its row, whose position is looked
 * up in the flattened rows. Rows carry no tag: a string is a letter, anything else a city.
 */
import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { Touchable } from '@/component/zvComponent/Touchable';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { CityRow, ROW_HEIGHT } from './CityRow';

/**
 * Each letter may occur only once in a list. It serves as React key in the bar, and the jump goes
 * to the first row equal to it.
 */
export interface LetterSection<City> {
  letter: string;
  cities: City[];
}

/**
 * `City` must not be a string type, or its rows would be taken for letters.
 */
export interface LetterListProps<City> {
  sections: LetterSection<City>[];
  nameOf: (city: City) => string;
  onPick: (city: City) => void;
}

/** Cities grouped by letter. A tap on a letter at the right edge scrolls to its group. */
export function LetterList<City>({ sections, nameOf, onPick }: LetterListProps<City>) {
  const list = useRef<FlashListRef<City | string>>(null);
  // -1 matches no letter, so none is marked before the first tap. Scrolling by hand leaves the
  // mark where it is.
  const [selectedIndex, setSelectedIndex] = useState(-1);
  // Groups A with two cities and B with one become [A, city, city, B, city], so tapping B, which
  // has index 1 in the bar, must scroll to row 3.
  const rows = sections.flatMap(({ letter, cities }) => [letter, ...cities]);
  const select = (index: number) => {
    setSelectedIndex(index);
    // Cities are objects and can't equal a letter, so `indexOf` finds the heading. The jump isn't
    // animated and skips the rows in between.
    list.current?.scrollToIndex({ index: rows.indexOf(sections[index]?.letter ?? ''), animated: false });
  };
  // `getItemType` makes the list recycle letter rows and city rows separately, so the view of one
  // kind isn't reused for the other.
  return (
    <>
      <FlashList
        ref={list}
        data={rows}
        getItemType={(row) => typeof row}
        ListEmptyComponent={<EmptyState Type="emptyData" />}
        renderItem={({ item }) =>
          typeof item === 'string' ? (
            <Text style={styles.letterRow} role="heading">
              {item}
            </Text>
          ) : (
            <CityRow onPress={() => onPick(item)}>{nameOf(item)}</CityRow>
          )
        }
      />
      <View style={styles.bar}>
        {sections.map(({ letter }, index) => (
          <Touchable
            key={letter}
            style={styles.letter}
            accessibilityRole="button"
            accessibilityLabel={`跳到${letter}`}
            onPress={() => select(index)}
          >
            <Text
              maxFontSizeMultiplier={1}
              style={[styles.letterText, index === selectedIndex && styles.selected]}
            >
              {letter}
            </Text>
          </Touchable>
        ))}
      </View>
    </>
  );
}

/**
 * Used as width and line height, with half of it as radius, so the mark behind the selected letter
 * is a circle. `maxFontSizeMultiplier` keeps the letter from outgrowing it.
 */
const LETTER_SIZE = scaleSize(36);

/**
 * The bar spans the height of the list, and `box-none` lets touches between its letters reach the
 * rows. Each letter wants a height of 88, so 26 of them want 2288; `flexShrink` makes them share
 * whatever height there is.
 */
const styles = StyleSheet.create({
  letterRow: {
    paddingHorizontal: scaleSize(24),
    lineHeight: ROW_HEIGHT,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_V_COLOR,
  },
  bar: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 0,
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  letter: {
    width: scaleSize(88),
    height: scaleSize(88),
    flexShrink: 1,
    alignItems: 'flex-end',
    justifyContent: 'center',
    paddingRight: scaleSize(16),
  },
  letterText: {
    width: LETTER_SIZE,
    borderRadius: LETTER_SIZE / 2,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: LETTER_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
    overflow: 'hidden',
  },
  selected: { color: TEXT_COLOR.TEXT_WHITE_VII_COLOR, backgroundColor: THEME_COLOR },
});
