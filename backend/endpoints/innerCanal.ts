import type { EndpointTable } from '../endpoint.ts';

export const innerCanalEndpoints: EndpointTable = {};
