/*
 * Loads the available grades, offers them in a picker and binds the chosen one to the estate. Two
 * actions run in turn: the outer one fetches the list, and its `next` opens the picker, whose
 * choice starts `bind`. After a successful bind the store gets the same grade.
 */
import { namedPicker } from '@/component/zvComponent/pickers/WheelPicker';
import { ifUnchanged } from '@/core/ifUnchanged';
import { runAction } from '@/core/runAction';
import { HouseApi } from '@/data/house/HouseApi';
import { HouseDetailApi } from '@/data/house/HouseDetailApi';
import type { HouseState } from '@/data/house/reducer';
import type { HouseInfo } from '@/data/house/types';
import { AccountApi } from '@/data/login/AccountApi';
import { actions } from '@/store/Actions';

/**
 * Takes position 0 in the picker, which shifts the grades by one.
 */
const NO_LEVEL = '请选择';

/** Lets the user choose the estate's grade, or none. */
export function chooseLevel({ houseId, houseData }: HouseState) {
  // Without a level the request sends a null `levelId`, which stands for no grade.
  const bind = (level?: { id: string; newHouseLevel: string }) =>
    runAction({
      loading: '绑定中...',
      request: ifUnchanged<Pick<HouseInfo, 'newHouseLevelId'>>({
        shown: houseData,
        // An estate without `houseInfo` becomes an empty object, so it still differs from a
        // response with no estate.
        load: async () => {
          const estate = await HouseDetailApi.houseDetail(houseId);
          return estate && (estate.houseInfo ?? {});
        },
        comparedFields: { newHouseLevelId: true },
      })(() => HouseApi.bindNewHouseLevel({ levelId: level?.id ?? null, newHouseId: houseId })),
      success: '绑定成功',
      failure: '绑定失败',
      onSuccess: () => actions.changeNewHouseListHouseLevel(houseId, level),
    });

  runAction({
    request: AccountApi.getHouseLevel,
    changesNothing: true,
    failure: '获取等级失败',
    // Ids are compared as strings, so 5 matches "5". Position 2 in the picker binds `list[1]`;
    // position 0, or none, reads `list[-1]`, which is undefined and so binds no grade.
    next: (list) => {
      const current = list.find(({ id }) => String(id) === String(houseData.newHouseLevelId));
      namedPicker('楼盘等级')(
        [NO_LEVEL, ...list.map(({ newHouseLevel }) => newHouseLevel)],
        'houseLevel',
        current && [current.newHouseLevel],
        (_type, _texts, [position = 0]) => bind(list[position - 1]),
      );
    },
  });
}
