/*
 * Tests how `useLeaveGuard` sets the swipe gesture through a mocked navigation object.
 */
import { useNavigation } from '@react-navigation/native';
import { renderHook } from '@testing-library/react-native';
import { useLeaveGuard } from './LeaveGuard';

// Only `useNavigation` is replaced, so the module's other exports still work for the code under
// test.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: jest.fn(),
}));

test('a page with input can not be swiped away', async () => {
  const setOptions = jest.fn();
  jest.mocked(useNavigation).mockReturnValue({ setOptions, isFocused: () => true });
  const { rerender } = await renderHook((hasInput: boolean) => useLeaveGuard(hasInput), {
    initialProps: false,
  });
  // Without input, the effect must leave the page's own gesture setting alone.
  expect(setOptions).not.toHaveBeenCalled();
  await rerender(true);
  expect(setOptions).toHaveBeenLastCalledWith({ gestureEnabled: false });
  await rerender(false);
  expect(setOptions).toHaveBeenLastCalledWith({ gestureEnabled: true });
});
