/*
 * Checks which differences between two records change their fingerprint. Both records of a case go
 * through `facts`, and the resulting texts must be equal or different as the case says.
 */
import { fingerprint } from './comparedFields';

interface Statement {
  total?: number | string | null;
  updateTime?: string;
  lines?: { id: string; amount?: number | string | null; rowNum?: number }[] | null;
  photos?: string[] | null;
}

/**
 * `updateTime` and `rowNum` are left out of the text, so their changes go unnoticed.
 */
const facts = (record: Statement) =>
  fingerprint(record, {
    total: true,
    updateTime: false,
    lines: { id: true, amount: true, rowNum: false },
    photos: true,
  });

// The text "-200.50" becomes "-200.5", like the number, while "2000" keeps its zeros because they
// aren't decimals. List entries are sorted as whole texts, so their order is irrelevant, but an
// amount stays tied to its `id`: swapping 1 and 2 between `a` and `b` is a difference.
test.each<[string, Statement, Statement, boolean]>([
  ['an amount as a text', { total: 200 }, { total: '200.00' }, true],
  ['a debt as a text', { total: -200.5 }, { total: '-200.50' }, true],
  ['another amount', { total: 200 }, { total: '2000' }, false],
  ['nothing, written in four ways', { total: null, lines: [] }, { total: '', photos: null }, true],
  [
    'what nobody has asked for',
    { updateTime: '10:00', lines: [{ id: 'a', amount: 1, rowNum: 1 }] },
    { updateTime: '10:01', lines: [{ id: 'a', amount: '1', rowNum: 2 }] },
    true,
  ],
  ['a fact further down', { lines: [{ id: 'a', amount: 1 }] }, { lines: [{ id: 'a', amount: 2 }] }, false],
  ['fields in another order', { total: 1, photos: ['1'] }, { photos: ['1'], total: 1 }, true],
  [
    'entries in another order',
    { lines: [{ id: 'a', amount: 1, rowNum: 1 }, { id: 'b' }] },
    {
      lines: [
        { id: 'b', rowNum: 1 },
        { id: 'a', amount: '1.0', rowNum: 2 },
      ],
    },
    true,
  ],
  [
    'amounts that have changed places',
    {
      lines: [
        { id: 'a', amount: 1 },
        { id: 'b', amount: 2 },
      ],
    },
    {
      lines: [
        { id: 'a', amount: 2 },
        { id: 'b', amount: 1 },
      ],
    },
    false,
  ],
  ['other photos', { photos: ['1'] }, { photos: ['1', '2'] }, false],
])('two records are equal or not: %s', (_, one, other, isSame) => {
  expect(facts(one) === facts(other)).toBe(isSame);
});
