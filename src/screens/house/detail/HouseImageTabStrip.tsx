import { type ReactElement, useState } from 'react';
import { CategoryRow } from './CategoryRow';

interface HouseImageTabStripProps<Item> {
  data: { title: string; items: readonly Item[] }[];
  /** `index`: the item's index in its category. */
  renderItem: (item: Item, index: number, category: number) => ReactElement;
}

/** Category tabs with the items of the selected one. */
export function HouseImageTabStrip<Item>({ data, renderItem }: HouseImageTabStripProps<Item>) {
  const [selectTitleIndex, setSelectTitleIndex] = useState(0);
  return (
    <CategoryRow
      tabs={data.map(({ title, items }) => ({ title, count: items.length }))}
      selected={selectTitleIndex}
      onSelect={setSelectTitleIndex}
      items={data[selectTitleIndex]?.items ?? []}
      renderItem={(item, index) => renderItem(item, index, selectTitleIndex)}
    />
  );
}
