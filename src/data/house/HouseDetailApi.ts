/*
 * Sends the requests for one estate: its details, photos, news, house types and surroundings, and
 * the changes to its display and attention. Each method only puts together a path, params and
 * options for `get` or `post` and returns the promise, so no answer is kept here. Requests that
 * need just the estate's id are built by `ofHouse`. Those that change an estate also pass
 * `changes` and `sets`.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get, type ListOptions, post } from '@/core/api';
import type { PageResult } from '@/core/types';
import type {
  AlbumTab,
  BuildingCategory,
  EstateNewsItem,
  HouseTypeDetail,
  HouseTypeTab,
  NewHouseDetail,
  PosterBackground,
  SellingPoint,
  SurroundingsCategory,
  SurroundingsGroup,
  SurroundingsPoi,
} from './types';

export interface NewsQuery {
  houseId: string;
  page: number;
  size: number;
  /** 1 to 4, like `tag` in `EstateNewsItem`. */
  dynamicType: number;
}

/**
 * The first call fixes the path and options, the second supplies the id. The options are a rest
 * parameter, so `houseDetail` can leave them out while the list requests pass `isList`.
 */
const ofHouse =
  <Answer>(url: string, ...options: ListOptions<Answer>) =>
  (houseId: string) =>
    get<Answer>(url, { houseId }, ...options);

/** Requests for an estate's page and its subpages. */
export const HouseDetailApi = {
  houseDetail: ofHouse<NewHouseDetail>('/newHouse/detail'),
  floorPhotos: ofHouse<AlbumTab[]>('/newHouse/buildingPhoto', { isList: true }),
  floorSellingPoint: ofHouse<SellingPoint[]>('/newHouse/buildingSale', { isList: true }),
  /** Resolves with one page of news, without the total count. */
  houseDynamic: ({ houseId, page, size, dynamicType }: NewsQuery) =>
    get<EstateNewsItem[]>(
      '/newHouse/buildingDynamic',
      { houseId, page, size, dynamicType },
      { isList: true },
    ),
  houseFloorDetail: ofHouse<BuildingCategory[]>('/newHouse/buildingInfo', { isList: true }),
  houseTypeDetail: (modelId: string) => get<HouseTypeDetail | null>('/newHouse/houseTypeDetail', { modelId }),
  houseTypePhotos: ofHouse<HouseTypeTab[]>('/newHouse/houseTypePhoto', { isList: true }),
  // Asks for page 1 with a size of 10 and offers no way to ask for a later page.
  getPosterBackground: (houseId: string) =>
    get<PageResult<PosterBackground> | null>('/newHouse/getNewhousePoster', {
      houseId,
      subject: '',
      type: 0,
      isValid: true,
      page: 1,
      size: 10,
    }),

  locationFatherType: () =>
    get<SurroundingsCategory[]>('/estate/round/getPoiFatherType', null, { isList: true }),
  /** Resolves with the nearest places, keyed by category code. */
  locationEstateRound: (params: { id: string }) =>
    post<Record<string, SurroundingsPoi[]> | null>('/estate/round/getEstateRound', params),
  locationEstateRoundDetail: (params: { id: string }) =>
    post<Record<string, SurroundingsGroup[]> | null>('/estate/round/getEstateRoundDetail', params),

  // `sets` maps what changes to the name of the param that holds the estate's id. That is
  // `houseId` here but `newHouseId` in the attention requests, so renaming a param means changing
  // `sets` too.
  postEditHouseShowOutSite: (params: { houseId: string; isShowOutSide: boolean }) =>
    post<unknown>('/house/editShowOutSide', params, { changes: 'estates', sets: { display: 'houseId' } }),
  getAttentionAdd: (newHouseId: string) =>
    get<unknown>(
      ApiPaths.GET_ATTENTION_ADD,
      { newHouseId },
      { changes: 'estates', sets: { follow: 'newHouseId' } },
    ),
  getAttentionCancel: (newHouseId: string) =>
    get<unknown>(
      ApiPaths.GET_ATTENTION_CANCEL,
      { newHouseId },
      { changes: 'estates', sets: { follow: 'newHouseId' } },
    ),
};
