import type { EndpointTable } from '../endpoint.ts';

export const projectAwardEndpoints: EndpointTable = {};
