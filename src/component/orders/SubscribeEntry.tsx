import type { NewHouseSubscribeVO } from '@/data/estateOperation/types';
import { yuan } from '@/utils/format';
import { dealSubscribeStatus } from '@/utils/orderStatus';
import { EntryGrid } from './EntryGrid';

interface SubscribeEntryProps extends NewHouseSubscribeVO {
  /** Replaces the text for `subscribeStatus`. */
  statusText?: string | null;
  showTriangle?: boolean;
  onOpen: () => void;
}

/** A subscription, shown with its viewing. A tap on the status opens the subscription. */
export const SubscribeEntry = ({ statusText, showTriangle, onOpen, ...entry }: SubscribeEntryProps) => (
  <EntryGrid
    showTriangle={showTriangle}
    rows={[
      [
        { label: '认购编号', lines: [entry.subscribeNum] },
        { label: '认购金额', lines: [yuan(entry.money)] },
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
