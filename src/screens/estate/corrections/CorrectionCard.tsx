/*
 * Shows a correction as a card in a list and opens its detail page on a tap. Its status sets the
 * look: a pending correction carries a tag, and a settled one is covered by a pale veil with a
 * stamp.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordCard } from '@/component/records/RecordCard';
import { Stamp } from '@/component/records/Stamp';
import { Tag, tagColors } from '@/component/records/Tag';
import { NavigationService } from '@/core/NavigationService';
import { isPending, isSettled, pendingLook } from '@/data/estate/corrections/correctionStatus';
import type { CorrectionListRow } from '@/data/estate/corrections/types';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface CorrectionCardProps {
  correction: CorrectionListRow;
  /** Whether the card is in the list of the user's own corrections. */
  isMine: boolean;
}

/**
 * The text of a tag is also its key, so the names in one correction should differ. Without a name
 * list the row of tags stays empty, and the time keeps its place at the right.
 */
export const CorrectionCard = ({ correction, isMine }: CorrectionCardProps) => (
  <RecordCard
    title={correction.houseName}
    tag={isPending(correction) ? pendingLook : undefined}
    rows={[
      { label: '楼盘地址', value: correction.houseAddress },
      { label: '纠错编号', value: correction.correctNum },
    ]}
    onPress={() => {
      // The detail page passes this status to `useRowStatus` together with the one it loads.
      // `isMine` travels as `enterIsMy`, which there selects the contact shown and withholds the
      // action.
      const { id: correctId, correctStatus: status } = correction;
      NavigationService.goPage({ correctId, status, enterIsMy: isMine }, 'ErrorCorrectionDetail');
    }}
  >
    <View style={styles.foot}>
      <View style={styles.tags}>
        {correction.correctTypeNameList?.map((text) => (
          <Tag key={text} text={text} {...tagColors.role} />
        ))}
      </View>
      <Text style={styles.time}>{correction.correctSubmitTime}</Text>
    </View>
    {isSettled(correction) && (
      <View style={styles.cover}>
        <Stamp word="处理完成" style={styles.stamp} />
      </View>
    )}
  </RecordCard>
);

/**
 * In `tags`, wrapping moves a tag that doesn't fit to a second row, beyond the fixed height, so it
 * vanishes whole instead of being cut through. `cover` is positioned absolutely and takes no
 * space, and it lets touches pass to what lies beneath.
 */
const styles = StyleSheet.create({
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(24),
  },
  /** One row; tags that don't fit are hidden. */
  tags: {
    flex: 1,
    height: scaleTextHeight(36),
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scaleSize(12),
    overflow: 'hidden',
  },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  cover: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(255,255,255,0.6)',
    pointerEvents: 'none',
  },
  stamp: { position: 'absolute', top: 0, right: 0, width: scaleSize(140), height: scaleSize(140) },
});
