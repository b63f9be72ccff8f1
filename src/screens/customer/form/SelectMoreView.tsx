/*
 * Keeps the picked options as an ordered array, starting from the keys in `defaultValue`, and
 * changes it as rows are tapped. Nothing reaches the opener until the user saves; `morecallBack`
 * then gets the whole items together with `Type`, and the page closes. Leaving by the back button
 * goes through a leave guard instead.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useLeaveGuard } from '@/component/LeaveGuard';
import { PickLimit } from '@/component/records/PickLimit';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { Image } from '@/platform/Image';
import type { SelectItem } from '@/screens/customer/pages';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/** Lets the user pick several options, and passes them to `morecallBack` in the order picked. */
export default function SelectMoreView() {
  const { title, data, defaultValue, Type, morecallBack, selectLimit } = useParams('SelectMoreView');
  // Follows the order of `defaultValue`, not that of `data`, and drops keys that have no option.
  // With options a, b and c, the defaults c, x, a start as c, a.
  const [chosen, setChosen] = useState(() =>
    [...(defaultValue || [])]
      .map((key) => data.find((item) => item.key === key))
      .filter((item) => item !== undefined),
  );
  // The guard is on from the start, whether or not the selection has changed.
  const { backClick, leaveDialog } = useLeaveGuard(true);

  // Items are compared by identity, which works for the defaults because they were looked up in
  // `data` itself. Removal is tested before the limit, so a full selection can still shrink: with
  // a limit of 3 and three picked, a fourth tap shows the toast, while tapping a picked one leaves
  // two. Without a limit, or with 0, any number can be picked.
  const toggle = (item: SelectItem) => {
    if (chosen.includes(item)) setChosen(chosen.filter((other) => other !== item));
    else if (selectLimit && chosen.length >= selectLimit) Toast.show(`最多选择${selectLimit}项`);
    else setChosen([...chosen, item]);
  };
  // An empty selection is refused with a toast and the page stays open, so the callback gets at
  // least one item.
  const save = () => {
    if (!chosen.length) {
      Toast.show(`请选择${title}`);
      return false;
    }
    morecallBack?.(chosen, Type);
    NavigationService.goBack();
  };

  // The hint about the limit is left out for a limit of 1, though `toggle` still enforces it.
  return (
    <View style={styles.page}>
      <PageHeader
        title={title}
        backClick={backClick}
        rightTitle="保存"
        rightTitleColor={THEME_COLOR}
        rightClick={save}
      />
      {!!selectLimit && selectLimit !== 1 && <PickLimit most={selectLimit} />}
      <WatermarkView>
        <ScrollView bounces={false} contentContainerStyle={styles.list}>
          {data.map((item) => {
            // Drives the accessibility state, the colour and the tick together.
            const isChosen = chosen.includes(item);
            return (
              <Touchable
                key={item.key}
                role="checkbox"
                aria-checked={isChosen}
                style={styles.row}
                onPress={() => toggle(item)}
              >
                <Text style={[styles.text, isChosen && styles.chosen]}>{item.value}</Text>
                {isChosen && <Image source={AppImages.customerChooseSelectedImg} style={styles.check} />}
              </Touchable>
            );
          })}
        </ScrollView>
      </WatermarkView>
      {leaveDialog}
    </View>
  );
}

/**
 * `chosen` holds just the colour and follows `text` in the row's style array, so it overrides that
 * colour and keeps the font size.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  list: { paddingTop: scaleSize(8) },
  row: {
    height: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  chosen: { color: THEME_COLOR },
  check: { width: scaleSize(40), height: scaleSize(40) },
});
