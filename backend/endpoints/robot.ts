import { type EndpointTable, open } from '../endpoint.ts';

/** The maintainers' chat bot. */
export const robotEndpoints: EndpointTable = {
  'POST /send': open(({ records, body }) => {
    records.errorReports.push(body.markdown.text);
  }),
};
