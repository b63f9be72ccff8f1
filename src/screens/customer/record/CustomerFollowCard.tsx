/*
 * Shows the newest notes about a customer, or one placeholder that tells why there are none. The
 * request sits in a hook that the parent calls, and its result comes back in as props. That way
 * the notes outlast the card, which is mounted only while its tab is selected.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { rowsIfLoaded } from '@/core/lists/pagedList';
import { NavigationService } from '@/core/NavigationService';
import { type RecordResult, useRecord } from '@/core/useRecord';
import { CustomerApi } from '@/data/customer/CustomerApi';
import type { CustomerFollowRecord } from '@/data/customer/types';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { CardHead } from './CardHead';

/**
 * Used as the page size, as the number of skeleton rows and as the sign that there may be more
 * notes. Changing it keeps all three in step.
 */
const NEWEST_NOTES = 3;
/**
 * A name of exactly 10 characters stays whole. "Alexander Hamilton" has 18, so it is cut at the
 * space to "Alexander..."; a 12-character name without a space keeps its first 10 and gets the
 * dots.
 */
const NAME_LENGTH = 10;

/**
 * Asks for the first page only. The id is passed to `useRecord` as well as to the request, so that
 * the result belongs to one customer.
 */
export const useNewestNotes = (customId: string) =>
  useRecord({
    id: customId,
    request: async () =>
      rowsIfLoaded(await CustomerApi.getCustomerFollowList({ page: 1, size: NEWEST_NOTES, customId })),
  });

interface CustomerFollowCardProps extends RecordResult<CustomerFollowRecord[]> {
  customId: string;
  /** Hides the card's buttons for adding a note. */
  isCustomerPool?: boolean;
}

export function CustomerFollowCard(props: CustomerFollowCardProps) {
  const { customId, record, hasFailed, reload, isCustomerPool } = props;
  // This hides the difference between "not loaded" and "loaded but empty", so the placeholders
  // below test `record` itself.
  const notes = record ?? [];
  const write = () => NavigationService.goPage({ customId }, 'AddFollow');
  // The order of the tests matters. Notes come first, so a failure never replaces notes that are
  // still in `record`. Failure comes before the missing record, since a failed first load has no
  // record either and would otherwise show the skeleton forever. Only a loaded, empty list reaches
  // the last two cases, where a pool customer gets a plain text instead of the button for writing.
  return (
    <View style={styles.card}>
      <CardHead
        title="跟进信息"
        links={[
          !isCustomerPool && { text: '写跟进', onPress: write },
          notes.length === NEWEST_NOTES && {
            text: '查看更多',
            isMore: true,
            // A full page is the only hint of further notes: 2 notes show no link, 3 show it even
            // if no fourth exists.
            onPress: () => NavigationService.goPage({ customId }, 'CustomFollow'),
          },
        ]}
      />
      {notes.map((note) => (
        <Note key={`${note.time} ${note.memo}`} {...note} />
      ))}
      {notes.length > 0 ? null : hasFailed ? (
        <Place text="加载失败，点击重新加载" onPress={reload} />
      ) : !record ? (
        <SkeletonLoader _Type="message" messageNum={NEWEST_NOTES} />
      ) : isCustomerPool ? (
        <Place text="暂无动态" />
      ) : (
        <Place text="添加跟进信息" hasIcon onPress={write} />
      )}
    </View>
  );
}

/** Cuts a long name at its first space, and to `NAME_LENGTH` characters. */
const shortName = (name: string | null | undefined) =>
  name && name.length > NAME_LENGTH ? `${name.split(' ')[0]?.slice(0, NAME_LENGTH)}...` : name;

const Note = ({ userName, time, memo }: CustomerFollowRecord) => (
  <View>
    <View style={styles.note}>
      <View style={styles.line}>
        <Text style={styles.name}>{shortName(userName)}</Text>
        <Text style={styles.time}>{time}</Text>
      </View>
      <Text style={styles.memo}>{memo}</Text>
    </View>
    <SeparatorLine type={1} />
  </View>
);

/**
 * Without `onPress` the role is undefined, so a plain message is not announced as a button.
 */
const Place = ({ text, hasIcon, onPress }: { text: string; hasIcon?: boolean; onPress?: () => void }) => (
  <Touchable style={styles.place} onPress={onPress} accessibilityRole={onPress && 'button'}>
    {hasIcon && <Image source={AppImages.customerEditImg} style={styles.icon} />}
    <Text style={styles.placeText}>{text}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  card: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  note: { paddingVertical: scaleSize(24), paddingHorizontal: scaleSize(24), gap: scaleSize(12) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  memo: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.TEXT_VVI_COLOR },
  place: { height: scaleSize(360), alignItems: 'center', justifyContent: 'center', gap: scaleSize(16) },
  icon: { width: scaleSize(56), height: scaleSize(56) },
  placeText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
