/*
 * Turns the region groups from the store action into letter sections and shows them in `CityPage`.
 * A picked city goes to the route's callback, and the search page receives the same callback.
 */
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import type { RegionCity } from '@/core/types';
import { useRecord } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { CityPage } from './CityPage';
import type { LetterSection } from './LetterList';

/**
 * The action delivers its groups through a callback, so they are caught in a variable and returned
 * after the wait. If the callback isn't called, the result stays undefined. A group without
 * `children` becomes an empty one and is filtered out, so no letter leads to nothing.
 */
async function loadCities() {
  let sections: LetterSection<RegionCity>[] | undefined;
  await actions.getRegionGroupCityList((groups) => {
    sections = groups
      .map(({ label, children }) => ({ letter: label, cities: children ?? [] }))
      .filter(({ cities }) => cities.length > 0);
  });
  return sections;
}

/** Chooses any city of the country, for the page that opened this one. */
export default function CityList() {
  const chooseCityClick = useParams('CityList')?.chooseCityClick;
  return (
    <CityPage
      cities={useRecord({ id: 'country', once: true, request: loadCities })}
      nameOf={({ label }) => label}
      onPick={(city) => {
        chooseCityClick?.(city);
        NavigationService.goBack();
      }}
      onSearch={() => NavigationService.goPage({ chooseCityClick }, 'CitySearch')}
    />
  );
}
