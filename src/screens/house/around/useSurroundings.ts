/*
 * Reads the surroundings from the store and has them loaded by estate id when the wanted part is
 * absent.
 */
import { useLoadById } from '@/core/useRecord';
import { actions } from '@/store/Actions';
import { useSliceSelector } from '@/store/appStore';
import { isEmptyObject } from '@/utils/format';

export const useLoadedSurroundings = () =>
  useSliceSelector('house', ({ houseId, houseAroundTab, houseAroundInfo, houseAroundDetail }) => ({
    houseId,
    houseAroundTab,
    houseAroundInfo,
    houseAroundDetail,
  }));

/** Loads the places around an estate, unless `part` is already loaded. */
export function useSurroundings(houseId: string, part: 'houseAroundInfo' | 'houseAroundDetail') {
  const house = useLoadedSurroundings();
  // The slice holds one `houseId`, so data of another estate counts as absent, as do an empty
  // category list and an empty part.
  const isThere = house.houseId === houseId && house.houseAroundTab.length > 0 && !isEmptyObject(house[part]);
  const { isAnswered, hasFailed, reload } = useLoadById(houseId, isThere, actions.getSurroundings);
  // Data that is present overrides both flags, so a failed request doesn't hide it.
  return { isLoading: !isThere && !isAnswered && !hasFailed, hasFailed: !isThere && hasFailed, reload };
}
