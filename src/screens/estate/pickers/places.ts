export interface MapSearchPlace {
  id: string;
  name?: string | null;
  /** In metres, possibly with thousands separators. */
  distance?: string | null;
  district?: string | null;
  address?: string | null;
  /** Longitude and latitude, separated by a comma. */
  location?: string | null;
}

/** Empty for a text that isn't a number. A missing distance counts as 0. */
export function formatDistance(distance: string | null | undefined) {
  const metres = Number((distance ?? '').replaceAll(',', ''));
  if (Number.isNaN(metres)) return '';
  return metres > 1000 ? `${(metres / 1000).toFixed(2)}km` : `${metres.toFixed(2)}m`;
}
