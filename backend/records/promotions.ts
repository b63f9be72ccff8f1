/*
 * Builds the marketing content from the estates: banners, topic entries and posters, each tied to
 * a city code. `createPromotions` first narrows the estates to shown ones with a price, then goes
 * through `cities` for each part, so a city without such estates still gets banners and greeting
 * posters but no topic entries. The `fits` tests of `topics` decide which estates an entry lists.
 * Entries and posters refer to the given estate objects, not to copies.
 */
import { cities } from '../cities.ts';
import { picture } from '../pictures.ts';
import type { Estate } from './estates.ts';

/** A home page entry that opens a list of estates. */
export interface OperatePosition {
  id: string;
  cityCode: string;
  title: string;
  description: string;
  image: string;
  detailImage: string;
  detailUrl: string;
  estates: Estate[];
}

/** A poster, of an estate or of the platform. */
export interface Poster {
  id: string;
  image: string;
  /**
   * Null for greeting posters, which belong to no estate.
   */
  estate: Estate | null;
}

export interface PosterCategory {
  id: string;
  cityCode: string;
  name: string;
  posters: Poster[];
}

export interface Promotions {
  banners: { cityCode: string; image: string }[];
  operatePositions: OperatePosition[];
  recommendPosters: (Poster & { cityCode: string })[];
  posterCategories: PosterCategory[];
}

interface Topic {
  title: string;
  description: string;
  fits: (estate: Estate) => boolean;
}

const topics: Topic[] = [
  {
    title: '湖景臻选',
    description: '推窗见湖，步行可达的环湖步道。\n每一处都由案场实地走访，湖景楼层以现场为准。',
    fits: ({ tags }) => tags.some(({ name }) => name === '湖景'),
  },
  {
    title: '地铁沿线好房',
    description: '出门即是地铁，通勤时间看得见。',
    fits: ({ tags }) => tags.some(({ name }) => name === '近地铁'),
  },
  {
    title: '首付友好的刚需上车好房源推荐',
    description: '',
    // A price of exactly 22000 no longer fits.
    fits: ({ unitPrice }) => unitPrice > 0 && unitPrice < 22000,
  },
  {
    title: '改善大四房',
    description: '三代同堂也从容，四房起步的改善之选。',
    fits: ({ houseTypes }) => houseTypes.some(({ rooms }) => rooms >= 4),
  },
];

const greetings = ['到访有礼', '早安问候', '周末看房', '节气问候', '置业锦囊'];

export function createPromotions(estates: Estate[]): Promotions {
  const shown = estates.filter(({ isShown, unitPrice }) => isShown && unitPrice > 0);
  const of = (cityCode: string) => shown.filter((estate) => estate.cityCode === cityCode);
  // `recommendPosters` uses look 0 and puts its own id over this one, while the category posters
  // keep look 1 in theirs.
  const posterOf = (estate: Estate, look: number): Poster => ({
    id: `poster-${estate.id}-${look}`,
    image: picture('poster', estate.look, look),
    estate,
  });

  // A topic's number is taken before empty entries are filtered out, so the third topic keeps the
  // id ending in -3 even if the second has no estates in that city. The fourth topic gets no
  // `detailUrl`. Greeting categories hold 4, 7, 10 and 13 posters, and the fifth is left empty;
  // their poster ids repeat from city to city.
  return {
    banners: cities.flatMap(({ cityCode }) =>
      [1, 2, 3].map((look) => ({ cityCode, image: picture('banner', look) })),
    ),
    operatePositions: cities.flatMap(({ cityCode }) =>
      topics
        .map(({ title, description, fits }, index) => ({
          id: `position-${cityCode}-${index + 1}`,
          cityCode,
          title,
          description,
          image: picture('tile', index + 1),
          detailImage: picture('topic', index + 1),
          detailUrl: index === 3 ? '' : `/h5/topic?title=${encodeURIComponent(title)}`,
          estates: of(cityCode).filter(fits),
        }))
        .filter((position) => position.estates.length > 0),
    ),
    recommendPosters: cities.flatMap(({ cityCode }) =>
      of(cityCode)
        .slice(0, 3)
        .map((estate) => ({ ...posterOf(estate, 0), id: `location-${estate.id}`, cityCode })),
    ),
    posterCategories: cities.flatMap(({ cityCode }) => [
      {
        id: `posters-${cityCode}-estates`,
        cityCode,
        name: '热销楼盘',
        posters: of(cityCode)
          .slice(0, 23)
          .map((estate) => posterOf(estate, 1)),
      },
      ...greetings.map((name, index) => ({
        id: `posters-${cityCode}-${index + 1}`,
        cityCode,
        name,
        posters: Array.from({ length: index === 4 ? 0 : 4 + index * 3 }, (_, look) => ({
          id: `greeting-${index + 1}-${look + 1}`,
          image: picture('greeting', index + 1, look + 1),
          estate: null,
        })),
      })),
    ]),
  };
}
