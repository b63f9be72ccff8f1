/**
 * Types a two-level choice, where a parent's children may be missing.
 */
export interface CascadeItem {
  value: string | number;
  label: string;
}

export interface CascadeParent extends CascadeItem {
  children?: readonly CascadeItem[] | null;
}
