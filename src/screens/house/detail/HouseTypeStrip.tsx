import { useState } from 'react';
import type { HouseTypeCatalogue } from '@/data/house/types';
import { CategoryRow } from './CategoryRow';
import { HouseTypeCard } from './HouseTypeCard';

interface HouseTypeStripProps {
  data: HouseTypeCatalogue;
  houseId: string;
}

/** All house types in one row. A tab scrolls to the first house type of its category. */
export function HouseTypeStrip({ data: { titleList, houseList }, houseId }: HouseTypeStripProps) {
  const [selectTitleIndex, setSelectTitleIndex] = useState(0);
  return (
    <CategoryRow
      tabs={(titleList ?? []).map(({ title }) => ({ title }))}
      selected={selectTitleIndex}
      onSelect={setSelectTitleIndex}
      firstItem={(index) => titleList?.[index]?.beforeNumber ?? 0}
      items={houseList ?? []}
      renderItem={(type, index) => <HouseTypeCard type={type} index={index} houseId={houseId} />}
    />
  );
}
