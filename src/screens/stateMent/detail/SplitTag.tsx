/*
 * Renders a small tag whose text is looked up from a source code, and renders nothing when the
 * lookup gives no text. With `line` present the tag becomes a button: a tap sets the open state,
 * which mounts a card over the page with two amounts, and confirming the card clears that state
 * again. Without `line` there is nothing to open, so the same text is shown without a touch target
 * or arrow.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { CentredCard } from '@/component/zvComponent/overlays/CentredCard';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import type { Amount } from '@/utils/amounts';
import { yuan } from '@/utils/format';
import { judgeCustomResource } from '@/utils/orderStatus';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface SplitTagProps {
  /** Code of the customer's source. Sources without a commission split have no tag. */
  source?: number | null;
  /** The amounts to show after a tap on the tag. */
  line?: { currentStoreCommission?: Amount; accountCommission?: Amount };
}

/** Names the kind of commission split that the customer's source brings, such as 全员分账. */
export function SplitTag({ source, line }: SplitTagProps) {
  // Has to stay above the early returns below, because React needs the same hooks to run on every
  // render, even when `source` changes from one without a tag to one with a tag.
  const [isOpen, setOpen] = useState(false);
  const text = judgeCustomResource(source);
  if (!text) return null;
  if (!line) return <Text style={[styles.tag, styles.text]}>{text}</Text>;
  return (
    <>
      <Touchable
        accessibilityRole="button"
        hitSlop={scaleSize(16)}
        onPress={() => setOpen(true)}
        style={styles.tag}
      >
        <Text style={styles.text}>{text}</Text>
        <Image source={AppImages.stateMentRightImg} style={styles.arrow} />
      </Touchable>
      {isOpen && (
        <CentredCard title={text} corner={AppImages.stateMentFashionableImg} onConfirm={() => setOpen(false)}>
          <View style={styles.amounts}>
            <Share label="门店本次佣金" amount={line.currentStoreCommission} />
            <Share label={`${text}金额`} amount={line.accountCommission} />
          </View>
        </CentredCard>
      )}
    </>
  );
}

/**
 * One labelled amount in the card. Commas are stripped from the formatted amount, so a `yuan`
 * result of 1,234.50 would read 1234.50 here.
 */
const Share = ({ label, amount }: { label: string; amount?: Amount }) => (
  <View style={styles.share}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.amount}>{yuan(amount).replaceAll(',', '')}</Text>
  </View>
);

const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: scaleSize(8),
    paddingHorizontal: scaleSize(16),
    borderRadius: scaleSize(8),
    backgroundColor: '#E7F1FF',
    overflow: 'hidden',
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_BLUE_VIII_COLOR },
  arrow: { width: scaleSize(28), height: scaleSize(28) },
  amounts: { gap: scaleSize(16), paddingHorizontal: scaleSize(32), paddingBottom: scaleSize(32) },
  share: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: scaleSize(24),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
});
