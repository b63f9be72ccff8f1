/*
 * Shows the estate's photos by category in a tab strip. A tap on a photo opens the viewer at that
 * photo, and the section's "more" action opens the page with the whole album.
 */
import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';
import { countBefore } from '../album/imageViewer';
import { openAlbum } from './albumViewer';
import { HouseImageTabStrip } from './HouseImageTabStrip';
import { Picture } from './Picture';
import { Section } from './Section';

export function Album({ house }: { house: HouseState }) {
  const { houseId, houseFloorPhotos, houseFloorPhotosTotal } = house;
  // A category without images stays as an empty one, because `category` indexes both this array
  // and `houseFloorPhotos`. The viewer's position counts from 1: with 3 photos before the
  // category, index 2 gives 6.
  const categories = houseFloorPhotos.map(({ title, images }) => ({ title, items: images ?? [] }));
  return (
    <Section
      title={`楼盘相册(${houseFloorPhotosTotal})`}
      onMore={() =>
        NavigationService.goPage({ title: '楼盘相册', data: houseId, intoType: 'more' }, 'ImageDetailView')
      }
    >
      <HouseImageTabStrip
        data={categories}
        renderItem={(url, index, category) => (
          <Picture
            url={url}
            label={categories[category]?.title ?? ''}
            index={index}
            onPress={() => openAlbum(house, category, countBefore(houseFloorPhotos, category) + index + 1)}
          />
        )}
      />
    </Section>
  );
}
