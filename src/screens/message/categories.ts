import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import type { MessageCategory } from '@/data/message/MessageApi';

interface Look {
  /** The backend's name for this kind of message. */
  type: string;
  title: string;
  icon: ImageSource;
}

const looks: Look[] = [
  { type: '系统消息', title: '系统消息', icon: AppImages.messageIconSystem },
  { type: '房源', title: '房源消息', icon: AppImages.messageIconHouse },
  { type: '客源', title: '客源消息', icon: AppImages.messageIconCostom },
  { type: '楼盘字典', title: '楼盘字典', icon: AppImages.messageIconFloor },
  { type: '签约', title: '签约消息', icon: AppImages.messageIconContract },
];

/**
 * Returns the message kinds in fixed order, with the app's titles. Unknown ones come first, with the
 * backend's name.
 */
export function categoryRows(categories: MessageCategory[]) {
  const placeOf = ({ type }: MessageCategory) => looks.findIndex((look) => look.type === type);
  return [...categories]
    .sort((a, b) => placeOf(a) - placeOf(b))
    .map((category) => ({ title: category.type, ...category, ...looks[placeOf(category)] }));
}
