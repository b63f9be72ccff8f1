/*
 * Plays the part of a screen reader: it sends accessibility actions to rendered controls and
 * checks their labels, values and callbacks. Wheel and pager share `gesture` and `told`, which
 * look for the one element with the role 'adjustable', while the card and the form row are found
 * by their own roles and names.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act, type ComponentProps, createElement, useState } from 'react';
import { View } from 'react-native';
import { GestureRoot } from '@/platform/GestureRoot';
import { RecordCard } from '../records/RecordCard';
import { ValueCell } from './forms/ValueCell';
import { OverlayHost } from './overlays/Overlay';
import { ImagePager } from './photos/ImagePager';
import { namedPicker } from './pickers/WheelPicker';

/**
 * The default is evaluated on each call, so it finds the element as it is now. It throws if there
 * isn't exactly one adjustable control.
 */
const gesture = (name: string, element = screen.getByRole('adjustable')) =>
  fireEvent(element, 'accessibilityAction', { nativeEvent: { actionName: name } });
const told = () => {
  const { accessibilityLabel, accessibilityValue } = screen.getByRole('adjustable').props;
  return `${accessibilityLabel} ${accessibilityValue.text}`;
};

const frame = { width: 375, height: 700 };

/**
 * Keeps the index that the pager reports and passes it back, as a parent must for the pictures to
 * turn.
 */
function Pictures(handlers: Pick<ComponentProps<typeof ImagePager>, 'onPress' | 'onLongPress'>) {
  const [index, onIndexChange] = useState(0);
  const pager = createElement(ImagePager, { images: ['a', 'b'], index, onIndexChange, frame, ...handlers });
  return createElement(GestureRoot, null, pager);
}

test('a screen reader turns a wheel and chooses the entry that it reads out', async () => {
  const onConfirm = jest.fn();
  await render(createElement(OverlayHost, null, createElement(View)));
  await act(async () => namedPicker('性别')(['请选择', '男', '女'], 'sex', ['男'], onConfirm));
  expect(told()).toBe('性别 男');
  await gesture('increment');
  // The wheel starts at position 1, and the first step reaches 2, the last entry. This second step
  // must leave it there.
  await gesture('increment');
  expect(told()).toBe('性别 女');
  await fireEvent.press(screen.getByText('确定'));
  expect(onConfirm).toHaveBeenCalledWith('sex', ['女'], [2]);
});

test('a screen reader turns pictures and closes them', async () => {
  const [onPress, onLongPress] = [jest.fn(), jest.fn()];
  await render(createElement(Pictures, { onPress, onLongPress }));
  expect(told()).toBe('图片 1/2');
  await gesture('increment');
  expect(told()).toBe('图片 2/2');
  await gesture('decrement');
  expect(told()).toBe('图片 1/2');
  await gesture('longpress');
  expect(onLongPress).toHaveBeenCalledTimes(1);
  // A long press must not count as a press too, as that would close the pictures.
  expect(onPress).not.toHaveBeenCalled();
  await gesture('activate');
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a card that opens has names for its checkbox, its stars and its buttons', async () => {
  const rows = [
    { label: '意愿', value: '高', stars: 3 },
    { label: '编号', value: 'BB1', copy: true },
  ];
  await render(createElement(RecordCard, { title: '星湖公馆', picked: true, rows, onPress: jest.fn() }));
  expect(screen.getByRole('checkbox', { name: '星湖公馆', checked: true })).toBeTruthy();
  expect(screen.getByRole('img', { name: '3星' })).toBeTruthy();
  expect(screen.getByRole('button', { name: '复制编号' })).toBeTruthy();
});

test('a screen reader clears a row whose clear button it may not reach', async () => {
  const onClear = jest.fn();
  const row = { title: '生日', value: '2000-01-01', onPress: jest.fn(), onClear };
  await render(createElement(ValueCell, row));
  // The anchor keeps out names that only contain the title, such as 清空生日.
  const control = screen.getByRole('button', { name: /^生日/ });
  const [action] = control.props.accessibilityActions;
  expect(action.label).toBe('清空生日');
  // The row is a button, not an adjustable control, so it is passed explicitly.
  await gesture(action.name, control);
  expect(onClear).toHaveBeenCalledTimes(1);
  expect(row.onPress).not.toHaveBeenCalled();
});
