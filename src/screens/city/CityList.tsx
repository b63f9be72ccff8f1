import { useEffect, useState } from 'react';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import type { RegionCity } from '@/core/routes';
import { actions } from '@/store/Actions';
import { CityPage } from './CityPage';
import type { LetterSection } from './LetterList';

/** What can be chosen while the cities load, or when they can't be had. */
const placeholder: LetterSection<RegionCity>[] = [
  { letter: 'S', cities: [{ code: '320500', label: '苏州市', value: '苏州' }] },
];

/** Chooses any city of the country for the page that has opened it. */
export default function CityList() {
  const chooseCityClick = useParams('CityList')?.chooseCityClick;
  const [sections, setSections] = useState(placeholder);
  useEffect(() => {
    actions.getRegionGroupCityList((groups) =>
      setSections(groups.map(({ label, children }) => ({ letter: label, cities: children }))),
    );
  }, []);
  return (
    <CityPage
      sections={sections}
      nameOf={({ label }) => label}
      onPick={(city) => {
        chooseCityClick?.(city);
        NavigationService.goBack();
      }}
      onSearch={() => NavigationService.goPage({ chooseCityClick }, 'CitySearch')}
    />
  );
}
