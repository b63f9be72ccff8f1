/*
 * Connects `CityPage` to the cities in which the app is available. A pick goes straight to
 * `switchCity`, and `type: 1` keeps the search to the app's cities as well.
 */
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { switchCity } from '@/data/city/switchCity';
import { CityPage } from './CityPage';
import { useAppCities } from './useAppCities';

/** Chooses the city for the whole app. */
export default function CityLocalization() {
  const chooseCityClick = useParams('CityLocalization')?.chooseCityClick;
  return (
    <CityPage
      cities={useAppCities()}
      nameOf={({ name }) => name}
      onPick={switchCity}
      onSearch={() => NavigationService.goPage({ type: 1, chooseCityClick }, 'CitySearch')}
    />
  );
}
