import type { NewHouseSubscribeVO } from '@/state/estateOperation/types';
import { numberWithComma } from '@/utils/format';
import { dealSubscribeStatus } from '@/utils/orderStatus';
import { EntryGrid } from './EntryGrid';

interface SubscribeEntryProps extends NewHouseSubscribeVO {
  /** Stands before the amount. */
  sign?: string;
  onOpen: () => void;
}

/** A subscription where the viewing it grew from is shown. Its status opens it. */
export const SubscribeEntry = ({ sign = '¥', onOpen, ...entry }: SubscribeEntryProps) => (
  <EntryGrid
    rows={[
      [
        { label: '认购编号', lines: [entry.subscribeNum] },
        { label: '认购金额', lines: [`${sign}${numberWithComma(entry.money ?? 0)}`] },
      ],
      [
        { label: '认购日期', lines: [entry.subscribeTime] },
        { label: '认购状态', lines: [dealSubscribeStatus(entry.subscribeStatus)], onPress: onOpen },
      ],
    ]}
  />
);
