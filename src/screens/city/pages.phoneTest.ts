import { drawPages } from '../../../phoneTests/testPages';
import { cityPages } from './pages';

drawPages(cityPages, {
  agent: () => [
    ['CityLocalization'],
    ['CityRegister'],
    ['CitySearch', {}],
    ['CitySearch', { type: 1 }],
    ['CityList', {}],
  ],
});
