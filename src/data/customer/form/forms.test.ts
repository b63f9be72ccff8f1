/*
 * Checks that the form conversions lose nothing: a demand or a person's phone numbers, turned into
 * form state and back, equal what was loaded. The fixtures include a missing choice, a room number
 * above five, decimals and several trade areas.
 */
import { demandFormOf, demandOf } from './demand';
import { personOf, recordOf } from './person';

const demand = {
  id: 'demand-1',
  cityId: '苏州',
  cityCode: '320500',
  cityName: '苏州市',
  firstPayBudgetFrom: '50',
  firstPayBudgetTo: '100.5',
  totalBudgetFrom: '150',
  totalBudgetTo: '270',
  squareFrom: '90',
  squareTo: '130',
  roomsFrom: '3',
  roomsTo: '6',
  houseCheckoutType: 2,
  propertyType: 10,
  propertyPurpose: null,
  paymentMode: 5,
  decoration: '精装,简装',
  face: '',
  floor: '不要一楼,不要顶层',
  tradeId: '32050801,gone',
  tradeInfo: '观前,旧商圈',
  wantBuilding: '星湖公馆',
  estateId: 'estate-7',
};

test('saving an unedited demand changes nothing', () => {
  // The loaded `customerId` is 'other', so this also shows that the argument replaces it.
  expect(demandOf(demandFormOf({ ...demand, customerId: 'other' }), 'customer-1')).toEqual({
    ...demand,
    customerId: 'customer-1',
  });
  // The backend may send numbers instead of texts, and 0 for no choice.
  const form = demandFormOf({ ...demand, roomsFrom: 3, roomsTo: 6, squareFrom: 90, houseCheckoutType: 0 });
  expect(form).toMatchObject({
    roomsFrom: '3居',
    roomsTo: '5居以上',
    squareFrom: '90',
    houseCheckoutType: '',
  });
});

test('rows without a trade area are not sent', () => {
  const form = demandFormOf(demand);
  // The empty row comes first, where joining it would put a leading comma into both texts.
  const tradeArr = [{ key: 2, id: '', name: '' }, ...form.tradeArr];
  expect(demandOf({ ...form, tradeArr })).toMatchObject({
    tradeId: '32050801,gone',
    tradeInfo: '观前,旧商圈',
  });
});

test('every number of an edited customer has its row and is sent back', () => {
  const phones = ['138****0001', '139****0002', '137****0003', '136****0004', '135****0005'];
  const customerTels = phones.map((tel) => ({ tel, telType: '大陆' }));
  const person = personOf({ id: 'customer-1', name: '赵伟', customerTels });
  // The first number becomes `mobileNumber`, so the rows hold the other four.
  expect(person.standbyMobiles.map(({ tel }) => tel)).toEqual(phones.slice(1));
  expect(recordOf(person)).toMatchObject({ id: 'customer-1', customerTels });

  const [first, ...others] = person.standbyMobiles;
  // Emptying one row leaves four of the five numbers, since `recordOf` drops empty ones.
  const standbyMobiles = [{ key: first?.key ?? 0, tel: '' }, ...others];
  expect(recordOf({ ...person, standbyMobiles }).customerTels).toHaveLength(4);
});
