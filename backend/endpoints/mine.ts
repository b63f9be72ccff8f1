import type { EndpointTable } from '../endpoint.ts';

export const mineEndpoints: EndpointTable = {};
