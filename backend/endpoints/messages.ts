import type { EndpointTable } from '../endpoint.ts';

export const messageEndpoints: EndpointTable = {};
