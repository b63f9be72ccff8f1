import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';

/** Opens the estate's album, by default at its first picture. `picture` counts from 1 across categories. */
export const openAlbum = ({ houseId, houseFloorPhotos }: HouseState, category = 0, picture = 0) =>
  NavigationService.goPage(
    {
      data: houseFloorPhotos,
      houseId,
      indexI: category,
      indexII: picture,
      title: '楼盘相册',
      issale: false,
      isShowAllButton: true,
    },
    'ImageWatch',
  );
