import { stateMentCodes } from '@/utils/statusFlow';

interface StatusEntry {
  name: string;
  /** The option's number in the filter. The backend's codes can differ: see `requestedCodes`. */
  status: number;
}

export const StateMentStatusData: Record<'houseStatusData' | 'shopStatusData', StatusEntry[]> = {
  houseStatusData: [
    { name: '审核驳回', status: stateMentCodes.rejected },
    { name: '待审核', status: stateMentCodes.pending },
    { name: '审核通过', status: stateMentCodes.passed },
    { name: '待开票', status: 5 },
    { name: '已开票', status: 6 },
    { name: '未入账', status: 7 },
    { name: '已入账', status: stateMentCodes.booked },
    { name: '无效', status: stateMentCodes.invalid },
  ],
  shopStatusData: [
    { name: '内审待确认', status: 9 },
    { name: '内审已确认', status: 10 },
    { name: '总监待确认', status: stateMentCodes.waitsForDirector },
    { name: '总监已确认', status: 11.1 },
    { name: '店东待确认', status: stateMentCodes.waitsForStoreOwner },
    { name: '店东已确认', status: stateMentCodes.confirmedByStoreOwner },
    { name: '店东待开票', status: 13 },
    { name: '店东已开票', status: 14 },
    { name: '财务待确认', status: 15 },
    { name: '财务已确认', status: 16 },
  ],
};

const codes = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** Some statuses are requested by another code: 6 (已开票) as 7 (未入账). */
const askedAs: Record<number, number> = { 5: 4, 6: 7, 10: 11, 11.1: 11, 12: 13, 14: 15 };

/** The codes to request for the statuses picked in the filter; all codes if none are picked. */
export function requestedCodes(picked: readonly number[], isShop: boolean) {
  const all = isShop ? codes(9, 19) : [-1, ...codes(1, 19)];
  const asked = picked.map((code) => askedAs[code] ?? code);
  // All later statuses count as booked, too.
  const later = picked.includes(stateMentCodes.booked) ? codes(stateMentCodes.booked, 19) : [];
  return [...new Set(picked.length > 0 ? [...asked, ...later] : all)].join(',');
}
