import { type EndpointTable, open, pageOf } from '../endpoint.ts';

const kinds = ['住宅', '公寓', '别墅'];

const rows = Array.from({ length: 75 }, (_, index) => ({
  id: index + 1,
  kind: kinds[index % kinds.length],
  title: `${kinds[index % kinds.length]}${Math.floor(index / kinds.length) + 1}号`,
}));

/** The rows with which the gallery shows its lists. */
export const galleryEndpoints: EndpointTable = {
  'POST /gallery/rows': open(({ body }) =>
    pageOf(
      rows.filter(({ kind }) => !body.kind || kind === body.kind),
      body,
    ),
  ),
};
