import { CommonApi, type ListedCity } from '@/core/CommonApi';
import type { AppCity } from '@/core/types';
import { useRecord } from '@/core/useRecord';
import type { LetterSection } from './LetterList';

const alphabet = [...'ABCDEFGHIJKLMNOPQRSTUVWXYZ'];

/** A city whose name in Latin letters is missing stands under no letter. */
export const sectionsOf = (cities: ListedCity[]): LetterSection<AppCity>[] =>
  alphabet
    .map((letter) => ({
      letter,
      cities: cities
        .filter(({ pinyin }) => pinyin?.[0]?.toUpperCase() === letter)
        .map(({ cityCode, name, areaCode, id }) => ({ cityCode, name, areaCode, id })),
    }))
    .filter((section) => section.cities.length > 0);

/** The cities in which the app works, by their initials. */
export const useAppCities = () =>
  useRecord({
    id: 'app',
    once: true,
    request: async () => sectionsOf((await CommonApi.getAppCityList('')) ?? []),
  });
