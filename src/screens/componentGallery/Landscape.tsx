/*
 * Fills a wide sticky table with generated rows on a landscape page. usePagedList calls request
 * for pages of 500 and hands its list props to StickyTable. The time buttons do not filter
 * anything: a change raises a counter in the query, which makes it a different query for the list.
 */
import { useState } from 'react';
import { Text } from 'react-native';
import { LandscapePage } from '@/component/landscape/LandscapePage';
import { StickyTable } from '@/component/landscape/StickyTable';
import { useTimeRange } from '@/component/useTimeRange';
import { TimeRangeButtons } from '@/component/zvComponent/pickers/TimeRangeButtons';
import { usePagedList } from '@/core/lists/usePagedList';
import { TEXT_FONTSIZE } from '@/utils/ThemeTokens';

const ROWS = 2000;
const titles = [
  '楼盘名称',
  '报备编号',
  '门店名称',
  '经纪人',
  '房间号',
  '认购编号',
  '状态',
  '应收佣金',
  '实收佣金',
];

/**
 * Pages count from 1, so page 2 with size 500 holds the numbers 501 to 1000, and 2000 rows make 4
 * pages. ROWS should stay a multiple of the size, or totalPages becomes a fraction. Pages beyond
 * the last are not cut off here.
 */
const request = async ({ page, size }: { page: number; size: number }) => ({
  data: Array.from({ length: size }, (_, index) => (page - 1) * size + index + 1),
  page,
  totalPages: ROWS / size,
  totalRecords: ROWS,
});

/** A wide table on a landscape page. */
export default function Landscape() {
  const [query, setQuery] = useState(0);
  // A row is just its number, so Number returns it as a key that is unique across pages.
  const { list } = usePagedList({ reloadOn: [], query: { query }, request, size: 500, keyOf: Number });
  const { buttons } = useTimeRange({ secondTap: 'ignore', onChange: () => setQuery(query + 1) });
  return (
    <LandscapePage
      bar={
        <>
          <TimeRangeButtons
            {...buttons}
            titleArr={buttons.titleArr.slice(0, 3)}
            isShowBorder={false}
            addStyle={{ borderWidth: 0 }}
          />
          <Text style={{ fontSize: TEXT_FONTSIZE.TEXT_14_SIZE }}>共{ROWS}条</Text>
        </>
      }
    >
      <StickyTable
        {...list}
        columns={titles.map((title, index) => ({
          key: title,
          title,
          // The first column gets longer text, and the others combine two characters of the title
          // with the row: 报备编号 in row 7 shows 报备7.
          text: (row: number) => (index ? `${title.slice(0, 2)}${row}` : `独墅湖科教创新区${row}号院`),
        }))}
        spread={3}
        isFirstSticky
      />
    </LandscapePage>
  );
}
