/*
 * Adds the parameters of the city pages to the app's route types and maps each page to its loader.
 * In the search's union, `type` decides which kind of city the callback takes, so a mismatched
 * callback doesn't compile.
 */
import type { Pages } from '@/core/routes';
import type { AppCity, RegionCity } from '@/core/types';

declare module '@/core/routes' {
  interface RouteParams {
    CityList: { chooseCityClick?: (city: RegionCity) => void };
    /** `type`: 1 searches the app's cities, undefined those of the whole country */
    CitySearch:
      | { type: 1; chooseCityClick?: (city: AppCity) => void; isEnterFromRegist?: boolean }
      | { type?: undefined; chooseCityClick?: (city: RegionCity) => void; isEnterFromRegist?: undefined };
    CityLocalization: undefined | { currentCityCode?: string; chooseCityClick?: (city: AppCity) => void };
    CityRegister: undefined | { chooseCityClick?: (city: AppCity) => void };
  }
}

/**
 * `satisfies` checks the table against `Pages` while keeping its exact keys in the type.
 */
export const cityPages = {
  CityList: () => import('./CityList'),
  CitySearch: () => import('./CitySearch'),
  CityLocalization: () => import('./CityLocalization'),
  CityRegister: () => import('./CityRegister'),
} satisfies Pages;
