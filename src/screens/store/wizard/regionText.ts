/*
 * Joins the region's names, skipping empty ones: "A - C" without an area.
 */
import type { RegionChoice } from '@/utils/regionChoice';

export const regionText = ({ cityName, areaName, tradeAreaName }: RegionChoice) =>
  [cityName, areaName, tradeAreaName].filter(Boolean).join(' - ');
