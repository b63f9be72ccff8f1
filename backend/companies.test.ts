/*
 * Tests how companies and stores are audited, joined, given an owner and given a specialist. Each
 * test opens its own backend, sends requests under different logins and then checks the replies or
 * the records themselves. The steps within a test build on each other, because an audit or a
 * binding changes what the next request may do.
 */
import type { CompanyDetail, CompanyListItem, ExecutiveItem } from '../src/data/partner/company/types';
import type { ChannelSpecialistItem, StoreDetail } from '../src/data/partner/store/types';
import { type Page, testBackend } from './testBackend';

/**
 * `body` comes after the size, so a test can override the page size.
 */
const open = () => {
  const { records, as } = testBackend();
  const list = (kind: 'Company' | 'Store', body: object) =>
    as('auditor')<Page<CompanyListItem>>(`POST /management/get${kind}List`, { size: 100, ...body }).data;
  return { records, as, list };
};

test('a company is audited once, only by auditors, and keeps the rejection reason', () => {
  const { as, list } = open();
  // Status 0 selects companies that still await their audit.
  const companyId = list('Company', { status: 0 })[0]?.id;
  const review = (login: string, status: number, reason = '') =>
    as(login)('POST /management/reviewCompany/v2', { companyId, status, reason });
  expect(() => review('operator', 1)).toThrow('暂无权限');
  expect(() => review('auditor', -1)).toThrow('请填写驳回原因');
  // The two refused attempts above must leave the company pending, or this valid rejection would
  // fail as a repeated one.
  review('auditor', -1, '照片不清晰');
  expect(() => review('auditor', 1)).toThrow('请勿重复操作');
  expect(list('Company', { status: -1 })[0]).toMatchObject({ id: companyId, reason: '照片不清晰' });
  const history = as('auditor')<Page<object>>('POST /management/getCompanyRejectList', { companyId });
  expect(history.data).toMatchObject([{ reason: '照片不清晰' }]);
});

test('people can join a store only once it has passed its audit', () => {
  const { as, list, records } = open();
  const storeId = list('Store', { status: 0 })[0]?.id;
  const legalPersonName = records.stores.find(({ id }) => id === storeId)?.company.legalPerson;
  const join = () => as('newcomer')('POST /management/certifiedStore', { storeId, legalPersonName });
  const newcomer = records.accounts.find(({ login }) => login === 'newcomer');
  // The backend works on these same records, so the change takes effect in the next requests.
  if (newcomer) newcomer.certification.status = 2;
  expect(() => as('newcomer')('POST /management/getStoreDetail', { storeId })).toThrow('尚未通过审核');
  // A pending store refuses both reading and joining, even though the legal person's name is
  // right.
  expect(join).toThrow('尚未通过审核');
  as('auditor')('POST /management/reviewStore', { storeId, status: 1, reason: '' });
  // Before joining, a user gets only the public store data, which has no photo of the identity
  // card.
  expect(
    as('newcomer')<StoreDetail>('POST /management/getStoreDetail', { storeId }).idCardImg,
  ).toBeUndefined();
  join();
  expect(newcomer?.storeId).toBe(storeId);
});

test('a new store owner gets access to the company, the former one loses it', () => {
  const { as, records } = open();
  const companyId = 'company-1';
  // The name field also finds people by part of their phone number, here '13500'.
  const [candidate] = as('operator')<Page<ExecutiveItem>>('POST /management/getExecutiveList', {
    companyId,
    name: '13500',
  }).data;
  const bind = () =>
    as('operator')('POST /management/companyBindExecutives', { companyId, userIds: [candidate?.userId] });
  bind();
  // Binding the current owner again is an error, not a silent success.
  expect(bind).toThrow('与当前店东相同');
  const storeOf = (userId?: string) => records.accounts.find((account) => account.userId === userId)?.storeId;
  // The new owner is moved to the company's store, and the former owner's account is left without
  // one.
  expect(storeOf(candidate?.userId)).toBe('store-1');
  expect(records.accounts.find(({ login }) => login === 'shopkeeper')?.storeId).toBeNull();
  const { companyInfo } = as('operator')<CompanyDetail>('POST /management/getCompanyDetail', { companyId });
  expect(companyInfo?.examinerList).toMatchObject([{ id: candidate?.userId }]);
});

test('a specialist gets stores one by one or in a batch, and each change is logged', () => {
  const { as } = open();
  const found = as('operator')<Page<ChannelSpecialistItem>>('POST /management/getChannelSpecialist', {
    search: '13500010002',
    cityCode: '320500',
  });
  const userId = found.data[0]?.id;
  // This gives the specialist store-1 alone, so the batch below contains one store that they
  // already have and one that is new.
  as('operator')('GET /management/updateExternalChannelList', { userId, storeId: 'store-1' });
  const change = () =>
    as('operator')('POST /management/updateExternal', { userId, storeIds: ['store-1', 'store-2'] });
  change();
  // The batch is refused only now that both stores have this specialist; the first call passed
  // although store-1 already had them.
  expect(change).toThrow('与当前外渠相同');
  const logOf = (storeId: string) =>
    as('operator')<Page<{ changeContent: string }>>('POST /management/operateStoreLog', { storeId }).data;
  // The entry of store-1 comes from the single change and that of store-2 from the batch. The
  // batch adds no entry for store-1, as nothing changed there.
  expect([logOf('store-1').length, logOf('store-2').length]).toEqual([1, 1]);
  expect(logOf('store-2')[0]?.changeContent).toContain(`【${found.data[0]?.name}】`);
});
