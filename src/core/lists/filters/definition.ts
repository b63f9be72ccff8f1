import type { CascadeItem, CascadeParent } from '@/utils/cascade';

type Key<State> = keyof State & string;

/** Where the state keeps a choice. The state is a slice of the store or belongs to the screen. */
export interface Field<State> {
  /** Name of the state's field for the choice in the open panel. */
  pending: Key<State>;
  /** Name of the state's field with the applied choice. It may be the same field as `pending`. */
  applied: Key<State>;
  /** The value that means no choice. */
  none?: unknown;
  /** What "重置" sets `pending` to; by default, `none`. */
  afterReset?: unknown;
  /** Whether "重置" leaves the choice alone. */
  keptOnReset?: boolean;
}

/** Entries of which one can be chosen, or several with `multiple`. */
export interface ChoiceGroup<State> extends Field<State> {
  regions?: undefined;
  calendar?: undefined;
  title?: string;
  /** A group without entries isn't shown. */
  options: readonly object[] | ((state: State) => readonly object[] | null | undefined);
  /** The entry's field that is shown to the user, such as `name`. */
  text: string;
  /** The entry's field stored in `pending`, such as `key`. By default, the entry's index is stored. */
  valueField?: string;
  multiple?: boolean;
  /** For a group with a single choice: whether `pending` stores it in an array. */
  pendingIsArray?: boolean;
  /** Field of the chosen entry that is stored in `applied`. By default, `applied` is a copy of `pending`. */
  appliedField?: string;
  /** `{ end: 'priceEnd' }` also copies the chosen entry's `priceEnd` to the state's `end`. */
  moreAppliedFields?: Partial<Record<Key<State>, string>>;
  /** The value of `applied` while nothing is chosen. Only used with `appliedField`. */
  appliedNone?: unknown;
  /** Tiles per row. */
  column?: number;
  /** The index of the entry that is marked while nothing is chosen. */
  markedWithoutChoice?: number;
  /**
   * Returns fields for the list's request. `entries` are the chosen options, `first` is the first of them.
   */
  query?(first: object | undefined, entries: object[]): object;
}

/** A district and one of its trade areas, each stored as an object; `{}` means no choice. */
export interface RegionGroup<State> {
  options?: undefined;
  calendar?: undefined;
  regions: (state: State) => readonly CascadeParent[] | null | undefined;
  district: Field<State>;
  tradeArea: Field<State>;
  /** What a tap on a district stores as the trade area: "selector" stores "不限", "cascader" `{}`. */
  picker: 'selector' | 'cascader';
  query?(district: Partial<CascadeItem>, tradeArea: Partial<CascadeItem>): object;
}

/** A range of days, stored as an array: the first and last day, a single day, or empty. */
export interface DayGroup<State> extends Field<State> {
  options?: undefined;
  regions?: undefined;
  calendar: true;
  /** Whether a second tap on the first day makes it the last day, too. */
  sameDayTwice?: boolean;
  query?(days: string[]): object;
}

export type FilterGroup<State> = ChoiceGroup<State> | RegionGroup<State> | DayGroup<State>;

export interface FilterPanel<State> {
  name: string;
  caption: string;
  groups: readonly FilterGroup<State>[];
  /** In points. By default, the panel is as high as its content, up to a limit. */
  height?: number;
  /** Shows a list instead of grids, without a footer: a tap applies the choice and closes the panel. */
  list?: boolean;
  icon?: 'triangle' | 'filter';
  captionColor?: string;
  /** In `FilterBar`, moves a date filter from the left to the other filters. */
  atEnd?: boolean;
  /** Overrides the definition's `opening` for this panel. */
  opening?: 'applied' | 'pending';
  /**
   * Shown instead of the caption. By default, the applied choice of the first group, unless that is a region
   * or the icon is "filter".
   */
  label?: (state: State) => string | null | undefined;
  ellipsizeMode?: 'head' | 'middle' | 'tail';
  /**
   * Whether the cell is highlighted. By default, while it has a label; with a "filter" icon, while any choice
   * is applied.
   */
  isHighlighted?: (state: State) => boolean;
}

/** The filters of a list. The filter menu, its panels, the chips and the query are derived from this. */
export interface FilterDefinition<State> {
  panels: readonly FilterPanel<State>[];
  /** Whether a reopened panel shows choices made without "确定": "pending" shows them, "applied" doesn't. */
  opening: 'applied' | 'pending';
  /**
   * What happens to choices made without "确定" when the hardware back button or a tap beside the panel
   * closes it: "pending" keeps them, "applied" undoes them.
   */
  leaving: 'applied' | 'pending';
  /** Only these applied choices are shown as chips, in this order. */
  chipOrder?: readonly Key<State>[];
}
