import type { EndpointTable } from '../endpoint.ts';

export const innerCanalStoreEndpoints: EndpointTable = {};
