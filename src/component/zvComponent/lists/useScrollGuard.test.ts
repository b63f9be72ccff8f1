/*
 * Checks that `useScrollGuard` treats negative offsets as the top and holds back taps only after a
 * real move.
 */
import { renderHook } from '@testing-library/react-native';
import { NavigationService } from '@/core/NavigationService';
import { useScrollGuard } from './useScrollGuard';

test('a list that an iPhone moves down for its refresh indicator blocks no taps', async () => {
  const holdBack = jest.spyOn(NavigationService, 'changeDisablePushAction').mockImplementation();
  const { result } = await renderHook(useScrollGuard);
  // Each place is clamped to 0, the initial offset, so none counts as a move.
  for (const place of [-60, -20, 0]) result.current.onScrolled(place);
  expect(holdBack).not.toHaveBeenCalled();
  result.current.onScrolled(40);
  expect(holdBack).toHaveBeenCalledTimes(1);
});
