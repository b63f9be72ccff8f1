import type { EndpointTable } from '../endpoint.ts';

export const companyEndpoints: EndpointTable = {};
