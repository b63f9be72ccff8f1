import { type EndpointTable, open } from '../endpoint.ts';

/** The chat bot that reports the app's errors to its maintainers. */
export const robotEndpoints: EndpointTable = {
  'POST /send': open(({ records, body }) => {
    records.errorReports.push(body.markdown.text);
  }),
};
