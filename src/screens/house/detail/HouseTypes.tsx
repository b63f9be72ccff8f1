/*
 * Renders the house type section of an estate's page and picks the strip that fits the shape of
 * the data. Its "more" button opens the full list for the same estate.
 */
import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';
import { HouseImageTabStrip } from './HouseImageTabStrip';
import { HouseTypeCard } from './HouseTypeCard';
import { HouseTypeStrip } from './HouseTypeStrip';
import { Section } from './Section';

/**
 * An array holds categories with their own lists, so a tab swaps the items. Otherwise it's a
 * catalogue with one combined list, where a tab only scrolls.
 */
export const HouseTypes = ({ house: { houseId, houseTypeIntroduce } }: { house: HouseState }) => (
  <Section
    title="户型介绍"
    onMore={() =>
      NavigationService.goPage({ title: '户型介绍', data: houseId, intoType: 'more' }, 'HouseTypeList')
    }
  >
    {Array.isArray(houseTypeIntroduce) ? (
      <HouseImageTabStrip
        data={houseTypeIntroduce.map(({ title, houseList }) => ({ title, items: houseList ?? [] }))}
        renderItem={(type, index) => <HouseTypeCard type={type} index={index} houseId={houseId} />}
      />
    ) : (
      <HouseTypeStrip data={houseTypeIntroduce} houseId={houseId} />
    )}
  </Section>
);
