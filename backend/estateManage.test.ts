/*
 * Plays estate workflows through the service's endpoints, called as plain functions without a
 * server. Each test creates its own backend and acts as agent, operator and auditor on one shared
 * set of records, so the steps of a test depend on those before. The tests cover creating,
 * auditing and publishing an estate, telling apart estates of the same name, adding one from the
 * dictionary, and settling corrections.
 */
import { roleMap } from '../src/utils/authority.ts';
import type { Call } from './endpoint.ts';
import { services } from './endpoints/index.ts';
import { createRecords } from './records.ts';

/**
 * The fallback is for the type checker. With a wrong service path the calls would fail, as no
 * endpoint would be found.
 */
const endpoints = services['/fetch/zvnh'] ?? {};

// biome-ignore lint/suspicious/noExplicitAny: responses are plain JSON
type Reply = any;

/**
 * Call it once per test. The users it returns share one set of records, so an agent can find what
 * the operator saved.
 */
function backend() {
  const records = createRecords();
  const as =
    (login: string) =>
    (name: string, sent: object = {}): Reply => {
      const account = records.accounts.find((entry) => entry.login === login);
      // The endpoints get only the parts of a call that are passed below, hence the partial type.
      const answer = endpoints[name] as (call: Partial<Call>) => Reply;
      // Drops undefined fields, as a real request does.
      const copy = JSON.parse(JSON.stringify(sent));
      // The same data serves as body and query, so a test needn't know which one an endpoint
      // reads. Without a city header, `workingCity` falls back to the account's own city.
      return answer({ records, account, body: copy, query: copy, headers: {} });
    };
  return { records, agent: as('agent'), operator: as('operator'), auditor: as('auditor') };
}

/**
 * Valid input for the short form, with a date without leading zeros, a cleared date and
 * coordinates as text. The trade area must belong to the district, or the estate is refused.
 */
const shortRecord = {
  buildingName: '测试名邸',
  buildingStatus: 3,
  price: 21_000,
  openDate: '2024-3-5',
  checkDate: null,
  propertyType: 1,
  developer: '测试置业',
  projectRegion: '320506',
  projectTrade: '32050603',
  adress: '越溪大道1号',
  saleAdress: '越溪大道3号',
  longitude: '120.6',
  latitude: '31.22',
  locationAddress: '越溪',
};

const picture = (imgType: number) => ({ imgType, newHouseImgUrl: `http://files/${imgType}.png` });
const pdf = { name: '合同.pdf', imgType: 4, imgUrl: 'http://files/contract.pdf' };

/** The loaded record as the estate information form submits it. */
function filledIn(record: Reply, operator: Reply) {
  // Takes the first user offered for the role. If there is none, the destructuring throws and the
  // test fails here.
  const person = (role: string) => {
    const [{ userId }] = operator('POST /houseManage/caseUser', { caseUserType: role }).data;
    return { userId, identityInfo: role };
  };
  // The record comes first so that the values below win. They reappear on the page: '45' as
  // 提前45分钟, the null ratio as an empty text.
  return {
    ...record,
    advanceReportedTime: '45',
    plotRatio: null,
    imgList: [10, 14, 15].map(picture),
    contractList: [pdf],
    contactFieldList: [roleMap.estateR, roleMap.estateS, roleMap.estateD].map(person),
  };
}

/**
 * Searches as users do, so an estate that isn't published yet must be missing from the result.
 */
const find = (user: Reply, searchText: string) =>
  user('POST /newHouse/houseList/es', { cityCode: '320500', searchText }).data;

// The order matters: the contract is rejected, uploaded again and approved before the full form is
// submitted and the release audited.
test('a new estate is published after both audits', () => {
  const { agent, operator, auditor } = backend();
  const listed = (user: Reply, type: number) =>
    user('POST /buildingManage/buildingList', { type, regionOrName: '测试名邸', status: 0 }).data;
  // Type 1 is the contract audit, type 0 the release audit. Status 2 approves and 3 rejects. `id`
  // is declared below, which works as the function is first called after that.
  const audit = (type: number, status: number, remark?: string) =>
    auditor('POST /buildingManage/check', { houseId: id, type, status, remark });

  operator('POST /buildingManage/operate', shortRecord);
  // The same name in the same district is refused the second time.
  expect(() => operator('POST /buildingManage/operate', shortRecord)).toThrow('该楼盘已存在');
  const [{ id }] = listed(operator, 0);

  const upload = { id, presaleImages: [], agreementType: 2, contractType: 1, pdfFiles: [] };
  // All file lists are empty here, so there is nothing to audit.
  expect(() => operator('POST /buildingManage/uploadPact', { ...upload, teamworkImages: [] })).toThrow(
    '请上传合同或进场函',
  );
  operator('POST /buildingManage/uploadPact', { ...upload, teamworkImages: ['http://files/letter.png'] });
  // The upload moves the estate from the operator's list of type 0 to the auditor's list of type
  // 1.
  expect(listed(operator, 0)).toEqual([]);
  expect(listed(auditor, 1)).toMatchObject([{ id, status: 1 }]);

  // Uploading a contract doesn't include the right to approve it.
  expect(() => operator('POST /buildingManage/check', { houseId: id, type: 1, status: 2 })).toThrow(
    '暂无权限',
  );
  // The failed attempt must leave the contract pending, or the rejection in the next step would
  // throw.
  expect(() => audit(1, 3)).toThrow('请输入驳回原因');
  audit(1, 3, '缺少印章');
  expect(listed(operator, 1)).toMatchObject([{ status: 3, reason: '缺少印章' }]);
  // A decision is final until new files are uploaded.
  expect(() => audit(1, 2)).toThrow('不在待审核状态');
  operator('POST /buildingManage/uploadPact', { ...upload, teamworkImages: ['http://files/sealed.png'] });
  audit(1, 2);
  // With agreement type 2, the uploaded image is returned as an entry letter and not as a contract
  // picture.
  expect(auditor('GET /buildingManage/detailInfo/pact', { id })).toMatchObject({
    status: 2,
    enterImgs: [{ url: 'http://files/sealed.png' }],
    teamworkImgs: [],
  });
  // The rejection stays in the history after the contract was approved.
  expect(
    auditor('GET /buildingManage/detailInfo/pact/rejectReasonList', { id, page: 1, size: 10 }).data,
  ).toMatchObject([{ remark: '缺少印章' }]);

  // An approved contract alone doesn't publish the estate.
  expect(find(agent, '测试名邸')).toEqual([]);
  const record = operator('POST /houseManage/unRelease/detail', { houseId: id });
  operator('POST /house/new/update', { isEdit: true, newHouseId: id, ...filledIn(record, operator) });
  audit(0, 2);
  // The number 21000 comes back as text, as lists show prices as strings.
  expect(find(agent, '测试名邸')).toMatchObject([{ houseId: id, price: '21000', address: '越溪大道1号' }]);
  // After the release was approved, the form no longer accepts changes.
  expect(() => operator('POST /house/new/update', { isEdit: true, newHouseId: id })).toThrow('不能修改');
});

test('estates in different districts may have the same name', () => {
  const { records, operator } = backend();
  // District and trade area change together, as a trade area is only accepted within its own
  // district.
  const elsewhere = { ...shortRecord, projectRegion: '320507', projectTrade: '32050701' };
  operator('POST /buildingManage/operate', shortRecord);
  operator('POST /buildingManage/operate', elsewhere);
  // Shows that the second estate is itself protected against a duplicate.
  expect(() => operator('POST /buildingManage/operate', elsewhere)).toThrow('该楼盘已存在');

  const [entry] = records.estateDictionary;
  const [estate] = records.estates;
  const other = records.estates.find(({ district }) => district.value !== entry?.district.value);
  // Narrows the types and fails with a clear message if the records lack a suitable estate.
  if (!entry || !estate || !other) throw new Error('there are some');
  // Asks for up to 99 entries so that the page size is less likely to hide the one looked for.
  const isOffered = () =>
    operator('POST /dictionary/newHouse/list', { newHouseName: entry.name, size: 99 }).data.some(
      ({ id }: Reply) => id === entry.id,
    );
  // Changes the record directly: same name, different district, so the dictionary entry must still
  // be on offer.
  Object.assign(estate, { name: entry.name, district: other.district });
  expect(isOffered()).toBe(true);
  // Now name and district both match, and the entry disappears.
  estate.district = entry.district;
  expect(isOffered()).toBe(false);
});

test("an estate from the dictionary shows all of the form's data on its page", () => {
  const { records, agent, operator, auditor } = backend();
  const [{ id: dictionaryId, newHouseName }] = operator('POST /dictionary/newHouse/list').data;
  const record = filledIn(operator('POST /dictionary/newHouse/detail', { id: dictionaryId }), operator);
  // `changes` comes last to override the filled-in record. `isEdit: false` with an empty id adds a
  // new estate.
  const save = (changes: object) =>
    operator('POST /house/new/update', {
      isEdit: false,
      newHouseId: '',
      dictionaryId,
      ...record,
      ...changes,
    });
  const before = records.estates.length;
  // The first missing category is named, here the one after type 10.
  expect(() => save({ imgList: [picture(10)] })).toThrow('请填写总规图');
  expect(() => save({ tradeAreaId: null })).toThrow('请选择行政商圈');
  // Both failed attempts must not leave a half-made estate behind.
  expect(records.estates).toHaveLength(before);
  save({});

  const [row] = operator('POST /house/new/manage/page', { regionOrName: newHouseName }).data;
  const houseId = row.newHouseId;
  auditor('POST /buildingManage/check', { houseId, type: 0, status: 3, remark: '价格有误' });
  const rejected = auditor('GET /newHouse/detail', { houseId });
  // The status code is sent as text, hence '3' and not 3.
  expect(rejected.houseInfo).toMatchObject({ releaseAuditStatusCode: '3', releaseAuditRemark: '价格有误' });

  // Loads the record again, as the operator would after a rejection, and corrects just the price.
  const corrected = filledIn(operator('POST /houseManage/unRelease/detail', { houseId }), operator);
  operator('POST /house/new/update', {
    ...corrected,
    isEdit: true,
    newHouseId: houseId,
    salePrice: '19999.5',
  });
  auditor('POST /buildingManage/check', { houseId, type: 0, status: 2 });

  // The rejected and the corrected submission are one estate, not two.
  expect(find(agent, newHouseName)).toHaveLength(1);
  const page = agent('GET /newHouse/detail', { houseId });
  expect(page.houseInfo).toMatchObject({ name: newHouseName, price: '19999.5', volumeRata: '' });
  expect(page.CustomerRule.reportTime).toBe('提前45分钟');
  expect(page.buildingPhoto).toContainEqual({ title: '户型图', images: ['http://files/15.png'] });
  // One person for each of the three posts that `filledIn` fills.
  expect(page.roleInfo.map(({ list }: Reply) => list.length)).toEqual([1, 1, 1]);
  // Agents can't see contracts.
  expect(page.contractFileInfo).toEqual([]);
  // Matches loosely, as the page adds an id to each file.
  expect(auditor('GET /newHouse/detail', { houseId }).contractFileInfo).toContainEqual({
    title: '合同附件',
    list: [expect.objectContaining(pdf)],
  });

  // A project can't be added again, even after its district was changed.
  const [started] = records.estates;
  // An estate whose district differs from that of the one just added, which comes first in the
  // list.
  const elsewhere = records.estates.find(({ district }) => district.value !== started?.district.value);
  if (!started || !elsewhere) throw new Error('there are some');
  // Name and district no longer match the dictionary entry, so the project must be recognised in
  // another way.
  started.district = elsewhere.district;
  expect(operator('POST /dictionary/newHouse/list', { newHouseName }).data).toEqual([]);
  expect(() => save({})).toThrow('该楼盘已存在');
});

// Covers who may list and handle a correction, and that a second result is refused.
test('a correction is seen by its author and its handlers, and settled once', () => {
  const { agent, operator, auditor } = backend();
  const list = (user: Reply, query: object) => user('POST /correct/getCorrectListByPage', query).data;
  const option = {
    correctType: 2,
    correctTypeName: '佣金政策',
    correctContent: '比例有误',
    correctAttachmentList: [],
  };
  const report = { houseId: 'estate-1', correctChannel: 1, correctOptionsList: [option] };
  expect(() => agent('POST /correct/addHouseCorrect', { ...report, correctOptionsList: [] })).toThrow(
    '请选择纠错类型',
  );
  agent('POST /correct/addHouseCorrect', report);
  const [{ id, correctNum }] = list(agent, { isMyCorrect: true });
  // The handler finds the agent's report by its number, filtered by open status and type.
  expect(list(operator, { search: correctNum, correctStatus: 1, correctType: 2 })).toMatchObject([{ id }]);
  // Agents may list their own corrections but not those of others.
  expect(() => list(agent, { isMyCorrect: false })).toThrow('暂无权限');

  const result = { correctId: id, correctResult: '已更新', correctAttachmentList: [] };
  expect(() => auditor('POST /correct/handleCorrectResult', result)).toThrow('暂无权限');
  // An empty result is refused and leaves the correction open, as the next call succeeds.
  expect(() => operator('POST /correct/handleCorrectResult', { ...result, correctResult: '' })).toThrow(
    '请输入处理结果',
  );
  operator('POST /correct/handleCorrectResult', result);
  expect(() => operator('POST /correct/handleCorrectResult', result)).toThrow('已处理完成');
  // The author sees the result together with the original report, which handling must not change.
  expect(agent('GET /correct/getNewHouseCorrectDetail', { id })).toMatchObject({
    correctStatus: 2,
    correctResult: '已更新',
    correctOptionsList: [option],
  });
});
