import { useLayoutEffect, useRef, useState } from 'react';
import {
  copyChoices,
  type FilterChip,
  filterChips,
  initialChoices,
  isCalendar,
  resetChoices,
} from '@/core/lists/filters/choices';
import type { FilterDefinition, FilterPanel } from '@/core/lists/filters/definition';
import { NETWORK_ERROR_TEXT, shownErrorMessage } from '@/core/requestErrors';
import { latestOnly } from '@/utils/latestOnly';
import { Toast } from '../zvComponent/overlays/Toast';

interface FilterMenuOptions<State> {
  /** The user's choices in all panels, and any other values that the `FilterDefinition` reads. */
  state: State;
  /** Sets one field of `state`. */
  change(key: never, value: never): void;
  /** The name of the open panel. */
  open: string | undefined;
  /** Runs when a panel opens or closes. Must update `open`. */
  onOpenChange: (name: string, isOpen: boolean) => void;
  /** Loads a panel's options. The panel appears afterwards, or not at all if this fails. */
  beforeOpen?: (name: string) => Promise<unknown> | undefined;
  /** Replaces the menu's own reset of a panel's choices. Never runs for panels with date ranges. */
  reset?: (name: string) => void;
  /** Reloads the list. Receives the state with the newly applied choices. */
  onApply: (state: State) => void;
}

export interface FilterMenu<State> {
  definition: FilterDefinition<State>;
  state: State;
  open: string | undefined;
  /** Whether the open panel is still hidden, since its options are loading. */
  isLoading: boolean;
  chips: FilterChip<State>[];
  toggle: (panel: FilterPanel<State>) => void;
  /** Changes the panel's choices. A panel with `list` also applies them and closes. */
  choose: (panel: FilterPanel<State>, choices: Partial<State>) => void;
  reset: (panel: FilterPanel<State>) => void;
  confirm: (panel: FilterPanel<State>) => void;
  /** Must be called once a panel has closed. */
  closed: (panel: FilterPanel<State>) => void;
  removeChip: (chip: FilterChip<State>) => void;
}

/** State and actions of a list's filter menu. The caller keeps the choices and the open panel. */
export function useFilterMenu<State extends object>(
  definition: FilterDefinition<State>,
  options: FilterMenuOptions<State>,
): FilterMenu<State> {
  const { state, open, onOpenChange, onApply } = options;
  const [taps] = useState(latestOnly);
  const [loading, setLoading] = useState<string>();
  /** The latest `options`, to read after an `await`; undefined once unmounted. */
  const latest = useRef<FilterMenuOptions<State>>(undefined);
  useLayoutEffect(() => {
    latest.current = options;
    return () => {
      latest.current = undefined;
    };
  });

  const write = (choices: Partial<State>) => {
    for (const [key, value] of Object.entries(choices)) options.change(key as never, value as never);
  };
  const apply = (choices: Partial<State>) => {
    write(choices);
    onApply({ ...state, ...choices });
  };

  const hasDays = (panel: FilterPanel<State>) => panel.groups.some(isCalendar);
  const takeBack = (panel: FilterPanel<State>, choices: State) =>
    write(copyChoices(panel, choices, 'applied', 'pending'));

  const show = (panel: FilterPanel<State>, choices: State) => {
    if ((panel.opening ?? definition.opening) === 'applied') takeBack(panel, choices);
  };

  const toggle = async (panel: FilterPanel<State>) => {
    const { signal } = taps.start();
    setLoading(undefined);
    if (open === panel.name) return onOpenChange(panel.name, false);
    const preparation = options.beforeOpen?.(panel.name);
    if (!preparation) show(panel, state);
    onOpenChange(panel.name, true);
    if (!preparation) return;

    setLoading(panel.name);
    const failure = await preparation.then(
      () => undefined,
      (error) => ({ error }),
    );
    if (signal.aborted) return;
    setLoading(undefined);
    const now = latest.current;
    if (now?.open !== panel.name) return;
    if (!failure) return show(panel, now.state);
    now.onOpenChange(panel.name, false);
    // The request itself shows no message for a network error.
    if (!shownErrorMessage(failure.error)) Toast.show(NETWORK_ERROR_TEXT);
  };

  return {
    definition,
    state,
    open,
    isLoading: loading !== undefined && loading === open,
    chips: filterChips(definition, state),
    toggle,
    choose(panel, choices) {
      if (!panel.list) return write(choices);
      onOpenChange(panel.name, false);
      apply({ ...choices, ...copyChoices(panel, { ...state, ...choices }, 'pending', 'applied') });
    },
    reset: (panel) =>
      options.reset && !hasDays(panel) ? options.reset(panel.name) : write(resetChoices(panel)),
    confirm(panel) {
      // Ignores a second tap while the panel is closing.
      if (open !== panel.name) return;
      onOpenChange(panel.name, false);
      apply(copyChoices(panel, state, 'pending', 'applied'));
    },
    closed(panel) {
      // The menu has already closed this panel, or the user has just opened it again.
      if (open !== panel.name || loading === panel.name) return;
      if (definition.leaving === 'applied') takeBack(panel, state);
      onOpenChange(panel.name, false);
    },
    removeChip: (chip) => apply(chip.without),
  };
}

/** Keeps a list's filter choices in the screen's state. Lists in the store keep them in their slice. */
export function useFilterState<State extends object>(
  definition: FilterDefinition<State>,
  others?: Partial<State>,
) {
  const [state, setState] = useState(() => ({ ...initialChoices(definition), ...others }) as State);
  const change = (key: keyof State & string, value: unknown) =>
    setState((former) => ({ ...former, [key]: value }));
  return [state, change] as const;
}
