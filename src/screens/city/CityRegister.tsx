/*
 * Offers the app's cities and returns the pick through the route's callback. The search gets the
 * same handler, and `isEnterFromRegist` makes it return the city instead of switching the app to
 * it.
 */
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import type { AppCity } from '@/core/types';
import { CityPage } from './CityPage';
import { useAppCities } from './useAppCities';

/** Chooses one of the app's cities, for the page that opened this one. */
export default function CityRegister() {
  const params = useParams('CityRegister');
  // The search calls this too and then goes back once more itself, so the two steps back leave
  // both the search and this page.
  const chooseCityClick = (city: AppCity) => {
    params?.chooseCityClick?.(city);
    NavigationService.goBack();
  };
  return (
    <CityPage
      cities={useAppCities()}
      nameOf={({ name }) => name}
      onPick={chooseCityClick}
      onSearch={() =>
        NavigationService.goPage({ type: 1, chooseCityClick, isEnterFromRegist: true }, 'CitySearch')
      }
    />
  );
}
