import type { EndpointTable } from '../endpoint.ts';

export const ledgerEndpoints: EndpointTable = {};
