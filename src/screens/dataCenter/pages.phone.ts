/*
 * Passes `drawPages` the data center pages to draw for `manager`, with params for those listed
 * with a second element.
 */
import { drawPages } from '../../../phone/drawPages';
import { first } from '../../../phone/records';
import { dataCenterPages } from './pages';

/**
 * `as const` keeps `timeType` as the literal "range" instead of widening it to a string.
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

drawPages(dataCenterPages, {
  manager: ({ subscriptions }) => [
    ['DataCenter'],
    ['Parameter'],
    ['ParameterSearch'],
    ['ParameterDetail', { subscribeId: first(subscriptions).id, type: 1 }],
    ['ParameterOrientation'],
    ['ChannelStore'],
    ['ChannelStoreSearch'],
    ['channelStoreOrientation', { screenData }],
  ],
});
