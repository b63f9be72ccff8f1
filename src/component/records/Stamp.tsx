/*
 * Shows a state word as a picture, looked up in `pictures` and then in `AppImages`.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { type AppImageKey, AppImages } from '@/component/zvComponent/images';
import { Image } from '@/platform/Image';

/**
 * `satisfies` checks the values against `AppImageKey` but keeps the literal keys, so `StampWord`
 * follows this table and a new entry widens it.
 */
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

/** A record's state as a stamp. Screen readers read out its `word`. */
export const Stamp = ({ word, style }: StampProps) => (
  <Image source={AppImages[pictures[word]]} accessible accessibilityLabel={word} style={style} />
);
