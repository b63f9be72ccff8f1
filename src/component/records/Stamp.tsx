import { Image, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';
import { type AppImageKey, AppImages } from '@/component/zvComponent/images';

const pictures = {
  驳回: 'estateOperationStampReject',
  无效: 'estateOperationStampInvalid',
  退单中: 'estateOperationStampInChargeback',
  已退单: 'estateOperationStampChargeback',
  处理完成: 'errorCorrectionStatus',
  已核销: 'pointsAwardStatusIcon',
  已过期: 'projectAwardOverTimeIcon',
} satisfies Record<string, AppImageKey>;

export type StampWord = keyof typeof pictures;

interface StampProps {
  word: StampWord;
  style: StyleProp<ImageStyle>;
}

/** Says how something has ended, to screen readers too. */
export const Stamp = ({ word, style }: StampProps) => (
  <Image source={AppImages[pictures[word]]} accessible accessibilityLabel={word} style={style} />
);
