/*
 * Checks that choices survive the way from the pending to the applied fields and back, and that a
 * reset yields the empty choice. The panel combines a group that holds an option's index with one
 * that holds an array of keys but applies a single key.
 */
import { copyChoices, resetChoices } from './choices';
import type { FilterPanel } from './definition';

interface Estates {
  priceIndex: number | null;
  priceStart?: number;
  priceEnd?: number | '';
  companyKeys: string[];
  companyId: string;
}

const panel: FilterPanel<Estates> = {
  name: 'screen',
  caption: '筛选',
  groups: [
    {
      options: [
        { name: '100万以下', start: 0, end: 100 },
        { name: '1000万以上', start: 1000, end: '' },
      ],
      text: 'name',
      pending: 'priceIndex',
      applied: 'priceStart',
      none: -1,
      appliedField: 'start',
      moreAppliedFields: { priceEnd: 'end' },
    },
    {
      options: [{ key: 'A1', value: '渠道' }],
      text: 'value',
      valueField: 'key',
      pendingIsArray: true,
      pending: 'companyKeys',
      applied: 'companyId',
      appliedField: 'key',
      appliedNone: '',
    },
  ],
};

const none = { priceIndex: -1, companyKeys: [] };

// Index 0 and start 0 are real choices here, so code that tested for truthiness would fail the
// first row. In the last row, no option starts at undefined, which leads back to -1.
test.each([
  [
    { priceIndex: 0, companyKeys: ['A1'] },
    { priceStart: 0, priceEnd: 100, companyId: 'A1' },
  ],
  [
    { priceIndex: 1, companyKeys: [] },
    { priceStart: 1000, priceEnd: '', companyId: '' },
  ],
  [none, { priceStart: undefined, priceEnd: undefined, companyId: '' }],
] as [Partial<Estates>, Partial<Estates>][])(
  '%o is applied as the matching fields of the entry',
  (pending, applied) => {
    expect(copyChoices(panel, pending as Estates, 'pending', 'applied')).toEqual(applied);
    expect(copyChoices(panel, applied as Estates, 'applied', 'pending')).toEqual(pending);
    expect(resetChoices(panel)).toEqual(none);
  },
);
