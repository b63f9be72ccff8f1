/*
 * Registers the customer pages: what params each one takes and how its module is loaded. The
 * declaration adds the params to the shared route types, while `customerPages` maps the same names
 * to loaders. A new page needs an entry in both.
 */
import type { Pages } from '@/core/routes';
import type { ServerRecord } from '@/core/types';

/**
 * One option on the selection page. `key` identifies it there, and `value` is the text shown and,
 * for the demand form, stored.
 */
export interface SelectItem {
  key: number;
  value: string;
}

/**
 * Merges into the existing `RouteParams` interface instead of replacing it, so names must not
 * clash with other pages' names.
 */
declare module '@/core/routes' {
  interface RouteParams {
    /** editing needs `id`, `uploadType` 1 and `mainData`; adding a visitor needs `sourceId` and `scene` */
    AddCustomer:
      | undefined
      | {
          id?: string;
          uploadType?: number;
          mainData?: ServerRecord;
          isEnterFromVisitor?: boolean;
          sourceId?: string;
          scene?: string | number;
        };
    /** adding needs `custom`; editing needs `uploadType` 1, `customId` and `mainData` */
    AddCustomersDemand:
      | undefined
      | {
          custom?: ServerRecord;
          scene?: string | number;
          sourceId?: string;
          uploadType?: number;
          customId?: string;
          mainData?: ServerRecord;
        };
    /** `id`: the customer's, or with `isVisitor` the visitor's */
    CustomerDetail: undefined | { id?: string; isVisitor?: boolean; referer?: string };
    /**
     * Both are required, unlike the params of the detail page above.
     */
    BasicMoreInfo: { id: string; data: ServerRecord };
    AddFollow: { customId: string };
    CustomFollow: { customId: string };
    CustomerInvalid: { customId: string };
    /**
     * Opened by the demand form's multiple-choice fields. The result comes back through a
     * callback, so these params hold a function and can't be serialised.
     */
    SelectMoreView: {
      title: string;
      data: SelectItem[];
      /** initially chosen keys; '' for none */
      defaultValue?: number[] | '';
      /**
       * The demand form passes the field's key here, such as `floor`.
       */
      Type: string;
      /**
       * Callers may ignore `type`; the demand form does.
       */
      morecallBack: (items: SelectItem[], type: string) => void;
      selectLimit?: number | '';
    };
    /**
     * City and trade areas narrow the estates on offer. The callback reports name and id together,
     * as the form stores both.
     */
    SelectMoreHouseView: {
      seeHouseCallBack: (name: string, id: string) => void;
      cityAreaId: string;
      countryAreaId: string;
      /**
       * May be empty if no area has been chosen.
       */
      tradeAreaIds: string[];
    };
    VisitorManager: undefined;
    VisitorManagerDetail: { id: string };
    CustomerPool: undefined;
    CustomerPoolDetail: { id: string };
    CustomerReportDetail: { reportId: string };
    CustomerTakeLookDetail: { add?: boolean; id: string; reportId: string };
    /**
     * All three ids are required, as a subscription is addressed together with its report and
     * visit.
     */
    CustomeSubscribeDetail: { id: string; reportId: string; takeLookId: string };
    /**
     * Both are optional: `CustomerAgent` treats missing customers as an empty list. The names are
     * needed for the message about customers who are already assigned.
     */
    CustomerAgent: {
      storeId?: string;
      customers?: { id: string; name?: string | null }[];
    };
  }
}

/**
 * Each module is imported when its loader is called, not when this table is read. `satisfies`
 * checks the entries against `Pages` but keeps the exact page names in the type. Entries that need
 * `noSwipeBack` use the object form, the others are bare loaders.
 */
export const customerPages = {
  AddCustomer: { load: () => import('./form/AddCustomer'), noSwipeBack: true },
  AddCustomersDemand: { load: () => import('./form/AddCustomersDemand'), noSwipeBack: true },
  CustomerDetail: () => import('./detail/CustomerDetail'),
  BasicMoreInfo: () => import('./detail/BasicMoreInfo'),
  AddFollow: { load: () => import('./notes/AddFollow'), noSwipeBack: true },
  CustomFollow: () => import('./notes/CustomFollow'),
  CustomerInvalid: () => import('./detail/CustomerInvalid'),
  SelectMoreView: { load: () => import('./form/SelectMoreView'), noSwipeBack: true },
  SelectMoreHouseView: () => import('./form/SelectMoreHouseView'),
  VisitorManager: () => import('./visitors/VisitorManager'),
  VisitorManagerDetail: () => import('./visitors/VisitorManagerDetail'),
  CustomerPool: () => import('./pool/CustomerPool'),
  CustomerPoolDetail: () => import('./pool/CustomerPoolDetail'),
  CustomerReportDetail: () => import('./deals/CustomerReportDetail'),
  CustomerTakeLookDetail: () => import('./deals/CustomerTakeLookDetail'),
  CustomeSubscribeDetail: () => import('./deals/CustomeSubscribeDetail'),
  CustomerAgent: () => import('./pool/CustomerAgent'),
} satisfies Pages;
