import type { EndpointTable } from '../endpoint.ts';

export const agencyEndpoints: EndpointTable = {};
