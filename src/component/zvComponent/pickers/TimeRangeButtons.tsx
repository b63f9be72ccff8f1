/*
 * Draws a row of equally tall buttons, one per title, and reports the position of the tapped one.
 * It keeps no state: the selected look follows `currentSeletedIndex` alone, so a tap shows no
 * effect until the parent passes the new index.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Touchable } from '../Touchable';

interface TimeRangeButtonsProps {
  titleArr?: readonly string[];
  /**
   * Counts from 0. If it is left out or matches no title, no button looks selected.
   */
  currentSeletedIndex?: number;
  /** Also runs on a tap on the selected button. */
  buttonClickFunc: (index: number) => void;
  isShowBorder?: boolean;
  addStyle?: StyleProp<ViewStyle>;
  selectedStyle?: StyleProp<TextStyle>;
  /**
   * Applies to unselected titles only: `selectedStyle` takes its place rather than adding to it.
   */
  normalStyle?: StyleProp<TextStyle>;
  /** Draws a line below the selected title, in the `backgroundColor` of `selectedVStyle`. */
  showLine?: boolean;
  /**
   * Styles the line, not the button. The line has no colour of its own, so it stays invisible
   * under unselected titles, and under the selected one if this sets no `backgroundColor`.
   */
  selectedVStyle?: StyleProp<ViewStyle>;
}

/** Buttons for periods such as "本周". The parent controls which one is selected. */
export function TimeRangeButtons(props: TimeRangeButtonsProps) {
  const { titleArr = ['今日', '本周', '本月', '自定义'], isShowBorder = true, showLine } = props;
  // Framed buttons overlap by one border width, so that neighbours share a single line. The
  // selected button is raised by `above`, or the next button would cover its coloured right edge.
  // A single title is both first and last and gets four round corners.
  return (
    <View style={[styles.box, props.addStyle]} role="tablist">
      {titleArr.map((title, index) => {
        const selected = index === props.currentSeletedIndex;
        // A title of exactly `LONG_TITLE` characters keeps the normal font size; the smaller one
        // starts at 13.
        return (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: a button's key is its position
            key={index}
            role="tab"
            aria-selected={selected}
            onPress={() => props.buttonClickFunc(index)}
            style={[styles.touch, selected && styles.above]}
          >
            <View
              style={[
                styles.button,
                isShowBorder && [
                  styles.framed,
                  index === 0 && styles.first,
                  index === titleArr.length - 1 && styles.last,
                  selected && styles.selectedFrame,
                ],
              ]}
            >
              <Text
                numberOfLines={1}
                style={[
                  styles.title,
                  title.length > LONG_TITLE && styles.longTitle,
                  selected ? [styles.selectedTitle, props.selectedStyle] : props.normalStyle,
                ]}
              >
                {title}
              </Text>
              {showLine && <View style={[styles.line, selected && props.selectedVStyle]} />}
            </View>
          </Touchable>
        );
      })}
    </View>
  );
}

/** Titles longer than this, such as two dates, get a smaller font. */
const LONG_TITLE = 12;
/** Extends the touch area above and below the buttons. */
const REACH = scaleSize(18);

/**
 * In `touch`, the negative margin cancels the padding: the row stays 52 units high, while the
 * touch area measures 52 + 2 * 18 = 88. The `line` lies 10 to 16 units below the button, within
 * that padding. Buttons share spare width, but longer titles still get wider ones.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  touch: { flexGrow: 1, flexShrink: 1, paddingVertical: REACH, marginVertical: -REACH },
  above: { zIndex: 1 },
  button: { height: scaleSize(52), alignItems: 'center', justifyContent: 'center' },
  framed: { borderWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_DDDDDD, marginLeft: -pixelRatio(1) },
  first: { borderTopLeftRadius: scaleSize(4), borderBottomLeftRadius: scaleSize(4), marginLeft: 0 },
  last: { borderTopRightRadius: scaleSize(4), borderBottomRightRadius: scaleSize(4) },
  selectedFrame: {
    borderColor: LINE_COLOR.LINE_FF6010,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFECE3,
  },
  title: {
    marginHorizontal: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  longTitle: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  selectedTitle: { color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  line: { position: 'absolute', bottom: -scaleSize(16), width: scaleSize(64), height: scaleSize(6) },
});
