/*
 * Converts a customer's demand between the backend's record and the form's state, where everything
 * but the trade areas is a text. `demandFormOf` fills the form and `demandOf` builds the record to
 * send. The two must undo each other, or saving an unedited form would alter the demand.
 */
import type { CustomerDemand } from '@/data/customer/types';
import { demandTexts } from '@/utils/demandTexts';

/** A row to choose a trade area in. Before the choice, `id` is empty. */
export interface TradeAreaRow {
  key: number;
  id: string;
  name: string;
}

type Kind = 'houseCheckoutType' | 'propertyType' | 'propertyPurpose' | 'paymentMode';
type RangeEnd = `${'firstPayBudget' | 'totalBudget' | 'square' | 'rooms'}${'From' | 'To'}`;
type Text =
  'cityId' | 'cityCode' | 'cityName' | 'decoration' | 'face' | 'floor' | 'wantBuilding' | 'estateId';

/** A customer's demand as the form edits it: choices are stored as their displayed texts. */
export interface CustomDemandForm extends Record<Kind | RangeEnd | Text, string> {
  id: string;
  tradeArr: TradeAreaRow[];
}

export const emptyCustomDemand: CustomDemandForm = {
  id: '',
  firstPayBudgetFrom: '',
  firstPayBudgetTo: '',
  totalBudgetFrom: '',
  totalBudgetTo: '',
  squareFrom: '',
  squareTo: '',
  roomsFrom: '',
  roomsTo: '',
  cityId: '',
  cityCode: '',
  cityName: '',
  tradeArr: [],
  houseCheckoutType: '',
  propertyType: '',
  wantBuilding: '',
  estateId: '',
  propertyPurpose: '',
  paymentMode: '',
  decoration: '',
  face: '',
  floor: '',
};

/** The backend's codes are positions in these lists, counted from 1. */
const kinds = {
  houseCheckoutType: demandTexts.roomTypes,
  propertyType: demandTexts.propertyTypes,
  propertyPurpose: demandTexts.purposes,
  paymentMode: demandTexts.paymentModes,
};

const eachKind = <Value>(value: (kind: Kind, texts: string[]) => Value) =>
  Object.fromEntries(
    Object.entries(kinds).map(([kind, texts]) => [kind, value(kind as Kind, texts)]),
  ) as Record<Kind, Value>;

const MORE_ROOMS = '5居以上';
/**
 * '3' becomes '3居' and '6' becomes '5居以上'. An empty text stays empty because `&&` returns it.
 */
const roomsText = (rooms: string) => (Number(rooms) > 5 ? MORE_ROOMS : rooms && `${rooms}居`);
/**
 * '5居以上' needs its own case, as its first character would give 5 instead of 6.
 */
const roomsCode = (text: string) => (text === MORE_ROOMS ? '6' : text.charAt(0));

export function demandFormOf(demand: CustomerDemand): CustomDemandForm {
  const { tradeArr: _, ...noTexts } = emptyCustomDemand;
  // The keys come from the empty form, so other fields of the demand, such as `customerId`, are
  // dropped. Null becomes an empty text.
  const texts = Object.fromEntries(
    (Object.keys(noTexts) as (keyof typeof noTexts)[]).map((key) => [key, String(demand[key] ?? '')]),
  ) as typeof noTexts;
  const names = demand.tradeInfo?.split(',') ?? [];
  // `texts` goes first so that the later entries replace its raw codes and room numbers. Code 2
  // picks the second label; null, 0 or an unknown code picks none and gives an empty text.
  return {
    ...texts,
    roomsFrom: roomsText(texts.roomsFrom),
    roomsTo: roomsText(texts.roomsTo),
    ...eachKind((kind, labels) => labels[Number(demand[kind]) - 1] ?? ''),
    tradeArr: (demand.tradeId?.split(',') ?? [])
      .filter(Boolean)
      .map((id, key) => ({ key, id, name: names[key] ?? '' })),
  };
}

export function demandOf({ tradeArr, ...form }: CustomDemandForm, customerId = ''): CustomerDemand {
  // Ids and names are joined from the same filtered rows, which keeps their positions equal.
  const tradeAreas = tradeArr.filter(({ id }) => id);
  // The position plus 1 is the code: the second label gives 2. A text not in the list gives -1 + 1
  // = 0, sent as null.
  return {
    ...form,
    customerId,
    roomsFrom: roomsCode(form.roomsFrom),
    roomsTo: roomsCode(form.roomsTo),
    ...eachKind((kind, labels) => labels.indexOf(form[kind]) + 1 || null),
    tradeId: tradeAreas.map(({ id }) => id).join(),
    tradeInfo: tradeAreas.map(({ name }) => name).join(),
  };
}
