/*
 * Loads an estate's selling points without the empty ones.
 */
import { HouseDetailApi } from './HouseDetailApi';
import type { SellingPoint } from './types';

/**
 * A point needs a picture or text to stay; null gives an empty list.
 */
export const withContent = (points?: SellingPoint[] | null) =>
  (points ?? []).filter(({ images, content }) => images?.length || content);

export const getSellingPoints = (houseId: string) =>
  HouseDetailApi.floorSellingPoint(houseId).then(withContent);
