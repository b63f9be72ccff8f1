/*
 * Takes in the forms for companies and stores, both first submissions and resubmissions. A save
 * checks the grant, builds a new record from the form and stores it; an update overwrites a
 * rejected record in place and sets it back to pending. Both go through `companyFacts` or
 * `storeFacts`, which validate the form and throw before the record is written, so a refused form
 * changes nothing in it. A company also has an invoice record that is filled from the same form.
 * At the end, the holders of the audit grant are notified and the caller gets the current details.
 */
import { randomUUID } from 'node:crypto';
import type { AuthorityKey } from '../../src/utils/authority.ts';
import { companyDetail, hasAreas, storeDetail } from '../companyResponses.ts';
import { ApiError, type Call, type EndpointTable, requireGrant } from '../endpoint.ts';
import { holdersOf } from '../grants.ts';
import {
  type Company,
  isSpecialist,
  newPartner,
  type Partner,
  type PayeeAccount,
  partnerStatus,
} from '../records/companies.ts';
import { notify } from '../records/messages.ts';
import type { InvoiceCompany } from '../records/settlements.ts';
import type { Store } from '../records/stores.ts';
import { regions } from '../regions.ts';
import { checkName, findCompany, findStore } from './companies.ts';

type Form = Call['body'];

/**
 * `names` maps form keys to the labels for the error message, which names just the first gap in
 * the order of the keys. The test is on `length`, so strings and arrays such as `groupPhotoImgs`
 * both work, while a number would count as missing.
 */
const requireFilled = (form: Form, names: Record<string, string>) => {
  const missing = Object.entries(names).find(([key]) => !form[key]?.length);
  if (missing) throw new ApiError(`请完善${missing[1]}`);
};

/**
 * Turns the ids of the form into the city code and the region entries. Where `hasAreas` holds, the
 * district comes from `areaCode`; elsewhere it is the district that contains the chosen trade
 * area. The trade area is looked up only within that district, so an area from another district is
 * refused.
 */
function placeOf({ records }: Call, form: Form) {
  const city = records.cities.find(({ id }) => id === form.operateCityId);
  const districts = regions[city?.cityCode ?? ''] ?? [];
  const district = districts.find(({ value, children }) =>
    hasAreas(city?.cityCode ?? '')
      ? value === form.areaCode
      : children.some((area) => area.value === form.tradeAreaId),
  );
  const tradeArea = district?.children.find(({ value }) => value === form.tradeAreaId);
  if (!city || !district || !tradeArea) throw new ApiError('请选择运营城市和商圈');
  return { cityCode: city.cityCode, district, tradeArea };
}

/** Only rejected companies and stores can be resubmitted. */
function requireRejected(call: Call, partner: Partner) {
  requireGrant(call, 'companyAgainCommitBtn');
  if (partner.status !== partnerStatus.rejected) throw new ApiError('当前状态不能重新提交');
}

/**
 * The fields that return a partner to the audit, with the resubmitting user as author. Callers
 * must assign them after the form's facts.
 */
const waiting = ({ account }: Call) => ({
  status: partnerStatus.pending,
  changedAt: Date.now(),
  author: account,
});

/**
 * A specialist who submits the form also becomes the partner's specialist; for other users
 * `newPartner` gets null. The account is passed as the second argument in both cases.
 */
function firstTime(call: Call, grant: AuthorityKey) {
  requireGrant(call, grant);
  return newPartner(isSpecialist(call.account) ? call.account : null, call.account);
}

/** Notifies the auditors of a submitted company or store. */
const tellAuditors = ({ records }: Call, { id, name }: Company | Store, grant: AuthorityKey) =>
  notify(records, holdersOf(records, grant), {
    about: 'system',
    title: '合作方待审核',
    content: `${name}已提交，请及时审核。`,
    task: id,
  });

/**
 * Used for new and resubmitted companies alike, so it returns only what the form determines and
 * leaves out `id`, `owner` and the audit state.
 */
function companyFacts(call: Call) {
  const form: Form = call.body.param;
  requireFilled(form, {
    name: '公司名称',
    legalPersonName: '公司法人',
    invoiceHead: '发票抬头',
    taxpayersNo: '纳税人识别号',
    legalPersonMobile: '联系电话',
    idCardSn: '身份证号',
    address: '具体地址',
    businessLicense: '营业执照',
    corporateAccountImg: '对公账户',
  });
  checkName(call.records.companies, form.id, form.name, '公司名称已存在');
  if (form.accountList.some((entry: PayeeAccount) => !entry.account?.trim() || !entry.accountName?.trim()))
    throw new ApiError('请完善收款账户');
  // An account that already has an id keeps it, and a new one gets a random id. `type` is made a
  // number because `invoiceFacts` compares it strictly with 3, which the string '3' would fail.
  const accounts: PayeeAccount[] = form.accountList.map((account: PayeeAccount) => ({
    ...account,
    id: account.id || randomUUID(),
    type: Number(account.type),
  }));
  // The brand starts out as the company name; `updateCompany` overrides it again. People get new
  // ids with every submission, so nothing should hold on to an old one. The form spells their keys
  // in lower case, as in `idcardsn`, unlike the company's own `idCardSn`.
  return {
    name: form.name,
    brand: form.name,
    legalPerson: form.legalPersonName,
    legalPersonPhone: form.legalPersonMobile,
    idCardNumber: form.idCardSn,
    ...placeOf(call, form),
    address: form.address,
    people: form.userList.map((person: Form) => ({
      id: randomUUID(),
      userName: person.userName,
      userMobile: person.userMobile,
      idCardSn: person.idcardsn,
      idCardImg: person.idcardimg ?? '',
      proveType: person.provetype,
    })),
    accounts,
    idCardPhoto: form.idCardImg ?? '',
    licencePhoto: form.businessLicense,
    accountPhoto: form.corporateAccountImg,
  };
}

/**
 * The bank details come from the accounts of type 3: the default one, otherwise the first,
 * otherwise empty strings. It reads them from the company, not the form, so the company must hold
 * its new accounts before this is called. `isConfirmed` is reset on each submission, since the
 * details may have changed.
 */
function invoiceFacts({ param: form }: Call['body'], { accounts }: Company) {
  const bankAccounts = accounts.filter(({ type }) => type === 3);
  const account = bankAccounts.find(({ isDefault }) => isDefault) ?? bankAccounts[0];
  return {
    invoiceHead: form.invoiceHead,
    taxpayersNo: form.taxpayersNo,
    bankName: account?.bank ?? '',
    bankAccount: account?.account ?? '',
    provinceName: account?.provinceName ?? '',
    cityName: account?.cityName ?? '',
    agreementPhotos: form.agreementImgs ?? [],
    contractFrom: form.contractStartTime ?? '',
    contractTo: form.contractEndTime ?? '',
    isConfirmed: false,
  };
}

function saveCompany(call: Call) {
  const { records, body } = call;
  const partner = firstTime(call, 'companyAddBtn');
  const company: Company = { id: randomUUID(), owner: null, ...partner, ...companyFacts(call) };
  const invoice: InvoiceCompany = { company, ...invoiceFacts(body, company) };
  records.companies.push(company);
  records.invoiceCompanies.push(invoice);
  tellAuditors(call, company, 'companyDetailPassBtn');
  return companyDetail(records, company);
}

function updateCompany(call: Call) {
  const { records, body } = call;
  const company = findCompany(call, body.param.id);
  requireRejected(call, company);
  // All arguments are evaluated before anything is assigned, so `company.brand` is still the old
  // brand and replaces the one that `companyFacts` took from the name. `waiting` comes last to set
  // the new status.
  Object.assign(company, companyFacts(call), { brand: company.brand }, waiting(call));
  // Found by object identity, which works because the update changes the company in place.
  // Replacing the object in `records.companies` would cut this link.
  const invoice = records.invoiceCompanies.find((entry) => entry.company === company);
  if (invoice) Object.assign(invoice, invoiceFacts(body, company));
  tellAuditors(call, company, 'companyDetailPassBtn');
  return companyDetail(records, company);
}

/**
 * Longitude and latitude share a label, so the user sees the same message whichever is missing.
 * The company is not among the facts, so a resubmitted store stays with its company.
 */
function storeFacts(call: Call) {
  const form: Form = call.body.param;
  requireFilled(form, {
    name: '门店名称',
    address: '具体地址',
    longitude: '门店经纬度',
    latitude: '门店经纬度',
    idCardImg: '法人身份证',
    businessLicense: '营业执照',
    groupPhotoImgs: '经纪人合照',
  });
  checkName(call.records.stores, form.id, form.name, '门店名称已存在');
  return {
    name: form.name,
    ...placeOf(call, form),
    address: form.address,
    longitude: form.longitude,
    latitude: form.latitude,
    placeName: form.locationAddress ?? '',
    idCardPhoto: form.idCardImg,
    licencePhoto: form.businessLicense,
    doorPhotos: form.doorHeadImgs ?? [],
    addressPhotos: form.addressImgs ?? [],
    groupPhotos: form.groupPhotoImgs,
  };
}

function saveStore(call: Call) {
  const { records, body } = call;
  const partner = firstTime(call, 'storeAddBtn');
  const company = findCompany(call, body.param.companyId);
  if (company.status !== partnerStatus.passed) throw new ApiError('公司尚未通过审核');
  // The company's specialist goes first; the submitting specialist is used only if the company has
  // none. In the store below, `specialist` has to follow `...partner` to win over the value in it.
  const specialist = company.specialist ?? partner.specialist;
  const store: Store = { id: randomUUID(), company, ...partner, specialist, ...storeFacts(call) };
  records.stores.push(store);
  tellAuditors(call, store, 'storeDetailPassBtn');
  return storeDetail(records, store);
}

function updateStore(call: Call) {
  const store = findStore(call, call.body.param.id);
  requireRejected(call, store);
  Object.assign(store, storeFacts(call), waiting(call));
  tellAuditors(call, store, 'storeDetailPassBtn');
  return storeDetail(call.records, store);
}

/** Submits the forms of companies and stores. */
export const partnerFormEndpoints: EndpointTable = {
  'POST /management/saveCompany/v2': saveCompany,
  'PUT /management/updateCompany/v2': updateCompany,
  'POST /management/saveStore': saveStore,
  'PUT /management/updateStore': updateStore,
};
