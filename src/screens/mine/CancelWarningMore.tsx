/*
 * Lists the open matters that `CancelWarning` found, each with a red icon. It makes no request and
 * relies on the route parameters alone, so the list does not change while the page is open.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { useParams } from '@/core/hooks';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { AccountBox, CancelPage } from './CancelPage';
import { openCancelSubmit } from './CancelWarning';

/** Lists what the user should settle before cancelling the account. */
export default function CancelWarningMore() {
  // A missing `isPass` counts as not passed: the page then has no button, and the user can only go
  // back.
  const { isPass = false, message = [] } = useParams('CancelWarningMore');
  return (
    <CancelPage next={isPass ? { text: '下一步', onPress: openCancelSubmit } : undefined}>
      <AccountBox />
      <Text style={styles.heading}>请处理以下事项再注销：</Text>
      {message.map((text) => (
        <View key={text} style={styles.item}>
          <Image source={AppImages.closeCircleRedIcon} style={styles.icon} />
          <Text style={styles.text}>{text}</Text>
        </View>
      ))}
    </CancelPage>
  );
}

/**
 * The icon's top margin centres it on the first line of text: 6 plus half of 32 is 22, half the
 * line height of 44. Further lines wrap beside the icon because `text` takes the remaining width.
 */
const styles = StyleSheet.create({
  heading: {
    marginTop: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  item: { flexDirection: 'row', gap: scaleSize(16) },
  icon: { width: scaleSize(32), height: scaleSize(32), marginTop: scaleSize(6) },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(44), color: '#666666' },
});
