/*
 * Maps a stored poster to its card for the app, and tells whether a poster may be shown. Without
 * an estate it always counts as advertised, and its card has just an id and an image.
 */
import type { PosterCard } from '../src/data/house/PublicityPosterApi.ts';
import type { Poster } from './records/promotions.ts';

/** Posters of offline estates aren't shown. */
export const isAdvertised = ({ estate }: Poster) => !estate || estate.isShown;

export const posterCard = ({ id, image, estate }: Poster): PosterCard => {
  const areas = estate?.houseTypes.map(({ area }) => area) ?? [];
  return {
    imgId: id,
    imgUrl: image,
    ...(estate && {
      newHouseId: estate.id,
      newHouseName: estate.name,
      salePrice: String(estate.unitPrice),
      rooms: estate.houseTypes.map(({ rooms }) => rooms),
      minArea: Math.min(...areas),
      maxArea: Math.max(...areas),
      houseKeeperType: estate.propertyType,
    }),
  };
};
