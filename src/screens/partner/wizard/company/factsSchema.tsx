import { isFilled } from '@/component/forms/validation';
import { trimmed } from '@/data/partner/company/form';
import type { CompanyFacts, CompanyForm } from '@/data/partner/company/types';
import { actions } from '@/store/Actions';
import { isRegionComplete, type RegionRows } from '@/utils/regionChoice';
import { regionRow } from '../regionRow';
import { schemaOf } from '../schemaOf';

/** The company's basic data and address. */
export const factsSchema = schemaOf<CompanyForm, keyof CompanyFacts>({
  name: { kind: 'text', key: 'name', title: '公司名称', maxLength: 32, isRequired: true },
  legalPersonName: {
    kind: 'text',
    key: 'legalPersonName',
    title: '公司法人',
    maxLength: 10,
    isRequired: true,
  },
  invoiceHead: { kind: 'text', key: 'invoiceHead', title: '发票抬头', maxLength: 100, isRequired: true },
  taxpayersNo: { kind: 'code', key: 'taxpayersNo', title: '纳税人识别号', maxLength: 20, isRequired: true },
  legalPersonMobile: { kind: 'phone', key: 'legalPersonMobile', title: '联系电话', isRequired: true },
  proveType: { kind: 'link', key: 'proveType', title: '证件类型', text: () => '身份证' },
  idCardSn: { kind: 'code', key: 'idCardSn', title: '身份证号', maxLength: 18, isRequired: true },
  region: regionRow({ slice: 'company', onRowsChange: (rows) => actions.updateCompanyForm({}, rows) }),
  address: { kind: 'text', key: 'address', title: '具体地址', maxLength: 32, isRequired: true },
});

/** Whether the first step is complete. Area and trade area are only required if shown. */
export const areFactsFilled = (form: CompanyForm, rows: RegionRows) =>
  isFilled(factsSchema, trimmed(form)) && isRegionComplete(form.region, rows);
