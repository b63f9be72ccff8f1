/*
 * Registers the estate pages with the router in two halves that belong together. The type half
 * adds the parameters of each page to the app-wide `RouteParams`, and the value half maps the same
 * names to functions that import the screens. A new page needs an entry in both, under the same
 * name.
 */
import type { Pages } from '@/core/routes';
import type { ServerRecord } from '@/core/types';
import type { TrackedName } from '@/utils/pageCodes';

/**
 * Merges into the interface of `@/core/routes` instead of replacing it. This works because the
 * imports above make this a module; the block exists for the type checker alone and leaves nothing
 * at run time.
 */
declare module '@/core/routes' {
  interface RouteParams {
    /** `otherPageName`: the name under which this page is tracked */
    HouseDetail: { id: string; otherPageName?: TrackedName };
    /** `data`: categories of images; with `issale`, images without categories */
    ImageWatch: {
      data: (ServerRecord | string)[];
      houseId: string;
      indexI: number;
      indexII: number;
      title: string;
      issale?: boolean;
      isShowAllButton?: boolean;
      intoType?: string;
    };
    /**
     * The whole record is passed, as the page displays it without a request of its own.
     */
    BaseNewHouse: { data: ServerRecord };
    ShareNewHouse: {
      cardData: ServerRecord;
      cardId: string;
      userInfo?: { name?: string; photoId?: string; cellPhone?: string };
    };
    /** `data`: the estate id; `houseType`: tabs with pictures, shown instead of the estate's album */
    ImageDetailView: { title: string; data: string; intoType?: string; houseType?: ServerRecord[] };
    HouseTypeDetails: { houseTypeItem: ServerRecord; houseId: string };
    /**
     * The page loads its points by `houseId`.
     */
    RealeSellingPoint: { estateSellings?: ServerRecord[]; houseId: string };
    RealEstateTrends: { id: string };
    FloorInformation: { houseId: string };
    VrLink: { vrUrl: string };
    /** `data`: the estate id */
    HouseTypeList: { title: string; data: string; intoType?: string };
    /**
     * `name` is the fallback for notes without a name, both in the shared text and in the name of
     * the downloaded document.
     */
    EstateNotesDetail: { noteOutputVO: ServerRecord; name: string };
    HouseAround: {
      houseId: string;
      title: string;
      location: { latitude: number; longitude: number };
      /** `typeCode` of the tab that is open at first */
      tabIndex: string;
      /**
       * The tabs themselves; `tabIndex` refers to one of them by code, not by position.
       */
      houseAroundTab: { typeCode: string; typeName: string }[];
      /** groups of places by category code */
      houseAroundDetail: Record<string, ServerRecord[]>;
    };
    /**
     * `undefined` in the union lets the page be opened without parameters, so its screen has to
     * cope with having none.
     */
    PublicityPosterPreview: undefined | { imgUrl?: string; title?: string; cardData?: ServerRecord };
    PublicityPosterList: undefined;
    RecommendPosterDetail: { locationId?: string; newHouseId?: string };
  }
}

/**
 * Each value is a function, so a screen's module is loaded when the function is called and not
 * when this table is. `satisfies` checks the table against `Pages` but keeps its exact keys in the
 * type, which an annotation would widen.
 */
export const housePages = {
  HouseDetail: () => import('./detail/HouseDetail'),
  ImageWatch: () => import('./album/ImageWatch'),
  BaseNewHouse: () => import('./notes/BaseNewHouse'),
  ShareNewHouse: () => import('./share/ShareNewHouse'),
  ImageDetailView: () => import('./album/ImageDetailView'),
  HouseTypeDetails: () => import('./types/HouseTypeDetails'),
  RealeSellingPoint: () => import('./news/RealeSellingPoint'),
  RealEstateTrends: () => import('./news/RealEstateTrends'),
  FloorInformation: () => import('./buildings/FloorInformation'),
  VrLink: () => import('./VrLink'),
  HouseTypeList: () => import('./types/HouseTypeList'),
  EstateNotesDetail: () => import('./notes/EstateNotesDetail'),
  HouseAround: () => import('./around/HouseAround'),
  PublicityPosterPreview: () => import('./posters/PublicityPosterPreview'),
  PublicityPosterList: () => import('./posters/PublicityPosterList'),
  RecommendPosterDetail: () => import('./posters/RecommendPosterDetail'),
} satisfies Pages;
