/*
 * Checks that image ids survive the way from a loaded estate record to the body of an update.
 */
import { editRecordOf, updateBodyOf } from './record';
import type { EstateRecord } from './types';

test('one picture in two categories keeps the id of each', () => {
  // Both entries have the same `imgUrl`, so the url alone can't tell them apart.
  const newHouseImgList = [10, 14].map((imgType) => ({
    imgName: '',
    imgType,
    imgUrl: 'plan.png',
    imgId: `${imgType}`,
  }));
  const estate = editRecordOf({ newHouseImgList } as EstateRecord, 'a', {});
  const { imgList } = updateBodyOf(estate, {}, { isEdit: true, newHouseId: 'a', dictionaryId: '' });
  expect(imgList.map(({ imgId }) => imgId)).toEqual(['10', '14']);
});
