import type { CompanyPerson } from '@/data/partner/company/types';
import { RegularUtil } from '@/utils/RegularUtil';

/** Returns the error message for the last person with invalid data. */
export const faultOf = (people: readonly CompanyPerson[]) =>
  people
    .map(({ userMobile, idCardSn }, position) => {
      const whose = position > 0 ? `人员${position}的` : '';
      if (userMobile && !RegularUtil.checkout_mobliePhone(userMobile)) return `请输入${whose}正确的联系电话`;
      return idCardSn && idCardSn.length < 18 ? `请输入${whose}正确的身份证号` : '';
    })
    .findLast(Boolean);
