import type { EndpointTable } from '../endpoint.ts';

export const channelStoreEndpoints: EndpointTable = {};
