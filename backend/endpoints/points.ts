import type { EndpointTable } from '../endpoint.ts';

export const pointsEndpoints: EndpointTable = {};
