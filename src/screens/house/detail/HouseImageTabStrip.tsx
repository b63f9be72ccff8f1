import { type ReactElement, useState } from 'react';
import { CategoryRow } from './CategoryRow';

interface HouseImageTabStripProps<Item> {
  data: { title: string; items: readonly Item[] }[];
  /** `place` counts the items of the category alone. */
  renderItem: (item: Item, place: number, category: number) => ReactElement;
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
      renderItem={(item, place) => renderItem(item, place, selectTitleIndex)}
    />
  );
}
