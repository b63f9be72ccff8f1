import type { ToldValue } from '@/component/forms/fields';
import type { RegionChoice } from '@/utils/regionChoice';

/** What fields are called. What has no title is known by another field. */
export type Titles<Values> = Partial<Record<keyof Values, string>>;

export const regionTitles: Titles<RegionChoice> = {
  cityName: '运营城市',
  areaName: '区',
  tradeAreaName: '商圈',
};

/** A text, or the addresses of photos. */
export function told(value: unknown): ToldValue {
  if (Array.isArray(value)) return { photos: value };
  const text = String(value ?? '');
  return /^(https?:)?\//.test(text) ? { photos: [text] } : { text };
}
