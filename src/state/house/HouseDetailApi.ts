/*
 * Maps each request of an estate's pages to a path, its parameters and the type of its answer.
 * Reads that need just the estate's id are built by `ofHouse`; the others spell out their
 * parameters. Reads are typed as possibly null, so callers have to supply the empty value
 * themselves.
 */
import { ApiPaths } from '@/core/ApiPaths';
import { get, post } from '@/core/api';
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
  /** 1 to 4, as `tag` of the news. */
  dynamicType: number;
}

/**
 * Curried so that the path and answer type are fixed once and the id comes later:
 * `ofHouse<AlbumTab[]>('/newHouse/buildingPhoto')('7')` sends `{ houseId: '7' }`.
 */
const ofHouse =
  <Answer>(url: string) =>
  (houseId: string) =>
    get<Answer | null>(url, { houseId });

/** The requests of an estate's page and of the pages below it. */
export const HouseDetailApi = {
  houseDetail: ofHouse<NewHouseDetail>('/newHouse/detail'),
  floorPhotos: ofHouse<AlbumTab[]>('/newHouse/buildingPhoto'),
  floorSellingPoint: ofHouse<SellingPoint[]>('/newHouse/buildingSale'),
  /** The page comes as bare rows. */
  houseDynamic: ({ houseId, page, size, dynamicType }: NewsQuery) =>
    get<EstateNewsItem[] | null>('/newHouse/buildingDynamic', { houseId, page, size, dynamicType }),
  houseFloorDetail: ofHouse<BuildingCategory[]>('/newHouse/buildingInfo'),
  // Keyed by the house type's id, not the estate's, so `ofHouse` can't build it.
  houseTypeDetail: (modelId: string) => get<HouseTypeDetail | null>('/newHouse/houseTypeDetail', { modelId }),
  houseTypePhotos: ofHouse<HouseTypeTab[]>('/newHouse/houseTypePhoto'),
  // Asks for page 1 with size 10 and nothing further; the rows are in `data` of the answer, unlike
  // the bare rows of `houseDynamic`.
  getPosterBackground: (houseId: string) =>
    get<PageResult<PosterBackground> | null>('/newHouse/getNewhousePoster', {
      houseId,
      subject: '',
      type: 0,
      isValid: true,
      page: 1,
      size: 10,
    }),

  locationFatherType: () => get<SurroundingsCategory[] | null>('/estate/round/getPoiFatherType'),
  /** Both answer by category code. */
  locationEstateRound: (params: { id: string }) =>
    post<Record<string, SurroundingsPoi[]> | null>('/estate/round/getEstateRound', params),
  locationEstateRoundDetail: (params: { id: string }) =>
    post<Record<string, SurroundingsGroup[]> | null>('/estate/round/getEstateRoundDetail', params),

  postEditHouseShowOutSite: (params: { houseId: string; isShowOutSide: boolean }) =>
    post<unknown>('/house/editShowOutSide', params, { changes: 'estates' }),
  // Sent with `get`, yet it carries the same `changes` mark as the post above.
  getAttentionAdd: (newHouseId: string) =>
    get<unknown>(ApiPaths.GET_ATTENTION_ADD, { newHouseId }, { changes: 'estates' }),
  getAttentionCancel: (newHouseId: string) =>
    get<unknown>(ApiPaths.GET_ATTENTION_CANCEL, { newHouseId }, { changes: 'estates' }),
};
