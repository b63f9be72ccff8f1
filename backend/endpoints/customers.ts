/*
 * Serves agents' customers: listing, adding, editing, notes, invalidation and access to phone
 * numbers. Forms for adding and editing both pass through `basicsOf`, which restores masked
 * numbers, validates the fields and rejects duplicates before a record changes. Customers and
 * reports are shared, so an edit also checks the customer's reports and updates those still
 * pending. Invalid customers stay in the records but drop out of the lists. Full phone numbers are
 * given out through `phoneOf`, which logs the access.
 */
import { randomUUID } from 'node:crypto';
import { maskPhones } from '../../src/utils/RegularUtil.ts';
import { customerLike, findCustomer, isOwn, storeOf } from '../access.ts';
import { customerDetail } from '../customerResponses.ts';
import { customerPage, findByText } from '../customerSearch.ts';
import { ApiError, type Call, type EndpointTable, paginate } from '../endpoint.ts';
import { findEstates } from '../estateSearch.ts';
import { blocksReport, isUnderWay } from '../orderRules.ts';
import {
  type Customer,
  createCustomer,
  emptyDemand,
  emptyProfile,
  isSamePerson,
} from '../records/customers.ts';
import { buyerOf } from '../records/orders.ts';
import { regionCities } from '../regions.ts';
import { dateTime, newestFirst } from '../time.ts';
import { alreadyReportedError } from './reports.ts';

/** Returns `empty` with the sent values in it. Ignores sent fields that `empty` doesn't have. */
const known = <Fields extends object>(empty: Fields, sent: Partial<Fields> = {}): Fields =>
  Object.fromEntries(
    Object.entries(empty).map(([key, value]) => [key, sent[key as keyof Fields] ?? value]),
  ) as Fields;

/** Returns the stored full number if the form sent back a masked one. */
function wholePhone(sent: string, stored: string[], position = 0) {
  // A number without an asterisk was typed anew and is taken as it is.
  if (!sent.includes('*')) return sent;
  // Tries the number at the same position first, because two stored numbers can look alike once
  // masked. The others follow in case rows were moved or removed. If none fits, the masked text is
  // returned, and for the main numbers it then fails the format check in `basicsOf`.
  const candidates = [stored[position] ?? '', ...stored];
  return candidates.find((phone) => phone && maskPhones(phone) === sent) ?? sent;
}

/**
 * Throws if the agent already has a customer with this main number. For an edited customer, also throws if
 * somebody with the new number is already reported for one of the customer's estates.
 */
function requireNewPerson({ records, account }: Call, phones: string[], stored?: Customer) {
  // For an edit, the search covers the customers of the stored customer's agent, who needn't be
  // the current user.
  const existing = customerLike(records, stored ? stored.agent : account, { phones }, stored);
  if (existing) throw new ApiError(`该客源已存在（${existing.name}），可去【客源列表】查看详情`);
  // A new customer has no reports yet, so there is nothing to compare with those of others.
  if (!stored) return;
  const underWay = records.reports.filter(
    (report) => report.customer === stored && isUnderWay(records, report),
  );
  // Only estates where this customer has a report under way matter. Finished reports don't stop a
  // change of number.
  const estates = new Set(underWay.map(({ estate }) => estate));
  // The check uses a copy of the customer with the new numbers, so it can run before anything is
  // saved.
  const rival = records.reports.find(
    (report) =>
      report.customer !== stored &&
      estates.has(report.estate) &&
      blocksReport(records, report, { ...stored, phones }),
  );
  if (rival) throw alreadyReportedError(account, rival);
}

/**
 * Returns the checked fields without storing them. Callers can rely on nothing having changed if
 * it throws.
 */
function basicsOf(call: Call, sent: Call['body'], stored?: Customer) {
  // Blank rows are dropped after the masked numbers are restored, because `index` must still be
  // the row's position in the form. If the first row is blank, the second is still looked up at
  // index 1.
  const phones = ((sent.customerTels ?? []) as { tel?: string }[])
    .map(({ tel }, index) => wholePhone(tel?.trim() ?? '', stored?.phones ?? [], index))
    .filter(Boolean);
  if (!sent.name) throw new ApiError('请输入姓名');
  if (!['男', '女'].includes(sent.sex)) throw new ApiError('请选择性别');
  // At least one number is needed, and each must be 11 digits starting with 1.
  if (phones.length === 0 || phones.some((phone) => !/^1\d{10}$/.test(phone)))
    throw new ApiError('请输入正确的手机号码');
  // If the edit leaves the customer the same person, the search for duplicates is skipped.
  if (!stored || !isSamePerson(stored, { phones })) requireNewPerson(call, phones, stored);
  // The profile is rebuilt from blank values and not from the stored profile, so an edit has to
  // send all fields it wants to keep. Null counts as not sent, while 0 and false are kept.
  const profile = known(emptyProfile, sent);
  return {
    name: sent.name,
    sex: sent.sex,
    phones,
    wishes: sent.customerWishes,
    profile: {
      ...profile,
      customerTel: wholePhone(profile.customerTel, [stored?.profile.customerTel ?? '']),
    },
  };
}

/** Creates the form's customer for the current agent. */
export function addCustomer(call: Call) {
  // `basicsOf` throws on a bad form, so an invalid customer never reaches the records.
  const customer = createCustomer({
    ...basicsOf(call, call.body.custom ?? {}),
    demand: known(emptyDemand, call.body.customNewHouseDetail),
    agent: call.account,
    store: storeOf(call),
  });
  call.records.customers.push(customer);
  return customer;
}

/**
 * The counterpart of the customer pool: here an agent is required, there it must be missing.
 */
const ownCustomers = ({ records, account }: Call) =>
  records.customers.filter(
    (customer) => customer.agent && !customer.invalidation && isOwn(account, customer),
  );

/**
 * Logs the access only if there is a number to give out. The query is stored with it and tells
 * which customer was asked for.
 */
function phoneOf({ records, account, query }: Call, phone: string | undefined) {
  if (!phone) throw new ApiError('号码不存在');
  records.phoneAccesses.push({ account, time: dateTime(Date.now()), query });
  return phone;
}

export const customerEndpoints: EndpointTable = {
  'POST /customer/list': (call) => customerPage(call.records, ownCustomers(call), call.body),
  'GET /custom/detail': (call) =>
    customerDetail(call.records, call.account, findCustomer(call, call.query.customId ?? '')),

  'POST /custom/add': (call) => addCustomer(call).id,
  'POST /custom/edit/base': (call) => {
    const customer = findCustomer(call, call.body.id);
    // The argument is evaluated first, so a refused form leaves the customer untouched. Agent,
    // store and demand aren't among the returned fields and stay as they are.
    Object.assign(customer, basicsOf(call, call.body, customer));
    // Reports keep their own copy of the buyer's details. Pending ones follow the edit, while
    // those in any other status keep what they were reported with.
    for (const report of call.records.reports)
      if (report.customer === customer && report.status === 'pending') report.buyer = buyerOf(customer);
  },
  'POST /custom/edit/required': (call) => {
    findCustomer(call, call.body.customerId).demand = known(emptyDemand, call.body);
  },

  'POST /custom/follow/list': (call) => paginate(findCustomer(call, call.body.customId).notes, call.body),
  'POST /custom/follow/add': (call) => {
    const { customId, memo } = call.body;
    if (!memo) throw new ApiError('请输入详细跟进内容');
    // New notes go first, so the first page shows the latest.
    findCustomer(call, customId).notes.unshift({
      id: randomUUID(),
      time: dateTime(Date.now()),
      userName: call.account.name,
      memo,
    });
  },
  'POST /custom/invalid': (call) => {
    const { customerId, type, reason } = call.body;
    const customer = findCustomer(call, customerId);
    // The first reason and time are kept. Setting `invalidation` also takes the customer out of
    // `ownCustomers` and out of the pool, without deleting the record.
    if (customer.invalidation) throw new ApiError('该客源已无效');
    if (!type) throw new ApiError('请选择申请原因');
    customer.invalidation = { type, reason, time: dateTime(Date.now()) };
  },

  'GET /custom/private': (call) =>
    phoneOf(call, findCustomer(call, call.query.customId ?? '').phones[Number(call.query.index)]),
  'GET /custom/remark/private/': (call) =>
    phoneOf(call, findCustomer(call, call.query.customId ?? '').profile.customerTel),

  /** Customers who can be reported for all requested estates. */
  'POST /custom/report/create/page': (call) => {
    // One blocking report is enough to leave a customer out: somebody blocked for one of two
    // requested estates isn't offered for either. Without estates, no report can block, so all
    // matching customers are offered.
    const estates = new Set<string>(call.body.houseIdList ?? []);
    const reports = call.records.reports.filter(({ estate }) => estates.has(estate.id));
    const customers = findByText(ownCustomers(call), call.body.keyword)
      .filter((customer) => !reports.some((report) => blocksReport(call.records, report, customer)))
      .sort(newestFirst);
    return paginate(customers, call.body, ({ id, name, sex, phones }) => ({
      id,
      name,
      sex,
      tel: phones.join(',') || null,
    }));
  },

  /** Estates to choose from in the form for a customer's requirements. */
  'POST /house/new/custom/list': ({ records, account, body }) => {
    // The form sends the city as a region value, while estates are searched by city code. An
    // unknown value gives an undefined code.
    const cityCode = regionCities.find(({ value }) => value === body.cityAreaId)?.code;
    const { houseName, countryAreaId, tradeAreaIds = [] } = body;
    const query = { cityCode, countryAreaId, searchText: houseName };
    const estates = findEstates(records.estates, query, account.userId).filter(
      ({ tradeArea }) => tradeAreaIds.length === 0 || tradeAreaIds.includes(tradeArea.value),
    );
    return paginate(estates, body, ({ id, name }) => ({ id, houseId: id, houseName: name }));
  },
};
