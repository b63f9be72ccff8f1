import type { NewHouseSubscribeVO } from '@/state/estateOperation/types';
import { numberWithComma } from '@/utils/format';
import { dealSubscribeStatus } from '@/utils/orderStatus';
import { EntryGrid } from './EntryGrid';

interface SubscribeEntryProps extends NewHouseSubscribeVO {
  /** Stands before the amount. */
  sign?: string;
  /** Where the backend itself words the status. */
  statusText?: string | null;
  showTriangle?: boolean;
  onOpen: () => void;
}

/** A subscription where the viewing it grew from is shown. Its status opens it. */
export const SubscribeEntry = ({
  sign = '¥',
  statusText,
  showTriangle,
  onOpen,
  ...entry
}: SubscribeEntryProps) => (
  <EntryGrid
    showTriangle={showTriangle}
    rows={[
      [
        { label: '认购编号', lines: [entry.subscribeNum] },
        { label: '认购金额', lines: [`${sign}${numberWithComma(entry.money ?? 0)}`] },
      ],
      [
        { label: '认购日期', lines: [entry.subscribeTime] },
        {
          label: '认购状态',
          lines: [statusText ?? dealSubscribeStatus(entry.subscribeStatus)],
          onPress: onOpen,
        },
      ],
    ]}
  />
);
