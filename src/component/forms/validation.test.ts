/*
 * Checks the validation helpers as plain functions, without rendering a form. All tests but the
 * last share one small schema with required, hidden, paired and nullable fields, and start from
 * `filled`, which passes, changing only what they examine.
 */
import type { FormSchema } from './fields';
import { describeField, emptyAsNone, firstFault, isFilled, sentValues } from './validation';

const filled = {
  name: '沈一诺',
  from: '10' as string | null,
  to: '20' as string | null,
  wishes: 1,
  kind: 'new',
  phone: '13800000001',
  photos: ['a.jpg'],
  remark: ' 周末 来 ',
};
type Values = typeof filled;

const schema: FormSchema<Values> = [
  {
    fields: [
      { kind: 'text', key: 'name', title: '姓名', isRequired: true },
      {
        kind: 'range',
        key: 'from',
        toKey: 'to',
        title: '预算',
        isRequired: ({ from }) => (from ? '请输入最高预算' : '请输入预算'),
        canBeNone: true,
        // Returns the message for 20 and 10 as typed. The table still expects no fault there, so
        // `firstFault` has to put the ends in order before this runs.
        check: ({ from, to }) => Number(to) <= Number(from) && '最高预算须大于最低预算',
      },
      { kind: 'stars', key: 'wishes', title: '意愿', isRequired: '请选择客户意愿' },
    ],
  },
  {
    fields: [
      {
        kind: 'phone',
        key: 'phone',
        title: '电话',
        isRequired: true,
        isShown: ({ kind }) => kind === 'new',
        check: ({ phone }) => phone.length !== 11 && '请输入正确的手机号码',
      },
      { kind: 'photos', key: 'photos', title: '证件', isRequired: true },
      { kind: 'area', key: 'remark', title: '备注' },
    ],
  },
];

// Each row has a name, the changes to `filled`, the first error message, and whether the required
// fields are filled. The last two are separate: the phone number 138 is wrong but filled, so it
// gives a message and true.
test.each<[string, Partial<Values>, string | undefined, boolean]>([
  ['nothing missing', {}, undefined, true],
  ['the upper one of two faults', { name: '', wishes: 0 }, '请输入姓名', false],
  ['half a range', { to: '' }, '请输入最高预算', false],
  ['no range', { from: '' }, '请输入预算', false],
  ['no range on purpose', { from: null, to: null }, undefined, true],
  ['a range whose ends are about to change places', { from: '20', to: '10' }, undefined, true],
  ['no star', { wishes: 0 }, '请选择客户意愿', false],
  ['a wrong value', { phone: '138' }, '请输入正确的手机号码', true],
  ['a wrong value out of sight', { phone: '138', kind: 'old' }, undefined, true],
  ['no photo', { photos: [] }, '请上传证件', false],
])('%s', (_, changes, text, isComplete) => {
  const values = { ...filled, ...changes };
  expect([firstFault(schema, values)?.text, isFilled(schema, values)]).toEqual([text, isComplete]);
});

test('only shown fields are sent', () => {
  // `phone` is dropped because `kind` is old, and `kind` itself because no field has that key.
  // `remark` loses its outer spaces but keeps the inner one.
  const sent = sentValues(schema, { ...filled, kind: 'old', from: null, to: null });
  expect(sent).toEqual({
    name: '沈一诺',
    from: null,
    to: null,
    wishes: 1,
    photos: ['a.jpg'],
    remark: '周末 来',
  });
});

test('the two values of a range are sent in ascending order', () => {
  // The order is numeric: compared as strings, '100' would come before '99.5' and nothing would be
  // swapped.
  expect(sentValues(schema, { ...filled, from: '100', to: '99.5' })).toMatchObject({
    from: '99.5',
    to: '100',
  });
});

test('fields with `canBeNone` become "暂无" if a loaded record lacks them', () => {
  const none = { from: null, to: null };
  // A `from` of 0 without an upper end counts as no range, so both become null. `name` lacks
  // `canBeNone` and stays empty.
  expect(emptyAsNone(schema, { ...filled, name: '', from: '0', to: '' })).toEqual({
    ...filled,
    name: '',
    ...none,
  });
  // With an upper end, 0 is a real lower limit and stays.
  const upToTwenty = { ...filled, from: '0', to: '20' };
  expect(emptyAsNone(schema, upToTwenty)).toEqual(upToTwenty);
});

test('a code without an option is described as empty', () => {
  const options = [{ value: 0, text: '不具备' }];
  const choice: FormSchema<{ aptitude: number }> = [
    { fields: [{ kind: 'select', key: 'aptitude', title: '购房资格', options }] },
  ];
  const textOf = (aptitude: number) => describeField(choice, 'aptitude', { aptitude }).text;
  // 0 must find its option instead of passing for a missing value. No option has -1, so its text
  // is empty and not the code itself.
  expect([0, -1].map(textOf)).toEqual(['不具备', '']);
});
