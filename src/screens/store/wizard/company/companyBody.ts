import type { CompanyForm } from '@/state/company/reducer';
import { isAnybody } from './peopleRules';

interface Period {
  contractStartTime: string | null;
  contractEndTime: string | null;
}

/** What the steps of the company's form have filled in, as it is handed in. */
export function companyBody(form: CompanyForm, period: Period) {
  const { addCompanyInfo: company, addCompanyRelevant, addAccountArr, addCertificateInfo: papers } = form;
  return {
    isValid: 1,
    id: company.id ?? null,
    accountList: addAccountArr,
    address: company.address?.trim(),
    agreementImgs: papers.agreementImgs,
    areaCode: company.areaCode ?? '',
    businessLicense: papers.businessLicense,
    corporateAccountImg: papers.corporateAccountImg,
    idCardImg: papers.idCardImg,
    idCardSn: company.idCardSn,
    legalPersonMobile: company.legalPersonMobile,
    legalPersonName: company.legalPersonName?.trim(),
    name: company.name?.trim(),
    invoiceHead: company.invoiceHead?.trim(),
    taxpayersNo: company.taxpayersNo?.trim(),
    operateCityId: company.operateCityId ?? '',
    proveType: 1,
    tradeAreaId: company.tradeAreaId ?? '',
    userList: addCompanyRelevant.filter(isAnybody).map((person) => ({
      idcardimg: person.idCardImg,
      idcardsn: person.idCardSn,
      provetype: person.proveType,
      userMobile: person.userMobile,
      userName: person.userName,
    })),
    ...period,
  };
}
