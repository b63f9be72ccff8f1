/*
 * Derives everything a filter menu needs from its definition and the list's state. Each filter
 * field exists twice in the state: pending is what the panels edit, applied is what the request
 * and the chips go by. The functions don't change the state; those that alter choices return a
 * partial state for the caller to merge. Regions have two fields, other groups one, and fieldsOf
 * evens that out for the rest.
 */
import type {
  ChoiceGroup,
  Field,
  FilterDefinition,
  FilterGroup,
  FilterPanel,
  RegionGroup,
} from './definition';

type Entry = Record<string, unknown>;
type Side = 'pending' | 'applied';

export const isRegion = <State>(group: FilterGroup<State>): group is RegionGroup<State> => !!group.regions;

/**
 * 0 and false count as filled, while {} and [] count as empty.
 */
const isEmpty = (value: unknown) =>
  value == null || value === '' || (typeof value === 'object' && Object.keys(value).length === 0);

/**
 * The district must come before the trade area, because regionChips relies on that order. A none
 * given in the definition replaces the default {}.
 */
function fieldsOf<State>(group: FilterGroup<State>): Field<State>[] {
  if (isRegion(group))
    return [
      { none: {}, ...group.district },
      { none: {}, ...group.tradeArea },
    ];
  return [{ ...group, none: noChoice(group) }];
}

/**
 * Only undefined gets a default, so a none of null or 0 is kept as defined.
 */
export const noChoice = <State>({ none, multiple }: ChoiceGroup<State>) =>
  none === undefined ? (multiple ? [] : null) : none;

const panelFields = <State>(panel: FilterPanel<State>) => panel.groups.flatMap((group) => fieldsOf(group));

const patchOf = <State>(entries: [keyof State, unknown][]) => Object.fromEntries(entries) as Partial<State>;

/**
 * From pending to applied it puts the edits in force; the other way round it discards them.
 */
export const copyChoices = <State>(panel: FilterPanel<State>, state: State, from: Side, to: Side) =>
  patchOf<State>(panelFields(panel).map((field) => [field[to], state[field[from]]]));

/**
 * Touches the pending side only, so the applied choices stay in force. Fields with keptOnReset are
 * missing from the patch and keep their value.
 */
export const resetChoices = <State>(panel: FilterPanel<State>) =>
  patchOf<State>(
    panelFields(panel)
      .filter(({ keptOnReset }) => !keptOnReset)
      .map(({ pending, none }) => [pending, none]),
  );

/** The state of a list that nobody has filtered yet. */
export const withoutChoices = <State>({ panels }: FilterDefinition<State>) =>
  patchOf<State>(
    panels.flatMap(panelFields<State>).flatMap(({ pending, applied, none }) => [
      [pending, none],
      [applied, none],
    ]),
  );

export const optionsOf = <State>({ options }: ChoiceGroup<State>, state: State) =>
  ((typeof options === 'function' ? options(state) : options) ?? []) as readonly Entry[];

/** The entries in force, each with the key that stands for it. */
function chosenEntries<State>(group: ChoiceGroup<State>, state: State) {
  const { by } = group;
  const options = optionsOf(group, state);
  const held: unknown = state[group.applied];
  return (Array.isArray(held) ? held : [held]).flatMap((key) => {
    // With by, the state holds the value of that option field; without it, the option's index, so
    // 0 means the first option. Null turns into -1, which finds nothing. A key with no matching
    // option is dropped, and so reaches neither the request nor the chips.
    const entry = by ? options.find((option) => option[by] === key) : options[key ?? -1];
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
        // An unset field arrives as {}, so the query can read its properties without a null check.
        return group.query?.(state[group.district.applied] ?? {}, state[group.tradeArea.applied] ?? {});
      }
      const entries = chosenEntries(group, state).map(({ entry }) => entry);
      // Single choice groups can use the first argument, which is undefined when nothing is
      // chosen; multiple ones use the whole array.
      return group.query?.(entries[0], entries);
    }),
  );
  // Groups without a query give undefined, which Object.assign skips. If two groups set the same
  // key, the later one wins.
  return Object.assign({}, ...parts);
}

export interface FilterChip<State> {
  key: string;
  text: string;
  /** The changes of the state that take the choice back. */
  without: Partial<State>;
}

/** One chip for each choice in force. The choice that stands for none has no chip. */
export function filterChips<State>(definition: FilterDefinition<State>, state: State): FilterChip<State>[] {
  const chips = definition.panels.flatMap(({ groups }) =>
    groups.flatMap((group) => (isRegion(group) ? regionChips(group, state) : choiceChips(group, state))),
  );
  const { chipOrder } = definition;
  if (!chipOrder) return chips;
  // Also selects: chips of a field that chipOrder doesn't name are left out.
  return chipOrder.flatMap((applied) => chips.filter((chip) => chip.applied === applied));
}

function choiceChips<State>(group: ChoiceGroup<State>, state: State) {
  const { applied, pending, text } = group;
  const none = noChoice(group);
  return chosenEntries(group, state)
    .filter(({ key }) => key !== none)
    .map(({ key, entry }) => {
      const held: unknown = state[applied];
      // Removing 2 from [1, 2, 3] leaves [1, 3]. When the last one goes, the field returns to none
      // instead of an empty array.
      const others = Array.isArray(held) ? held.filter((other) => other !== key) : [];
      const rest = others.length > 0 ? others : none;
      return {
        applied,
        key: `${applied}.${key}`,
        text: String(entry[text]),
        without: patchOf<State>([
          [pending, rest],
          [applied, rest],
        ]),
      };
    });
}

/** A trade area can't stay without its district. */
function regionChips<State>(group: RegionGroup<State>, state: State) {
  const fields = fieldsOf(group);
  return fields.flatMap(({ applied }, index) => {
    const record = state[applied] as { label?: string } | null;
    if (isEmpty(record)) return [];
    // Slicing from the chip's own index clears both fields for the district (0) and just the trade
    // area for index 1.
    const removed = fields.slice(index).flatMap((field): [keyof State, unknown][] => [
      [field.pending, field.none],
      [field.applied, field.none],
    ]);
    return { applied, key: applied, text: record?.label ?? '', without: patchOf<State>(removed) };
  });
}

/** What the menu shows for a panel. */
export function cellOf<State>(panel: FilterPanel<State>, state: State) {
  const { caption, icon = 'triangle' } = panel;
  const label = panel.label ? panel.label(state) : icon === 'triangle' ? onlyChoice(panel, state) : undefined;
  // The panel's own answer wins, even when it is false. Otherwise a triangle cell lights up when
  // it has a label, and any other when at least one applied field is filled.
  const isHighlighted =
    panel.isHighlighted?.(state) ??
    (icon === 'triangle' ? !!label : panelFields(panel).some(({ applied }) => !isEmpty(state[applied])));
  return { text: label || caption, icon, isHighlighted };
}

/**
 * Looks at the panel's first group only. Two choices read "A、B"; none gives an empty string, for
 * which cellOf shows the caption.
 */
function onlyChoice<State>({ groups: [group] }: FilterPanel<State>, state: State) {
  if (!group || isRegion(group)) return undefined;
  return chosenEntries(group, state)
    .map(({ entry }) => String(entry[group.text]))
    .join('、');
}
