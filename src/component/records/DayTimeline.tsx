import { isValidElement, type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { offerCall } from '@/component/useCall';
import { AppImages } from '@/component/zvComponent/images';
import { RefreshListView, type RefreshListViewProps } from '@/component/zvComponent/lists/RefreshListView';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { AppStorage } from '@/core/AppStorage';
import { Image } from '@/platform/Image';
import { DateUtil } from '@/utils/DateUtil';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Tag, type TagLook, tagColors } from './Tag';

export interface TimelineEvent {
  time?: string | null;
  /** Name of the person who acted. */
  name?: string | null;
  tags?: (TagLook | false | null | undefined)[];
  /** What happened: a text, or a view. */
  text?: ReactNode;
  phone?: string | null;
  /** The owner of `phone`, who sees no icon for calling it. */
  userId?: string | null;
}

interface DayTimelineProps<Row> extends Omit<RefreshListViewProps<Row>, 'renderItem'> {
  describe: (row: Row) => TimelineEvent;
  /** Format of the time of day. */
  timePattern?: string;
}

/** A list of events along a line, with the day above the first event of each day. */
export function DayTimeline<Row>({ describe, timePattern = 'HH:mm:ss', ...list }: DayTimelineProps<Row>) {
  const { data } = list;
  return (
    <RefreshListView
      style={styles.list}
      loaderSkeletonType="estateProgressInfo"
      {...list}
      renderItem={({ item, index }) => {
        const event = describe(item);
        const previous = data[index - 1];
        // An event without a time belongs to the day above it.
        const startsDay = !previous || !!DateUtil._diff(event.time, describe(previous).time);
        return (
          <Event
            event={event}
            day={startsDay ? DateUtil._fromNow(event.time) : ''}
            time={DateUtil._format(event.time, timePattern)}
            isFirst={!previous}
            isLast={index === data.length - 1}
          />
        );
      }}
    />
  );
}

interface EventProps {
  event: TimelineEvent;
  /** Empty unless the event is the first of its day. */
  day: string;
  time: string;
  isFirst: boolean;
  isLast: boolean;
}

const Event = ({ event, day, time, isFirst, isLast }: EventProps) => (
  <View>
    {!!day && (
      <View style={styles.dayRow}>
        <View style={[styles.rail, isFirst && styles.railStart]} />
        <Text style={styles.day}>{day}</Text>
      </View>
    )}
    <View style={styles.row}>
      <View style={[styles.rail, isLast && styles.railEnd]} />
      <Image source={AppImages.stepRoundDeep} style={styles.dot} />
      <View style={styles.content}>
        <View style={styles.head}>
          {!!time && <Text style={styles.time}>{time}</Text>}
          <Text style={styles.name} numberOfLines={1}>
            {event.name}
          </Text>
          {event.tags?.map((tag) => tag && <Tag key={tag.text} {...tagColors.role} {...tag} />)}
        </View>
        {isValidElement(event.text) ? event.text : <Text style={styles.text}>{event.text}</Text>}
      </View>
      {!!event.phone && !isSignedInUser(event.userId) && (
        <PressableIcon
          icon={AppImages.phoneIcon}
          label={`拨打${event.name ?? '电话'}`}
          size={scaleSize(40)}
          onPress={() => offerCall(event.phone)}
        />
      )}
    </View>
  </View>
);

const isSignedInUser = (userId?: string | null) =>
  !!userId && userId.toLowerCase() === AppStorage.get('userId')?.toLowerCase();

const line = { lineHeight: scaleSize(42), fontSize: TEXT_FONTSIZE.TEXT_14_SIZE };

const styles = StyleSheet.create({
  list: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  rail: {
    position: 'absolute',
    left: scaleSize(42),
    top: 0,
    bottom: 0,
    width: scaleSize(2),
    backgroundColor: LINE_COLOR.LINE_E5EDF9,
  },
  railStart: { top: scaleSize(56) },
  railEnd: { bottom: undefined, height: scaleSize(45) },
  dayRow: { paddingTop: scaleSize(32), paddingLeft: scaleSize(24), alignItems: 'flex-start' },
  day: {
    paddingHorizontal: scaleSize(16),
    lineHeight: scaleSize(40),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_BLUE_CARD_COLOR,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_425987,
    borderRadius: scaleSize(22),
  },
  row: { flexDirection: 'row', alignItems: 'center', paddingRight: scaleSize(24) },
  dot: {
    alignSelf: 'flex-start',
    width: scaleSize(28),
    height: scaleSize(28),
    marginTop: scaleSize(31),
    marginLeft: scaleSize(29),
    marginRight: scaleSize(24),
  },
  content: {
    flex: 1,
    marginRight: scaleSize(24),
    paddingVertical: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  time: { ...line, color: TEXT_COLOR.TEXT_BLUE_CARD_COLOR },
  name: { ...line, flexShrink: 1, color: TEXT_COLOR.TEXT_VVI_COLOR },
  text: { ...line, marginTop: scaleSize(8), color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
