import { useLayoutEffect, useRef, useState } from 'react';
import type { FilterDefinition, FilterPanel } from './definition';
import { copyChoices, type FilterChip, filterChips, resetChoices, withoutChoices } from './rules';

interface FilterMenuOptions<State> {
  /** Holds the choices, and whatever the definition reads beside them. */
  state: State;
  /** Writes one key of the state. */
  change: (key: keyof State & string, value: unknown) => void;
  /** The name of the open panel. */
  open: string | undefined;
  /** An opened panel takes the place of the one that was open. */
  onOpenChange: (name: string, isOpen: boolean) => void;
  /** Fetches what a panel offers. The panel opens after it, and not when it fails. */
  beforeOpen?: (name: string) => Promise<unknown> | undefined;
  /** Clears the pending choices of a panel at once, where the state can. */
  reset?: (name: string) => void;
  /** The choices in force are new: the list reloads. `state` already holds them. */
  onApply: (state: State) => void;
}

export interface FilterMenu<State> {
  definition: FilterDefinition<State>;
  state: State;
  open: string | undefined;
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
  const taps = useRef(0);
  /** For what goes on after a wait; empty once the screen is gone. */
  const latest = useRef<FilterMenuOptions<State>>(undefined);
  useLayoutEffect(() => {
    latest.current = options;
    return () => {
      latest.current = undefined;
    };
  });

  const write = (choices: Partial<State>) => {
    for (const key of Object.keys(choices) as (keyof State & string)[]) options.change(key, choices[key]);
  };
  const apply = (choices: Partial<State>) => {
    write(choices);
    onApply({ ...state, ...choices });
  };

  const toggle = async (panel: FilterPanel<State>) => {
    taps.current += 1;
    const tap = taps.current;
    const preparation = open === panel.name ? undefined : options.beforeOpen?.(panel.name);
    if (preparation) {
      try {
        await preparation;
      } catch {
        return;
      }
    }
    const now = latest.current;
    // A later tap has decided otherwise.
    if (!now || tap !== taps.current) return;
    if (now.open === panel.name) return now.onOpenChange(panel.name, false);
    if (definition.opening === 'applied') write(copyChoices(panel, now.state, 'applied', 'pending'));
    now.onOpenChange(panel.name, true);
  };

  return {
    definition,
    state,
    open,
    chips: filterChips(definition, state),
    toggle,
    choose(panel, choices) {
      if (!panel.list) return write(choices);
      onOpenChange(panel.name, false);
      apply({ ...choices, ...copyChoices(panel, { ...state, ...choices }, 'pending', 'applied') });
    },
    reset: (panel) => (options.reset ? options.reset(panel.name) : write(resetChoices(panel))),
    confirm(panel) {
      // The panel can still be touched while it leaves.
      if (open !== panel.name) return;
      onOpenChange(panel.name, false);
      apply(copyChoices(panel, state, 'pending', 'applied'));
    },
    closed(panel) {
      // Otherwise it was closed by the menu, which has done what there is to do.
      if (open !== panel.name) return;
      if (definition.leaving === 'applied') write(copyChoices(panel, state, 'applied', 'pending'));
      onOpenChange(panel.name, false);
    },
    removeChip: (chip) => apply(chip.without),
  };
}

/** Keeps the choices in the screen: the state, and the setter for its keys. */
export function useFilterState<State extends object>(
  definition: FilterDefinition<State>,
  others?: Partial<State>,
) {
  const [state, setState] = useState(() => ({ ...withoutChoices(definition), ...others }) as State);
  const change = (key: keyof State & string, value: unknown) =>
    setState((former) => ({ ...former, [key]: value }));
  return [state, change] as const;
}
