/*
 * Answers update checks, skin requests and event uploads without a login, and city lookups with
 * one.
 */
import { versionTag } from '../../src/utils/versionTag.ts';
import { type EndpointTable, open } from '../endpoint.ts';

/**
 * An update is forced only if the latest tag is strictly greater than the caller's, so equal
 * versions give `update: false`.
 */
export const appEndpoints: EndpointTable = {
  'POST /login/forcedUpdate': open(({ records, body }) =>
    versionTag(records.latestVersion.currentVersion) > body.versionTag
      ? { update: true, ...records.latestVersion }
      : { update: false },
  ),
  'POST /app/skinResource': open(({ records }) => ({ bvalue: JSON.stringify(records.skin) })),
  'POST /app/event/push': open(({ records, body }) => {
    // The braces keep the array length that `push` returns out of the answer.
    records.trackingUploads.push(body);
  }),
  'GET /app/city/getAppCity': ({ records, query }) =>
    records.cities.filter(({ cityCode }) => cityCode === query.code),
  'GET /app/city/getAppCityList': ({ records, query }) =>
    records.cities.filter(({ name }) => name.includes(query.keyword ?? '')),
};
