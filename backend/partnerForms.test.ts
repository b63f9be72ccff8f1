/*
 * Checks the company and store forms through the test backend's endpoints: an operator submits, an
 * auditor reviews, and the results are read from responses and from the backend's records. Each
 * test starts with `open` and switches roles through `as`, because submission and review are made
 * by different accounts. The steps within a test depend on their order, as each request is
 * accepted or refused according to the status that earlier ones have left.
 */
import type { CompanyDetail, CompanyListItem } from '../src/data/partner/company/types';
import { type Page, testBackend } from './testBackend';

const open = () => {
  const { records, as } = testBackend();
  const city = records.cities.find(({ cityCode }) => cityCode === '320500');
  const place = { operateCityId: city?.id, areaCode: '320506', tradeAreaId: '32050601' };
  // Builds the path from `kind` and unwraps the page, so `listed('Store', '晴川')` posts to
  // /management/getStoreList and returns the rows only.
  const listed = (kind: string, keyword: string) =>
    as('operator')<Page<CompanyListItem>>(`POST /management/get${kind}List`, { keyword }).data;
  return { records, as, place, listed };
};

/**
 * The area fields are absent here because the city's id has to be looked up in the records; the
 * tests spread `place` over this form.
 */
const company = {
  name: '苏州晴川房地产经纪有限公司',
  legalPersonName: '沈知秋',
  legalPersonMobile: '13700000001',
  idCardSn: '32050219850101123X',
  invoiceHead: '晴川',
  taxpayersNo: '91320500MA1X00017K',
  address: '星湖街1号',
  businessLicense: '/1.png',
  corporateAccountImg: '/2.png',
  accountList: [{ id: '', type: 3, accountName: '晴川', account: '6228', bank: '苏州银行', isDefault: 1 }],
  userList: [{ userName: '李文', userMobile: '', idcardsn: '', idcardimg: '', provetype: 1 }],
};

/**
 * The caller adds `companyId` to `place`, which is spread into the form, so the same helper serves
 * the refused and the accepted store.
 */
const saveStore = (as: ReturnType<typeof testBackend>['as'], place: object) =>
  as('operator')('POST /management/saveStore', {
    param: {
      ...place,
      name: '晴川一店',
      address: '星湖街1号',
      longitude: '120.6',
      latitude: '31.3',
      idCardImg: '/1.png',
      businessLicense: '/2.png',
      groupPhotoImgs: ['/3.png'],
    },
  });

test('a company is submitted, and again after a rejection', () => {
  const { as, records, place, listed } = open();
  const param = { ...company, ...place };
  // A function rather than a direct call, so that the identical form can be sent twice; the second
  // attempt must fail on the duplicate name.
  const save = () => as('operator')('POST /management/saveCompany/v2', { param });
  save();
  expect(save).toThrow('公司名称已存在');
  const companyId = listed('Company', '晴川')[0]?.id ?? '';
  const update = (address: string) =>
    as('operator')('PUT /management/updateCompany/v2', { param: { ...param, id: companyId, address } });
  // The company still has status 0 here. Only after the rejection with status -1 does the same
  // update pass, and it must bring the status back to 0 and empty the reason.
  expect(() => update('星湖街2号')).toThrow('不能重新提交');
  as('auditor')('POST /management/reviewCompany/v2', { companyId, status: -1, reason: '不清晰' });
  update('星湖街2号');
  expect(listed('Company', '晴川')).toMatchObject([{ status: { statusId: 0 }, reason: '' }]);
  const told = records.messages.filter(
    ({ title, account }) => title === '合作方待审核' && account.login === 'auditor',
  );
  // The rejection has deleted the message about the first submission.
  expect(told).toHaveLength(1);
  const detail = as('operator')<CompanyDetail>('POST /management/getCompanyDetail', { companyId });
  expect(detail).toMatchObject({
    companyInfo: { address: '星湖街2号', tradeAreaId: place.tradeAreaId, invoiceHead: '晴川' },
    personnelInfo: [{ userName: '李文' }],
    accountInfo: [{ account: '6228' }],
  });
});

test('only a company that has passed its audit can get stores', () => {
  const { as, records, place, listed } = open();
  const save = (companyId?: string) => saveStore(as, { ...place, companyId });
  // This relies on the records holding a company with status 0; otherwise `find` would give
  // undefined and the form would name no company.
  expect(() => save(records.companies.find(({ status }) => status === 0)?.id)).toThrow('尚未通过审核');
  save('company-1');
  expect(listed('Store', '晴川')).toMatchObject([{ status: { statusId: 0 }, name: '晴川一店' }]);
});

test('a store gets the specialist of its company, and the submitter is notified of a passed audit', () => {
  const { as, records, place } = open();
  const param = { ...company, ...place, accountList: [{ ...company.accountList[0], type: 1 }] };
  const { companyInfo } = as('operator')<CompanyDetail>('POST /management/saveCompany/v2', { param });
  const companyId = companyInfo?.id;
  as('auditor')('POST /management/reviewCompany/v2', { companyId, status: 1 });
  expect(records.messages.find(({ account }) => account.login === 'operator')).toMatchObject({
    title: '合作方审核通过',
  });
  // Invoice data exist even without a bank account.
  expect(as('operator')('POST /management/getCompanyInvoicingDetail', { companyId })).toMatchObject([
    { invoiceHead: '晴川', account: '' },
  ]);

  const specialist = records.accounts.find(({ login }) => login === 'outer');
  // The specialist is assigned before the store is saved, because the new store is expected to
  // take it from its company.
  as('operator')('POST /management/company/updateExternal', { companyId, userId: specialist?.userId });
  saveStore(as, { ...place, companyId });
  // `toBe` compares identity: the store has to refer to the account record itself, not to an equal
  // copy.
  expect(records.stores.at(-1)?.specialist).toBe(specialist);
});
