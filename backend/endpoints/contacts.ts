import type { EndpointTable } from '../endpoint.ts';

export const contactEndpoints: EndpointTable = {};
