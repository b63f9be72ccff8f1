/*
 * Tests how estate staff maintain cooperating agencies and bind them to estates. `open` starts a
 * new backend and acts as the operator throughout, and `list` returns the matching agencies of the
 * first 100.
 */
import type { AgencyDetail, AgencyItem } from '../src/data/cooperativeCompany/types';
import { type Page, testBackend } from './testBackend';

const open = () => {
  const { records, as } = testBackend();
  const list = (query: object) =>
    as('operator')<Page<AgencyItem>>('POST /company/cooperative/getCompanyList', {
      size: 100,
      ...query,
    }).data;
  return { records, as: as('operator'), list };
};

test('an agency is saved once, changed by its id, and keeps its accounts', () => {
  const { as, list } = open();
  const companyList = [{ bankCode: '苏州银行', bankName: '', bankNumber: '62', isDefault: true }];
  // The bank account is a default that the agency's own `companyList` would replace. The detail
  // returns the accounts as `bankList`, which is why the last check compares that field.
  const save = (agency: AgencyDetail) =>
    as('POST /company/cooperative/addCooperativeCompany', { companyList, ...agency });
  save({ name: '晴川代理' });
  expect(() => save({ name: '晴川代理' })).toThrow('已存在');
  const id = list({ companyNameList: '晴川' })[0]?.id ?? '';
  const read = () => as<AgencyDetail>('GET /company/cooperative/getCompanyDetail', { id });
  // The detail read back contains the id, which turns this save into a change of the existing
  // agency. The first save had no id and created it.
  save({ ...read(), name: '晴川新房' });
  expect(read()).toMatchObject({ id, name: '晴川新房', isValid: true, bankList: companyList });
});

test('an estate gets a valid agency, or none', () => {
  const { as, list, records } = open();
  const estate = records.estates[0];
  const bind = (cooperativeCompanyId = '') =>
    as('GET /company/cooperative/bindingCompany', { newHouseId: estate?.id, cooperativeCompanyId });
  // Leaves out the estate's present agency, as binding that one again would prove nothing.
  const other = list({ status: true }).find(({ id }) => id !== estate?.agency.id);
  bind(other?.id);
  expect(estate?.agency.name).toBe(other?.name);
  expect(() => bind(list({ status: false })[0]?.id)).toThrow('已无效');
  // Called without an id, the endpoint removes the agency, and the estate then shows an empty
  // name.
  bind();
  expect(estate?.agency.name).toBe('');
});
