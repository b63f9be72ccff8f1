import type { EndpointTable } from '../endpoint.ts';

export const cashOutEndpoints: EndpointTable = {};
