import { ApiPaths } from '@/core/ApiPaths';
import { httpRequest } from '@/core/httpRequest';
import type { PersonDetail } from '@/core/routes';

export const CertificationApi = {
  certifiedPersonDetail: (params: { userId: string | null }, isShowLoading = false) =>
    httpRequest<PersonDetail | null | undefined>({
      url: ApiPaths.POST_GET_CERTIFIED_DETAIL,
      method: 'POST',
      params,
      isShowLoading,
    }),
};
