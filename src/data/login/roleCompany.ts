import { AppStorage } from '@/core/AppStorage';
import { AccountApi } from './AccountApi';

/** Stores the city company for which the user works in the present role. */
export async function loadRoleCompany() {
  const company = await AccountApi.getUserCity();
  AppStorage.save('roleCompanyInfo', {
    cityCompanyId: company?.cityCompanyId,
    cityCompanyName: company?.cityCompanyName,
  });
  return company;
}
