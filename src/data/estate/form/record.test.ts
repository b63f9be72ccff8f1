/*
 * Checks that an estate keeps its ids and extra fields when it is turned into a form record and
 * back into an update body.
 */
import { editRecordOf, updateBodyOf } from './record';
import type { EstateRecord } from './types';

test('one picture in two categories keeps the id of each', () => {
  // Both pictures share one URL and differ only in category and id, so matching them by URL alone
  // would fail this test.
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

test('contracts and contact persons are sent back with all fields they came with', () => {
  // `entryId` stands for a field that the form doesn't know. Contracts may come back in another
  // order, but contact persons must keep theirs.
  const contractList = [1, 2, 3, 4].map((imgType) => ({ imgType, entryId: imgType }));
  const contactFields = ['A240', 'A231', 'A232'].map((identityInfo) => ({
    identityInfo,
    entryId: identityInfo,
  }));
  const estate = editRecordOf({ contractList, contactFields } as never, 'a', {});
  const body = updateBodyOf(estate, estate, { isEdit: true, newHouseId: 'a', dictionaryId: '' });
  expect(body.contractList).toEqual(expect.arrayContaining(contractList));
  expect(body.contactFieldList).toEqual(contactFields);
});
