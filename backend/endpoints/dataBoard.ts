import type { EndpointTable } from '../endpoint.ts';

export const dataBoardEndpoints: EndpointTable = {};
