/*
 * Renders three input controls and checks what they report to their parent. `press` taps an option
 * by its visible text, and a Jest mock records the reports, which are compared as a whole or by
 * the last call. Each tap is awaited, since the next one depends on the selection that it leaves
 * behind.
 */
import { render, screen, userEvent } from '@testing-library/react-native';
import { SearchInput } from '../search/SearchInput';
import { CascadeSelector } from './CascadeSelector';
import { CheckBox } from './CheckBox';

/**
 * The values 'V0' to 'V2' differ from the positions 0 to 2, so a report shows which of the two was
 * sent.
 */
const items = ['甲', '乙', '丙'].map((label, index) => ({ label, value: `V${index}` }));

const press = async (name: string) => userEvent.press(screen.getByText(name));

describe('CheckBox reports', () => {
  // Passing `keyValue`, even as undefined, changes the reports: tapping 甲 gives 0 in that row, but
  // 'V0' where the prop is left out.
  test.each([
    ['one value, and none after a second tap', {}, ['甲', '甲', '乙'], ['V0', null, 'V1']],
    ['the same value again', { isCancel: false }, ['甲', '甲'], ['V0', 'V0']],
    ['positions', { keyValue: undefined }, ['甲', '丙'], [0, 2]],
    [
      'a list in the order of the taps',
      { multiple: true },
      ['乙', '甲', '乙'],
      [['V1'], ['V1', 'V0'], ['V0']],
    ],
  ])('%s', async (_, props, taps, reported) => {
    const handleChange = jest.fn();
    await render(<CheckBox listData={items} {...props} handleChange={handleChange} />);
    for (const name of taps) await press(name);
    // Comparing the whole list also checks that each tap reported exactly once.
    expect(handleChange.mock.calls.map(([selection]) => selection)).toEqual(reported);
  });
});

test('CheckBox shows the choice that its parent passes, even none', async () => {
  const chosen = () => screen.queryByRole('radio', { checked: true });
  await render(<CheckBox listData={items} keyValue={1} />);
  expect(chosen()).toHaveTextContent('乙');
  await screen.rerender(<CheckBox listData={items} keyValue={2} />);
  expect(chosen()).toHaveTextContent('丙');
  await screen.rerender(<CheckBox listData={items} keyValue={null} />);
  expect(chosen()).toBeNull();
});

test('CascadeSelector reports both levels on every press', async () => {
  const child = { value: 11, label: '木渎' };
  const data = [{ value: '1', label: '吴中区', children: [child] }];
  const onConfirm = jest.fn();
  await render(<CascadeSelector data={data} onConfirm={onConfirm} />);
  await press('吴中区');
  // A press on the first level already reports a second one, with 0 standing for 不限.
  expect(onConfirm).toHaveBeenLastCalledWith(['1', 0], [data[0], { value: 0, label: '不限' }]);
  await press('木渎');
  expect(onConfirm).toHaveBeenLastCalledWith(['1', 11], [{ value: '1', label: '吴中区' }, child]);
  await userEvent.press(screen.getAllByText('不限').at(-1) as never);
  expect(onConfirm).toHaveBeenLastCalledWith(['1', 0], [{ value: '1', label: '吴中区' }, {}]);
});

test('SearchInput leaves out refused characters, and clears', async () => {
  // Typing 'a,b' gives 'a', then 'a,', which is refused, so the next key makes 'ab'.
  const onChangeText = jest.fn((text: string) => !text.includes(','));
  await render(<SearchInput placeholder="搜索" clearable onChangeText={onChangeText} />);
  const field = screen.getByPlaceholderText('搜索');
  await userEvent.type(field, 'a,b');
  expect(field).toHaveDisplayValue('ab');
  await userEvent.press(screen.getByLabelText('清空'));
  expect(field).toHaveDisplayValue('');
  expect(onChangeText).toHaveBeenLastCalledWith('');
  expect(screen.queryByLabelText('清空')).toBeNull();
});
