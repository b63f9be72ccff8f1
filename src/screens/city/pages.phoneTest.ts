/*
 * Hands the city pages to the shared page tests, with the search in both its modes.
 */
import { testPages } from '../../../phoneTests/testPages';
import { cityPages } from './pages';

testPages(cityPages, {
  agent: () => [
    ['CityLocalization'],
    ['CityRegister'],
    ['CitySearch', {}],
    ['CitySearch', { type: 1 }],
    ['CityList', {}],
  ],
});
