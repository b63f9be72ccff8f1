import { ApiPaths } from '@/core/ApiPaths';
import { AppStorage, currentCityCode } from '@/core/AppStorage';
import { post } from '@/core/api';
import type { PageResult } from '@/core/types';

/** A ready-made poster. Some show no estate. */
export type PosterCard = {
  imgId?: string;
  imgUrl?: string;
  newHouseId?: string | null;
  newHouseName?: string;
  /** Yuan per square metre. */
  salePrice?: string | number | null;
  /** The room counts of the estate's house types; may contain duplicates. */
  rooms?: (string | number)[] | null;
  minArea?: string | number | null;
  maxArea?: string | number | null;
  /** A key of the enumeration `houseKeeperType`. */
  houseKeeperType?: string | number;
};

export interface PosterCategory {
  id: string;
  typeName: string;
  imgList?: PosterCard[] | null;
}

export const PublicityPosterApi = {
  /** Each row is a category with all its posters. */
  getPublicityPosterList: (params: { page: number; size: number }) =>
    post<PageResult<PosterCategory>>(ApiPaths.POST_PUBLICITY_POSTER_LIST, {
      ...params,
      cityCode: currentCityCode(),
      areaCode: AppStorage.get('cityData')?.areaCode ?? '',
    }),
};
