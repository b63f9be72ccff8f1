/*
 * Lists, shows, creates and edits agencies, switches their validity and ties them to estates.
 * `findAgency` turns an id into the stored object or throws, and the handlers change that object
 * in place. Estates refer to the same objects, so an edit shows there at once. Viewing, editing
 * and binding use different grants, and the plain list of ids and names checks none.
 */
import { randomUUID } from 'node:crypto';
import type { AgencyDetail, AgencyItem } from '../../src/data/cooperativeCompany/types.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { managedEstate } from '../estateAccess.ts';
import { type Agency, noAgency } from '../records/agencies.ts';

function findAgency({ records }: Call, id: unknown): Agency {
  const agency = records.agencies.find((entry) => entry.id === id);
  if (!agency) throw new ApiError('代理商不存在');
  return agency;
}

/**
 * Also forms the base of `agencyDetail`, so a field added here appears in both replies.
 */
const agencyRow = (agency: Agency): AgencyItem => ({
  id: agency.id,
  name: agency.name,
  isValid: agency.isValid,
  contacts: agency.contactName,
  contactsMobile: agency.contactPhone,
  remarks: agency.remarks,
});

const agencyDetail = (agency: Agency): AgencyDetail => ({
  ...agencyRow(agency),
  directIssue: agency.isDirect ? 1 : 0,
  socialCreditCode: agency.creditCode,
  invoiceHead: agency.invoiceHead,
  taxpayerIdentificationNumber: agency.taxNumber,
  address: agency.address,
  bankList: agency.accounts,
});

/**
 * False and 0 count as real filters, so a status of false still selects the invalid agencies.
 */
const isOpen = (filter: unknown) => filter === undefined || filter === null || filter === '';
const holds = (texts: string[], word: unknown) =>
  isOpen(word) || texts.some((text) => text.toLowerCase().includes(String(word).toLowerCase()));

function agencyList(call: Call) {
  requireGrant(call, 'cooperativeCompanyBtn');
  const { records, body } = call;
  // The conditions all have to hold. `companyNameList` searches name, contact, phone and address,
  // while `companyName` searches the name alone. A `directIssue` of 1 selects direct agencies, and
  // another non-empty value such as 0 selects the rest.
  return paginate(
    records.agencies.filter(
      ({ name, isValid, isDirect, contactName, contactPhone, address }) =>
        (isOpen(body.status) || isValid === body.status) &&
        (isOpen(body.directIssue) || isDirect === (body.directIssue === 1)) &&
        holds([name, contactName, contactPhone, address], body.companyNameList) &&
        holds([name], body.companyName),
    ),
    body,
    agencyRow,
  );
}

function saveAgency(call: Call) {
  requireGrant(call, 'cooperativeCompanyAddCompanyBtn');
  const { records, body } = call;
  if (!body.name) throw new ApiError('请填写代理名称');
  // Skips the agency being edited, so it can be saved under its present name. The comparison is
  // exact, and invalid agencies block a name, too.
  if (records.agencies.some(({ id, name }) => name === body.name && id !== body.id))
    throw new ApiError('代理商名称已存在');
  // A save replaces all these fields, so an optional one left out of the request is emptied. `id`
  // and `isValid` are left out here so that editing can't change them.
  const facts = {
    name: body.name,
    isDirect: body.directIssue === 1,
    creditCode: body.socialCreditCode ?? '',
    invoiceHead: body.invoiceHead ?? '',
    taxNumber: body.taxpayerIdentificationNumber ?? '',
    address: body.address ?? '',
    contactName: body.contacts ?? '',
    contactPhone: body.contactsMobile ?? '',
    remarks: body.remarks ?? '',
    accounts: body.companyList ?? [],
  };
  // Assigning into the existing object keeps the references held by estates intact. New agencies
  // start as valid and go to the top of the list.
  if (body.id) Object.assign(findAgency(call, body.id), facts);
  else records.agencies.unshift({ id: randomUUID(), isValid: true, ...facts });
}

function changeValidity(call: Call) {
  requireGrant(call, 'cooperativeCompanyAddCompanyBtn');
  // Query values are strings, hence '1'. Any other value, or none, asks for invalidation.
  const isValid = call.query.queryType === '1';
  const agency = findAgency(call, call.query.id);
  if (agency.isValid === isValid) throw new ApiError(isValid ? '该代理商已有效' : '该代理商已无效');
  // Estates already bound to the agency keep it after it becomes invalid.
  agency.isValid = isValid;
}

/** An empty `cooperativeCompanyId` removes the estate's agency. */
function bindEstate(call: Call) {
  const { newHouseId = '', cooperativeCompanyId } = call.query;
  const estate = managedEstate(call, 'cooperativeCompanyChangeBtn', newHouseId);
  const agency = cooperativeCompanyId ? findAgency(call, cooperativeCompanyId) : noAgency;
  // An invalid agency can't be newly bound, but sending the one the estate already has passes.
  if (!agency.isValid && agency !== estate.agency) throw new ApiError('该代理商已无效');
  estate.agency = agency;
}

export const agencyEndpoints: EndpointTable = {
  /** Agents may read this list, too, because they filter their orders by agency. */
  'GET /company/cooperative/getCompanyInfoList': ({ records }) =>
    records.agencies.map(({ id, name }) => ({ key: id, value: name })),
  'POST /company/cooperative/getCompanyList': agencyList,
  'GET /company/cooperative/getCompanyDetail': (call) => {
    requireGrant(call, 'cooperativeCompanyBtn');
    return agencyDetail(findAgency(call, call.query.id));
  },
  'POST /company/cooperative/addCooperativeCompany': saveAgency,
  'GET /company/cooperative/invalidCompany': changeValidity,
  'GET /company/cooperative/bindingCompany': bindEstate,
};
