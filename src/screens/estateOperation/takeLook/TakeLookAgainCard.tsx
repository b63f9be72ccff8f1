import { EntryGrid } from '@/component/orders/EntryGrid';
import { NavigationService } from '@/core/NavigationService';
import type { TakeLookAgainRecord } from '@/data/estateOperation/types';
import { auditStates } from '@/utils/orderStatus';

interface TakeLookAgainCardProps {
  itemData: TakeLookAgainRecord;
  showTriangle?: boolean;
}

/** Puts the day and the time on separate lines. */
const linesOf = (time?: string | null) => {
  const [day, hour] = time?.split(' ') ?? [];
  return [day, hour];
};

/** A revisit, shown with the first viewing. A tap on the status opens the revisit. */
export const TakeLookAgainCard = ({ itemData, showTriangle }: TakeLookAgainCardProps) => (
  <EntryGrid
    showTriangle={showTriangle}
    rows={[
      [
        { label: '复访创建时间', lines: linesOf(itemData.createTime) },
        { label: '复访时间', lines: linesOf(itemData.takeLookTime) },
        {
          label: '复访状态',
          lines: [auditStates[itemData.status ?? -1]?.text],
          onPress: () =>
            NavigationService.pushPage(
              { id: itemData.takeLookId ?? '', takeLookAgainInfo: { ...itemData } },
              'EstateTakeLookAgainPage',
            ),
        },
      ],
    ]}
  />
);
