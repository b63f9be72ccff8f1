/*
 * Builds two fixed sets of sample rows once, when the module loads, and serves them filtered and
 * paged.
 */
import { type EndpointTable, open, paginate } from '../endpoint.ts';

const kinds = ['住宅', '公寓', '别墅'];

/**
 * The kinds take turns and the number rises after each round: index 0 is 住宅1号, index 3 is 住宅2号,
 * and the last row is 别墅25号.
 */
const rows = Array.from({ length: 75 }, (_, index) => ({
  id: index + 1,
  kind: kinds[index % kinds.length],
  title: `${kinds[index % kinds.length]}${Math.floor(index / kinds.length) + 1}号`,
}));

/**
 * `% 5 % 4` gives statuses 0, 1, 2, 3, 0, so 0 comes up twice in five rows. Days are padded to two
 * digits because the endpoint compares dates as text, both ends included.
 */
const orders = Array.from({ length: 48 }, (_, index) => ({
  id: index + 1,
  kind: ['report', 'takeLook', 'takeLookAgain', 'subscribe'][index % 4],
  reportNum: `BB202401${String((index % 28) + 1).padStart(2, '0')}${String(index + 1).padStart(4, '0')}`,
  estateName: `${['星湖公馆', '天空之城', '姑苏雅苑'][index % 3]}${index + 1}期`,
  customName: ['陈先生', '王女士', '李先生'][index % 3],
  status: (index % 5) % 4,
  createTime: `2024-01-${String((index % 28) + 1).padStart(2, '0')}`,
}));

/** Sample rows for the lists in the component gallery. */
export const galleryEndpoints: EndpointTable = {
  'POST /gallery/rows': open(({ body }) =>
    paginate(
      rows.filter(({ kind }) => !body.kind || kind === body.kind),
      body,
    ),
  ),
  'POST /gallery/orders': open(({ body }) =>
    paginate(
      orders.filter(
        ({ kind, status, createTime, estateName, customName }) =>
          kind === body.kind &&
          (estateName + customName).includes(body.searchText) &&
          (body.status.length === 0 || body.status.includes(status)) &&
          (!body.createTimeStart || createTime >= body.createTimeStart) &&
          (!body.createTimeEnd || createTime <= body.createTimeEnd),
      ),
      body,
    ),
  ),
};
