/*
 * Shows the buildings as a grid of radio buttons in a bottom sheet. The parent opens it through
 * the ref, while the open state lives here. A press reports the building's index and closes the
 * sheet; the selection itself stays with the parent and comes back as `currentSelectIndex`.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { BottomSheet } from '@/component/zvComponent/overlays/BottomSheet';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface BuildingTypePickerProps {
  ref?: Ref<DialogHandle>;
  /** The names of the buildings. */
  typeArray: string[];
  /**
   * Counted from 0 in `typeArray`. An index outside it leaves all cells unmarked.
   */
  currentSelectIndex: number;
  /**
   * Gets a position, not a name, since names may repeat. It is called for the selected cell too.
   */
  changeType: (index: number) => void;
}

/** Chooses one of a category's buildings. */
export function BuildingTypePicker({
  ref,
  typeArray,
  currentSelectIndex,
  changeType,
}: BuildingTypePickerProps) {
  // `onClosed` also sets this to false, so that the state agrees with a sheet that closed by other
  // means than a cell and can be opened again.
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }));
  return (
    <BottomSheet isOpen={isOpen} onClosed={close} title="选择在售楼盘">
      <ScrollView style={styles.scroll} contentContainerStyle={styles.grid} bounces={false}>
        {typeArray.map((name, index) => {
          // Compared by index, so of two buildings with the same name just one is marked.
          const isSelected = index === currentSelectIndex;
          return (
            <Touchable
              // biome-ignore lint/suspicious/noArrayIndexKey: buildings may share a name
              key={index}
              onPress={() => {
                changeType(index);
                close();
              }}
              role="radio"
              aria-checked={isSelected}
              style={[styles.cell, isSelected && styles.selectedCell]}
            >
              <Text style={[styles.name, isSelected && styles.selectedName]} numberOfLines={1}>
                {name}
              </Text>
              {isSelected && <Image source={AppImages.houseTypeSelected} style={styles.mark} />}
            </Touchable>
          );
        })}
      </ScrollView>
    </BottomSheet>
  );
}

/**
 * Shared by the side padding, the bottom padding and the gap between rows.
 */
const SIDE = scaleSize(24);

/**
 * Cells and gaps are shares of the grid's inner width: four cells and three gaps take 4 * 21 + 3 *
 * 5.3 = 99.9%, so a fifth cell wraps. Widening either breaks the rows of four. Each cell has a
 * border in its own background colour, so selecting it changes the colour without shifting the
 * text.
 */
const styles = StyleSheet.create({
  scroll: { height: scaleSize(416), flexGrow: 0 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: '5.3%',
    rowGap: SIDE,
    paddingHorizontal: SIDE,
    paddingBottom: SIDE,
  },
  cell: {
    width: '21%',
    height: scaleSize(72),
    paddingHorizontal: scaleSize(8),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixelRatio(1),
    borderColor: BACKGROUND_COLOR.BACKGROUND_V_COLOR,
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_V_COLOR,
    overflow: 'hidden',
  },
  selectedCell: { borderColor: THEME_COLOR, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  name: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  selectedName: { fontWeight: FONT_WEIGHT, color: THEME_COLOR },
  mark: { position: 'absolute', right: 0, bottom: 0, width: scaleSize(32), height: scaleSize(32) },
});
