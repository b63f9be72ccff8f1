import { NavigationService } from '@/core/NavigationService';

/** A picture's address, or a record that contains it. */
export type ViewerImage = string | { url?: string | null };

export type ViewerCategory = { title: string; images?: ViewerImage[] | null };

export const urlOf = (image: ViewerImage) => (typeof image === 'string' ? image : image?.url) ?? '';

/** The number of pictures before a category. */
export const countBefore = (categories: ViewerCategory[], category: number) =>
  categories.slice(0, category).reduce((sum, { images }) => sum + (images?.length ?? 0), 0);

/** The category of a picture, both counted from 0. */
export function categoryAt(categories: ViewerCategory[], picture: number) {
  const next = categories.findIndex((_, category) => countBefore(categories, category + 1) > picture);
  return next < 0 ? Math.max(0, categories.length - 1) : next;
}

/** Opens pictures without categories, starting with the first. */
export const openImages = (title: '楼盘卖点' | '预售证图片', images: ViewerImage[], houseId: string) =>
  NavigationService.goPage(
    { data: images, houseId, indexI: 0, indexII: 0, title, issale: true },
    'ImageWatch',
  );
