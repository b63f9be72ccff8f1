import type { CascadeItem, CascadeParent } from '@/utils/cascade';

type Key<State> = keyof State & string;

/** Where a choice is kept in the state, which may be a slice of the store or belong to the screen. */
export interface Field<State> {
  /** The choice that the open panel shows. */
  pending: Key<State>;
  /** The choice in force. The same key as `pending` makes every tap count at once. */
  applied: Key<State>;
  /** What stands for no choice; also the choice after "重置" and after a tap on the chosen entry. */
  none?: unknown;
  /** The choice after "重置", where that isn't none. */
  afterReset?: unknown;
  /** "重置" leaves the choice alone. */
  keptOnReset?: boolean;
}

/** Entries of which one or several are chosen. */
export interface ChoiceGroup<State> extends Field<State> {
  regions?: undefined;
  calendar?: undefined;
  title?: string;
  /** A group without entries isn't shown. */
  options: readonly object[] | ((state: State) => readonly object[] | null | undefined);
  /** The field of an entry that is shown. */
  text: string;
  /** The field of an entry that is kept as the choice. Without it, the entry's position is kept. */
  valueField?: string;
  multiple?: boolean;
  /** The pending choice is a list also where one entry is all that can be chosen. */
  listed?: boolean;
  /** The field of an entry that is kept in force, where it isn't what is kept pending. */
  keeps?: string;
  /** More fields of the entry in force, by the keys that hold them. */
  alsoKeeps?: Partial<Record<Key<State>, string>>;
  /** What the keys in force hold then without a choice. */
  keepsNone?: unknown;
  /** Tiles in a row. */
  column?: number;
  /** The position that is marked while nothing is chosen. */
  markedWithoutChoice?: number;
  /** The request's fields. `first` is the first of the chosen `entries`, in the shape that the options have. */
  query?(first: object | undefined, entries: object[]): object;
}

/** A district and one of its trade areas, each kept as its record; an empty record is no choice. */
export interface RegionGroup<State> {
  options?: undefined;
  calendar?: undefined;
  regions: (state: State) => readonly CascadeParent[] | null | undefined;
  district: Field<State>;
  tradeArea: Field<State>;
  /** With a district alone, "selector" keeps "不限" as the trade area and "cascader" keeps none. */
  picker: 'selector' | 'cascader';
  query?(district: Partial<CascadeItem>, tradeArea: Partial<CascadeItem>): object;
}

/** A range of days, kept as a list of none, one or two. */
export interface DayGroup<State> extends Field<State> {
  options?: undefined;
  regions?: undefined;
  calendar: true;
  /** A second tap on the first day makes it the last one too. */
  sameDayTwice?: boolean;
  query?(days: string[]): object;
}

export type FilterGroup<State> = ChoiceGroup<State> | RegionGroup<State> | DayGroup<State>;

export interface FilterPanel<State> {
  name: string;
  caption: string;
  groups: readonly FilterGroup<State>[];
  /** In points. Without it the panel is as high as its groups. */
  height?: number;
  /** A list instead of grids, without a footer: a tap applies the choice and closes the panel. */
  list?: boolean;
  icon?: 'triangle' | 'filter';
  captionColor?: string;
  /** A range of days stands beside the other panels instead of at the left. */
  atEnd?: boolean;
  /** As in the definition, for this panel alone. */
  opening?: 'applied' | 'pending';
  /** The text of the choice in force, shown instead of the caption. By default a single group's entry. */
  label?: (state: State) => string | null | undefined;
  /** Where a long label is cut. */
  ellipsizeMode?: 'head' | 'middle' | 'tail';
  /** By default a label is highlighted, and a "filter" icon while any choice is in force. */
  isHighlighted?: (state: State) => boolean;
}

/** Everything about the filters of a list: its menu, panels, chips and query come from here. */
export interface FilterDefinition<State> {
  panels: readonly FilterPanel<State>[];
  /** An opened panel shows the choices in force, or what was last chosen in it. */
  opening: 'applied' | 'pending';
  /** What is left of the choices in a panel that closes without "确定". */
  leaving: 'applied' | 'pending';
  /** The keys of the choices in force in the order of their chips. By default the order of the groups. */
  chipOrder?: readonly Key<State>[];
}
