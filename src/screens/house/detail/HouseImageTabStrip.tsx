import { type ReactElement, useState } from 'react';
import { CategoryRow } from './CategoryRow';

interface HouseImageTabStripProps<Item> {
  data: { title: string; items: readonly Item[] }[];
  /** `index` counts the items of the category alone. */
  renderItem: (item: Item, index: number, category: number) => ReactElement;
}

/** Categories of which one at a time shows its items. */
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
