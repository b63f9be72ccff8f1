/*
 * Translates filter choices between the pending fields, which a panel edits, and the applied
 * fields, by which the list is filtered, and derives the request's query, the chips and the panel
 * button from the applied ones. State is never changed here: functions return partial states for
 * the caller to merge. Regions and calendars hold their values directly, while an option group
 * holds option indices or, with `valueField`, option values. `entriesAt` resolves these to
 * entries, and `chosenEntries` does so for the applied side.
 */
import type {
  ChoiceGroup,
  DayGroup,
  Field,
  FilterDefinition,
  FilterGroup,
  FilterPanel,
  RegionGroup,
} from './definition';

type Entry = Record<string, unknown>;
type Side = 'pending' | 'applied';

export const isRegion = <State>(group: FilterGroup<State>): group is RegionGroup<State> => !!group.regions;

export const isCalendar = <State>(group: FilterGroup<State>): group is DayGroup<State> => !!group.calendar;

/**
 * Zero and false are not empty, so a choice stored as index 0 still counts.
 */
const isEmpty = (value: unknown) =>
  value == null || value === '' || (typeof value === 'object' && Object.keys(value).length === 0);

function fieldsOf<State>(group: FilterGroup<State>): Field<State>[] {
  if (isRegion(group))
    return [
      { none: {}, ...group.district },
      { none: {}, ...group.tradeArea },
    ];
  return [{ ...group, none: noChoice(group) }];
}

/**
 * An explicit `none` wins, even if it is null. Otherwise the result has the shape of the pending
 * field: an array where several values can be held, else null.
 */
export const noChoice = <State>(group: ChoiceGroup<State> | DayGroup<State>) => {
  if (group.none !== undefined) return group.none;
  return isCalendar(group) || group.multiple || group.pendingIsArray ? [] : null;
};

export const daysOf = <State>({ applied }: DayGroup<State>, state: State) =>
  (state[applied] ?? []) as string[];

/** Returns the state changes that apply `entry`. Without `entry`, they clear the applied choice. */
function keptOf<State>(
  { applied, appliedField, moreAppliedFields, appliedNone }: ChoiceGroup<State>,
  entry?: Entry,
) {
  // Maps state fields to entry fields, such as `{ priceStart: 'start', priceEnd: 'end' }`. An
  // entry from 0 to 100 then gives `{ priceStart: 0, priceEnd: 100 }`. Every key is present even
  // if its value is undefined, so merging the result overwrites an older choice.
  const fields = { [applied]: appliedField, ...moreAppliedFields } as Record<keyof State, string>;
  return patchOf<State>(
    Object.entries(fields).map(([key, field]) => [
      key as keyof State,
      entry ? entry[field as string] : appliedNone,
    ]),
  );
}

const panelFields = <State>(panel: FilterPanel<State>) => panel.groups.flatMap((group) => fieldsOf(group));

const patchOf = <State>(entries: [keyof State, unknown][]) => Object.fromEntries(entries) as Partial<State>;

export const copyChoices = <State>(panel: FilterPanel<State>, state: State, from: Side, to: Side) =>
  Object.assign({}, ...panel.groups.map((group) => copyGroup(group, state, from, to))) as Partial<State>;

function copyGroup<State>(group: FilterGroup<State>, state: State, from: Side, to: Side): Partial<State> {
  // Both sides of these groups hold the same kind of value, so it is copied as it is.
  if (isRegion(group) || isCalendar(group) || !group.appliedField)
    return patchOf(fieldsOf(group).map((field) => [field[to], state[field[from]]]));
  // Only the first pending entry is applied. If nothing matches, `keptOf` gets no entry and clears
  // the applied fields.
  if (to === 'applied') return keptOf(group, entriesAt(group, state, state[group.pending])[0]?.entry);
  // Copies the applied key if possible. `options` may not contain the applied entry.
  const keys =
    group.appliedField === group.valueField
      ? [state[group.applied]].filter((key) => key !== group.appliedNone)
      : chosenEntries(group, state).map(({ key }) => key);
  // `??` keeps index 0, which `||` would replace with the empty choice.
  return patchOf([[group.pending, group.pendingIsArray ? keys : (keys[0] ?? noChoice(group))]]);
}

/**
 * Changes pending fields only, so the list stays filtered as before until the choices are copied
 * to the applied side. `afterReset` may name a value other than `none`.
 */
export const resetChoices = <State>(panel: FilterPanel<State>) =>
  Object.assign(
    {},
    ...panel.groups.map((group) =>
      patchOf<State>(
        fieldsOf(group)
          .filter(({ keptOnReset }) => !keptOnReset)
          .map(({ pending, none, afterReset = none }) => [pending, afterReset]),
      ),
    ),
  ) as Partial<State>;

/** Returns the state in which nothing is chosen. */
export const initialChoices = <State>({ panels }: FilterDefinition<State>) =>
  Object.assign(
    {},
    ...panels.map((panel) => {
      const none = patchOf<State>(panelFields(panel).map((field) => [field.pending, field.none]));
      // Derives the applied fields from the empty pending ones, so both sides agree from the
      // start. If `options` is a function, it may be called here with a state that has only this
      // panel's pending fields.
      return { ...none, ...copyChoices(panel, none as State, 'pending', 'applied') };
    }),
  ) as Partial<State>;

export const optionsOf = <State>({ options }: ChoiceGroup<State>, state: State) =>
  ((typeof options === 'function' ? options(state) : options) ?? []) as readonly Entry[];

/** Returns the options of `group` by which the list is now filtered. */
function chosenEntries<State>(group: ChoiceGroup<State>, state: State) {
  const { applied, valueField, appliedField } = group;
  if (!appliedField) return entriesAt(group, state, state[applied]);
  const options = optionsOf(group, state);
  // Compares `appliedField` alone, so of several options that share its value the first one wins.
  // Without a match the index is -1, for which `entriesAt` finds nothing.
  const index = options.findIndex((option) => option[appliedField] === state[applied]);
  return entriesAt(group, state, valueField ? options[index]?.[valueField] : index);
}

function entriesAt<State>(group: ChoiceGroup<State>, state: State, held: unknown) {
  const { valueField } = group;
  const options = optionsOf(group, state);
  return (Array.isArray(held) ? held : [held]).flatMap((key) => {
    // A null or undefined index becomes -1, which no array has, so it selects nothing. Keys
    // without an option are dropped.
    const entry = valueField ? options.find((option) => option[valueField] === key) : options[key ?? -1];
    return entry ? { key, entry } : [];
  });
}

/** The filter fields of the list's request. */
export function filterQuery<State>(
  { panels }: FilterDefinition<State>,
  state: State,
): Record<string, unknown> {
  const parts = panels.flatMap(({ groups }) =>
    groups.map((group) => {
      if (isRegion(group)) {
        return group.query?.(state[group.district.applied] ?? {}, state[group.tradeArea.applied] ?? {});
      }
      if (isCalendar(group)) return group.query?.(daysOf(group, state));
      const entries = chosenEntries(group, state).map(({ entry }) => entry);
      // The first argument is undefined when nothing is chosen, so a group's `query` must cope
      // with that.
      return group.query?.(entries[0], entries);
    }),
  );
  // Groups without a `query` contribute undefined, which `Object.assign` skips. If two groups set
  // the same field, the later one wins.
  return Object.assign({}, ...parts);
}

export interface FilterChip<State> {
  key: string;
  text: string;
  /** The fields to set in the list's state when the user removes the chip. */
  without: Partial<State>;
}

/** Returns the chips of the applied choices. Days, and entries that mean no choice, have none. */
export function filterChips<State>(definition: FilterDefinition<State>, state: State): FilterChip<State>[] {
  const chips = definition.panels.flatMap(({ groups }) =>
    groups.flatMap((group) => {
      if (isCalendar(group)) return [];
      return isRegion(group) ? regionChips(group, state) : choiceChips(group, state);
    }),
  );
  const { chipOrder } = definition;
  if (!chipOrder) return chips;
  // With a `chipOrder`, chips of fields that it doesn't list are left out.
  return chipOrder.flatMap((applied) => chips.filter((chip) => chip.applied === applied));
}

function choiceChips<State>(group: ChoiceGroup<State>, state: State) {
  const { applied, pending, text } = group;
  const none = noChoice(group);
  return chosenEntries(group, state)
    .filter(({ key }) => key !== none)
    .map(({ key, entry }) => {
      const held: unknown = state[applied];
      const others = Array.isArray(held) ? held.filter((other) => other !== key) : [];
      // Taking `a` from `['a', 'b']` leaves `['b']`; taking the last value, or a single one,
      // restores `none`. The chip sets the pending field as well, so the panel doesn't keep
      // showing the removed choice.
      const rest = others.length > 0 ? others : none;
      return {
        applied,
        key: `${applied}.${key}`,
        text: String(entry[text]),
        without: {
          ...patchOf<State>([[pending, rest]]),
          ...(group.appliedField ? keptOf(group) : { [applied]: rest }),
        },
      };
    });
}

/** The district's chip also removes the trade area. */
function regionChips<State>(group: RegionGroup<State>, state: State) {
  const fields = fieldsOf(group);
  return fields.flatMap(({ applied }, index) => {
    const record = state[applied] as { label?: string } | null;
    if (isEmpty(record)) return [];
    // Relies on `fieldsOf` listing the district first: index 0 clears both fields, index 1 only
    // the trade area.
    const removed = fields.slice(index).flatMap((field): [keyof State, unknown][] => [
      [field.pending, field.none],
      [field.applied, field.none],
    ]);
    return { applied, key: applied, text: record?.label ?? '', without: patchOf<State>(removed) };
  });
}

/** Returns text and icon of the button in `FilterBar` that opens the panel, and whether it is highlighted. */
export function cellOf<State>(panel: FilterPanel<State>, state: State) {
  const { caption, icon = 'triangle' } = panel;
  const label = panel.label ? panel.label(state) : icon === 'triangle' ? onlyChoice(panel, state) : undefined;
  // The panel's own verdict comes first. Otherwise a triangle button is highlighted when it has a
  // label, and other buttons when an applied field isn't empty.
  const isHighlighted =
    panel.isHighlighted?.(state) ??
    (icon === 'triangle' ? !!label : panelFields(panel).some(({ applied }) => !isEmpty(state[applied])));
  return { text: label || caption, icon, isHighlighted };
}

/**
 * Looks at the panel's first group only. With nothing chosen, the joined text is empty, so
 * `cellOf` falls back to the caption.
 */
function onlyChoice<State>({ groups: [group] }: FilterPanel<State>, state: State) {
  if (!group || isRegion(group)) return undefined;
  if (isCalendar(group)) return daysOf(group, state).join(' ~ ');
  return chosenEntries(group, state)
    .map(({ entry }) => String(entry[group.text]))
    .join('、');
}
