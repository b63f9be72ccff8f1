/** What the map search finds. */
export interface MapSearchPlace {
  id: string;
  name?: string | null;
  /** In metres, perhaps with thousands separators. */
  distance?: string | null;
  district?: string | null;
  address?: string | null;
  /** The longitude, a comma and the latitude. */
  location?: string | null;
}

/** Nothing for what is no number. */
export function formatDistance(distance: string | null | undefined) {
  const metres = Number((distance ?? '').replaceAll(',', ''));
  if (Number.isNaN(metres)) return '';
  return metres > 1000 ? `${(metres / 1000).toFixed(2)}km` : `${metres.toFixed(2)}m`;
}
