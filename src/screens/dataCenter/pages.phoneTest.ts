/*
 * Runs the data center's pages through `testPages` as a manager, giving each page the params it is
 * opened with.
 */
import { first } from '../../../phoneTests/records';
import { testPages } from '../../../phoneTests/testPages';
import { dataCenterPages } from './pages';

/**
 * `as const` keeps `timeType` the literal 'range'; widened to string, it would not fit the union
 * in the route's params.
 */
const screenData = {
  currentSeletedIndex: 2,
  timeType: 'range',
  startTime: '2020-01-01',
  endTime: '2099-01-01',
  searchType: 1,
  searchText: '',
  cityId: '',
  areaId: '',
  tradeId: '',
} as const;

const search = { applied: { keyword: '', searchType: 0 }, onApply: () => undefined };

testPages(dataCenterPages, {
  manager: ({ subscriptions }) => [
    ['DataCenter'],
    ['Parameter'],
    ['ParameterSearch', search],
    ['ParameterDetail', { subscribeId: first(subscriptions).id, type: 1 }],
    ['ParameterOrientation'],
    ['ChannelStore'],
    ['ChannelStoreSearch', search],
    ['channelStoreOrientation', { screenData }],
  ],
});
