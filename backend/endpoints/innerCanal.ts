/*
 * Answers the figures of the inner and outer channels through one table builder, so both get the
 * same five routes under their own path. The statistics functions run only after ofChannel has
 * checked the caller's grants, and they receive the channel as their second argument.
 */
import { type Channel, channelStatistics } from '../channelStatistics.ts';
import { type Answer, ApiError, type Call, type EndpointTable } from '../endpoint.ts';
import { reportAging } from '../reportAging.ts';

/** Any one of a channel's grants allows reading its figures and orders. */
const readGrants = {
  inner: ['innerCanalManagerBtn'],
  outer: ['dataCenterOuterCanalBtn', 'dataCenterOuterCanalPeopleBtn'],
} as const;

export const ofChannel =
  (channel: Channel, answer: (call: Call, channel: Channel) => unknown): Answer =>
  (call) => {
    if (!readGrants[channel].some((key) => call.account.grants.has(key)))
      throw new ApiError('暂无权限，请联系管理员');
    return answer(call, channel);
  };

/**
 * The channel is part of every key, such as `POST /innerCanal/data` for 'inner', so spreading both
 * tables into one object overwrites nothing.
 */
const statisticsOf = (channel: Channel): EndpointTable => ({
  [`POST /${channel}Canal/data`]: ofChannel(channel, channelStatistics.totals),
  [`POST /${channel}Canal/data/list`]: ofChannel(channel, channelStatistics.stores),
  [`POST /${channel}Canal/data/user`]: ofChannel(channel, channelStatistics.agents),
  [`POST /${channel}Canal/user/count`]: ofChannel(channel, channelStatistics.operatorTotals),
  [`POST /${channel}Canal/user/list`]: ofChannel(channel, channelStatistics.operators),
});

/** Channel figures by store, agent and operator. */
export const innerCanalEndpoints: EndpointTable = {
  ...statisticsOf('inner'),
  ...statisticsOf('outer'),
  'POST /innerCanal/report/list': reportAging.list,
};
