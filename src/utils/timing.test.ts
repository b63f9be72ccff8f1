import { debounce } from './timing';

test('only the last work of the whole app runs, after its own delay', () => {
  jest.useFakeTimers();
  const first = jest.fn();
  const second = jest.fn();

  debounce(first, 300);
  jest.advanceTimersByTime(100);
  debounce(second, 200);
  jest.advanceTimersByTime(199);
  expect(second).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1000);
  expect(second).toHaveBeenCalledTimes(1);
  expect(first).not.toHaveBeenCalled();

  debounce(first);
  debounce(null);
  jest.advanceTimersByTime(1000);
  expect(first).not.toHaveBeenCalled();
});
