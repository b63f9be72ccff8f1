/*
 * Builds the bottom sheet in which the user picks an operation, drawn as a grid of pictures with
 * captions. The operations come from the caller through `show`, and one `slot` made at module
 * level serves both `show` and `hide`. A tap runs the operation first and then decides whether to
 * close the sheet, by comparing the navigation refusals before and after.
 */
import { StyleSheet, Text, View } from 'react-native';
import type { ImageSource } from '@/component/zvComponent/images';
import { sheetSlot } from '@/component/zvComponent/overlays/BottomSheet';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

export interface Operation {
  imgUrl: ImageSource;
  /**
   * Also the React key of the cell, so it must be unique within one list.
   */
  text: string;
  onPress: () => void;
}

const slot = sheetSlot();

/**
 * Operations to choose from, four in a row. A tap closes the sheet, unless the operation's page can't open.
 */
export const HouseMoreOperationSheet = {
  show: ({ modalBtnArr }: { modalBtnArr: Operation[] }) =>
    slot.show(
      () => (
        <View style={styles.grid}>
          {modalBtnArr.map(({ imgUrl, text, onPress }) => (
            <Touchable
              key={text}
              onPress={() => {
                // Must be read before `onPress`, which may change it. If it's 3 here and 4
                // afterwards, the sheet stays open; if it's still 3, the sheet hides. Only what
                // happens before `onPress` returns is noticed.
                const refusals = NavigationService.refusals();
                onPress();
                if (refusals === NavigationService.refusals()) slot.hide();
              }}
              accessibilityRole="button"
              style={styles.cell}
            >
              <Image source={imgUrl} style={styles.picture} />
              <Text style={styles.text}>{text}</Text>
            </Touchable>
          ))}
        </View>
      ),
      { title: '更多' },
    ),
  hide: slot.hide,
};

const styles = StyleSheet.create({
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: scaleSize(32),
    paddingHorizontal: scaleSize(15),
    paddingTop: scaleSize(16),
    paddingBottom: scaleSize(48),
  },
  cell: {
    width: '25%',
    height: scaleSize(132),
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  picture: { width: scaleSize(88), height: scaleSize(88) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
});
