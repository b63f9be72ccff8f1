/*
 * Opens the time picker in an `OverlayHost` and turns its wheels by calling their scroll handlers
 * directly, then presses 确定 and reads the reported time. Level 0 holds the hours and level 1 the
 * minutes, whose list depends on the hour. Timers are advanced by hand, so the tests decide what
 * happens before and after a wheel rests.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { act, createElement } from 'react';
import { ScrollView, View } from 'react-native';
import type { WheelPickerData } from '@/utils/wheels';
import { OverlayHost } from '../overlays/Overlay';
import { ENTRY_HEIGHT } from './Wheel';
import { TimePickerShow } from './WheelPicker';

const minutesFrom = (first: number) =>
  Array.from({ length: 60 - first }, (_, index) => String(first + index).padStart(2, '0'));

/**
 * Looks the wheels up afresh on each call, so the props are those of the latest render.
 */
const wheel = (level: number) => {
  const wheels = screen.root?.queryAll(({ props }) => !!props.snapToOffsets) ?? [];
  return wheels[level]?.props ?? {};
};
const turn = (level: number, position: number) => {
  const { onScrollBeginDrag, onScroll } = wheel(level);
  onScrollBeginDrag({});
  onScroll({ nativeEvent: { contentOffset: { y: position * ENTRY_HEIGHT } } });
};
const rest = (level: number) => {
  wheel(level).onMomentumScrollEnd({});
  jest.advanceTimersByTime(100);
};

const onConfirm = jest.fn();
const open = async (minutesAtNine: string[], minutesAtTen: string[]) => {
  await render(createElement(OverlayHost, null, createElement(View)));
  const hours: WheelPickerData = [{ '09': minutesAtNine }, { 10: minutesAtTen }];
  await act(async () => TimePickerShow(hours, '', ['09', '00'], onConfirm));
};
const confirmed = async () => {
  await fireEvent.press(screen.getByText('确定'));
  return onConfirm.mock.lastCall[1].join(':');
};

// Position 23 is '23' in minutes from '00'. Where the new hour starts at '10', the turns to 21, 22
// and 23 don't count: the earlier '20' stays chosen, at position 10.
test.each([
  { minutesAtTen: minutesFrom(0), wheelOfMinutes: 'turns on', start: 0, time: '10:23' },
  { minutesAtTen: minutesFrom(10), wheelOfMinutes: 'is a new one', start: 10, time: '10:20' },
])('when the hours come to rest, the wheel of minutes $wheelOfMinutes', async (expected) => {
  // The spy starts after opening, so it doesn't record scrolling done by then.
  await open(minutesFrom(0), expected.minutesAtTen);
  const scrollTo = jest.spyOn(ScrollView.prototype, 'scrollTo');
  await act(async () => {
    turn(0, 1);
    turn(1, 20);
    rest(0);
    // React hasn't rendered the new hour yet.
    for (const position of [21, 22, 23]) turn(1, position);
  });
  await act(async () => jest.advanceTimersByTime(1000));
  expect(wheel(1).contentOffset.y).toBe(expected.start * ENTRY_HEIGHT);
  expect(scrollTo).not.toHaveBeenCalledWith(expect.objectContaining({ animated: true }));
  expect(await confirmed()).toBe(expected.time);
});

test('hours turned away and back offer their own minutes again', async () => {
  await open(minutesFrom(0), minutesFrom(10));
  await act(async () => {
    turn(0, 1);
    turn(1, 20);
    rest(1);
  });
  // Hour 10 has the minutes '10' to '59', which makes 50 entries.
  expect(wheel(1).snapToOffsets).toHaveLength(50);
  await act(async () => {
    turn(0, 0);
    rest(0);
  });
  expect(wheel(1).snapToOffsets).toHaveLength(60);
  expect(await confirmed()).toBe('09:20');
});
