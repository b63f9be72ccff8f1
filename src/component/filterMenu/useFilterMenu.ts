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
  /** Holds the choices, and whatever the definition reads beside them. */
  state: State;
  /** Writes one key of the state: a `fieldSetter`, or what is as good. */
  change(key: never, value: never): void;
  /** The name of the open panel. */
  open: string | undefined;
  /**
   * An opened panel takes the place of the one that was open. A panel counts as open as soon as it is asked for,
   * so whatever closes panels or opens something else in their place also ends the wait for one.
   */
  onOpenChange: (name: string, isOpen: boolean) => void;
  /** Fetches what a panel offers. The panel shows after it, and not when it fails. */
  beforeOpen?: (name: string) => Promise<unknown> | undefined;
  /** The creator of a slice that empties a panel. Without it, and for a range of days, the menu writes key by key. */
  reset?: (name: string) => void;
  /** The choices in force are new: the list reloads. `state` already holds them. */
  onApply: (state: State) => void;
}

export interface FilterMenu<State> {
  definition: FilterDefinition<State>;
  state: State;
  open: string | undefined;
  /** The open panel doesn't show yet: what it offers is on its way. */
  isLoading: boolean;
  chips: FilterChip<State>[];
  toggle: (panel: FilterPanel<State>) => void;
  /** Writes choices of the open panel. */
  choose: (panel: FilterPanel<State>, choices: Partial<State>) => void;
  reset: (panel: FilterPanel<State>) => void;
  confirm: (panel: FilterPanel<State>) => void;
  /** A panel has left the screen. */
  closed: (panel: FilterPanel<State>) => void;
  removeChip: (chip: FilterChip<State>) => void;
}

/** Runs the filters of a list. Where the choices and the open panel are kept is up to the screen. */
export function useFilterMenu<State extends object>(
  definition: FilterDefinition<State>,
  options: FilterMenuOptions<State>,
): FilterMenu<State> {
  const { state, open, onOpenChange, onApply } = options;
  const [taps] = useState(latestOnly);
  const [loading, setLoading] = useState<string>();
  /** For what goes on after a wait; empty once the screen is gone. */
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
    // A refusal has been told by the request; a failed transport has not.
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
      // The panel can still be touched while it leaves.
      if (open !== panel.name) return;
      onOpenChange(panel.name, false);
      apply(copyChoices(panel, state, 'pending', 'applied'));
    },
    closed(panel) {
      // The menu has closed the panel itself, or the user has opened it again while it was leaving.
      if (open !== panel.name || loading === panel.name) return;
      if (definition.leaving === 'applied') takeBack(panel, state);
      onOpenChange(panel.name, false);
    },
    removeChip: (chip) => apply(chip.without),
  };
}

/** For choices that only their screen needs. Those of a list in the store lie in its slice. */
export function useFilterState<State extends object>(
  definition: FilterDefinition<State>,
  others?: Partial<State>,
) {
  const [state, setState] = useState(() => ({ ...initialChoices(definition), ...others }) as State);
  const change = (key: keyof State & string, value: unknown) =>
    setState((former) => ({ ...former, [key]: value }));
  return [state, change] as const;
}
