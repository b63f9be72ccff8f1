import { CommonApi, type ListedCity } from '@/core/CommonApi';
import type { AppCity } from '@/core/types';
import { useRecord } from '@/core/useRecord';
import type { LetterSection } from './LetterList';

const alphabet = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** Groups cities by the initial of their `pinyin`. Omits cities without `pinyin`. */
export const sectionsOf = (cities: ListedCity[]): LetterSection<AppCity>[] =>
  alphabet
    .map((letter) => ({
      letter,
      cities: cities
        .filter(({ pinyin }) => pinyin?.[0]?.toUpperCase() === letter)
        .map(({ cityCode, name, areaCode, id }) => ({ cityCode, name, areaCode, id })),
    }))
    .filter((section) => section.cities.length > 0);

/** The cities in which the app is available, by initial. */
export const useAppCities = () =>
  useRecord({
    id: 'app',
    once: true,
    request: async () => {
      const cities = await CommonApi.getAppCityList('');
      return cities && sectionsOf(cities);
    },
  });
