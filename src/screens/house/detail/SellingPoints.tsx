/*
 * Shows an estate's selling points as a row of icon buttons, with the pictures or the text of the
 * chosen one below. The selected index is the only state: a button sets it, and the content
 * follows from it. The "more" button and a tap on the text lead to the page with all points, while
 * a tap on a picture opens the image viewer.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';
import type { SellingPoint } from '@/data/house/types';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { openImages } from '../album/imageViewer';
import { Picture } from './Picture';
import { Row } from './Row';
import { Section } from './Section';

export function SellingPoints({ house: { houseId, houseSellingPoint } }: { house: HouseState }) {
  // An index rather than the point itself, as points have no id. It's also the key of `Content`,
  // so choosing another point mounts it anew and its picture row starts at the left again instead
  // of keeping the old scroll position.
  const [selectbutton, setSelectbutton] = useState(0);
  // Undefined if the list is empty or has become shorter than the index; then no content is
  // rendered.
  const selected = houseSellingPoint[selectbutton];
  const openAll = () =>
    NavigationService.goPage({ estateSellings: houseSellingPoint, houseId }, 'RealeSellingPoint');
  return (
    <Section title="楼盘卖点" onMore={openAll}>
      <Row style={styles.points}>
        {houseSellingPoint.map((point, index) => (
          <PointButton
            // biome-ignore lint/suspicious/noArrayIndexKey: selling points have no id
            key={index}
            point={point}
            isSelected={index === selectbutton}
            isFirst={index === 0}
            onPress={() => setSelectbutton(index)}
          />
        ))}
      </Row>
      {selected && <Content key={selectbutton} point={selected} houseId={houseId} onPressText={openAll} />}
    </Section>
  );
}

interface PointButtonProps {
  point: SellingPoint;
  isSelected: boolean;
  /**
   * The first button has no divider on its left, so three points get two dividers.
   */
  isFirst: boolean;
  onPress: () => void;
}

function PointButton({ point, isSelected, isFirst, onPress }: PointButtonProps) {
  // The selected state has an icon of its own. With no icon the image gets no source, but its
  // fixed size still holds the space, so the titles stay level.
  const icon = isSelected ? point.activeIcon : point.icon;
  return (
    <Touchable
      onPress={onPress}
      role="tab"
      aria-selected={isSelected}
      style={[styles.point, !isFirst && styles.divided]}
    >
      <Image source={icon ? { uri: icon + config.IMAGE_SMALL } : undefined} style={styles.icon} />
      <Text style={[styles.title, isSelected && styles.selected]} numberOfLines={1}>
        {point.title}
      </Text>
    </Touchable>
  );
}

interface ContentProps {
  point: SellingPoint;
  houseId: string;
  onPressText: () => void;
}

/**
 * Pictures take precedence: the text appears only if `images` is missing, null or empty. The
 * default for `title` gives `Picture` a string for its label when the point has none.
 */
function Content({ point: { title = '', images, content }, houseId, onPressText }: ContentProps) {
  if (!images?.length) {
    return (
      <Touchable onPress={onPressText} accessibilityRole="button">
        <Text style={styles.text}>{content}</Text>
      </Touchable>
    );
  }
  // Shared by the pictures of the point. The viewer receives the full list along with a heading
  // and the estate's id.
  const open = () => openImages('楼盘卖点', images, houseId);
  return (
    <Row style={styles.pictures}>
      {images.map((image, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: pictures have no id
        <Picture key={index} url={image?.url} label={title} index={index} onPress={open} />
      ))}
    </Row>
  );
}

/**
 * `points` has less side padding than `pictures` because each button brings 20 of its own: before
 * scaling, 8 + 20 puts a button's content 28 from the edge, close to the 24 of pictures and text.
 */
const styles = StyleSheet.create({
  points: { paddingHorizontal: scaleSize(8), paddingBottom: scaleSize(16) },
  point: {
    minWidth: scaleSize(150),
    height: scaleSize(108),
    paddingHorizontal: scaleSize(20),
    alignItems: 'center',
    justifyContent: 'center',
  },
  divided: { borderLeftWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  title: { marginTop: scaleSize(8), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  selected: { fontWeight: FONT_WEIGHT, color: THEME_COLOR },
  pictures: { paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(32), gap: scaleSize(24) },
  text: {
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(44),
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
});
