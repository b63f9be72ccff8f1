/*
 * Drives a real parent component with simulated presses and checks what ends up in its state.
 * `Accounts` owns the list and copies it to `held` on each render, so the test can compare data as
 * well as text on screen. The steps build on each other: fill the list up, move the default, then
 * delete.
 */
import { render, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import type { FormSchema } from './fields';
import { RepeatedForm } from './RepeatedForm';

interface Account {
  name: string;
  isDefault: string;
}

const schema: FormSchema<Account> = [
  {
    fields: [
      { kind: 'text', key: 'name', title: '开户名' },
      { kind: 'radio', key: 'isDefault', title: '默认账户', options: ['是', '否'] },
    ],
  },
];

let held: Account[];

function Accounts() {
  const [accounts, setAccounts] = useState([{ name: '甲', isDefault: '否' }]);
  held = accounts;
  return (
    <RepeatedForm
      items={accounts}
      onChange={setAccounts}
      schema={schema}
      blank={{ name: '', isDefault: '否' }}
      word="账户"
      most={3}
      exclusiveDefaults={{ isDefault: '否' }}
    />
  );
}

test('only one item is the default, and deleting one leaves the others unchanged', async () => {
  const screen = await render(<Accounts />);
  const user = userEvent.setup();
  for (const name of ['乙', '丙']) {
    await user.press(screen.getByText('增加其他账户'));
    await user.type(screen.getAllByLabelText('开户名').at(-1) as never, name);
  }
  expect(screen.queryByText('增加其他账户')).toBeNull();

  const yes = (position: number) => screen.getAllByText('是')[position] as never;
  await user.press(yes(0));
  await user.press(yes(2));
  // Pressing 是 in the third item has reset the first to 否 through `exclusiveDefaults`.
  expect(held.map(({ isDefault }) => isDefault)).toEqual(['否', '否', '是']);

  await user.press(screen.getByLabelText('删除账户1'));
  expect(held).toEqual([
    { name: '甲', isDefault: '否' },
    { name: '丙', isDefault: '是' },
  ]);
  // Two items without the first, out of three without the first.
  expect(screen.getByText('1/2')).toBeTruthy();
});
