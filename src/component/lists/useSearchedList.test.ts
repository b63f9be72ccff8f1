/*
 * Checks that a `recordsChanged` event arriving before the debounced search has run makes the list
 * load with the text just typed.
 */
import { act, renderHook } from '@testing-library/react-native';
import { emit } from '@/core/events';
import { pause } from '@/utils/pause';
import { useSearchedList } from './useSearchedList';

test('a reload during the pause in typing searches for the typed text', async () => {
  const request = jest.fn(async () => []);
  const { result } = await renderHook(() =>
    useSearchedList({ request, debounced: true, reloadOn: ['partners'], keyOf: String }),
  );
  await act(async () => result.current.search.onChangeText('云'));
  await act(async () => {
    emit('recordsChanged', ['partners']);
    // Leaves time for the delayed search too, since the checks look at the last request.
    await pause(400);
  });
  expect(request).toHaveBeenLastCalledWith(expect.objectContaining({ keyword: '云' }));
  expect(result.current.keyword).toBe('云');
});
