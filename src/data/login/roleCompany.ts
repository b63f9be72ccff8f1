import { AppStorage } from '@/core/AppStorage';
import { AccountApi } from './AccountApi';

/** Loads and stores the city company of the user's current role. */
export async function loadRoleCompany() {
  const company = await AccountApi.getUserCity();
  AppStorage.save('roleCompanyInfo', {
    cityCompanyId: company?.cityCompanyId,
    cityCompanyName: company?.cityCompanyName,
  });
  return company;
}
