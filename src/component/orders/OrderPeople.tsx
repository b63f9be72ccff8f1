/*
 * Shows two boxes of equal width, each with a name, a tag and a phone number. The phone value
 * controls the layout: a number that is undefined, and so hidden, moves the name down beside the
 * tag, while a missing one leaves the name on top and a placeholder below. Only the customer's
 * number can be hidden, because the agent's is never passed on as undefined.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tag, tagColors } from '@/component/records/Tag';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface Person {
  name?: string | null;
  /** A customer's number is undefined if the user may not see it. */
  phone?: string | null;
  /** Leaves out a missing number, instead of showing "暂无数据". */
  isPhoneOptional?: boolean;
}

interface OrderPeopleProps {
  customer: Person;
  /**
   * The label becomes the text of the agent's tag. The customer's tag has a fixed one.
   */
  agent: Person & { label?: string };
  /**
   * Swaps the tags' colours for plain ones and greys the texts.
   */
  muted?: boolean;
}

/** An order's customer and agent, side by side. */
export const OrderPeople = ({ customer, agent, muted }: OrderPeopleProps) => (
  <View style={styles.people}>
    <PersonBox {...customer} label="客源" colors={tagColors.customer} muted={muted} />
    <PersonBox {...agent} phone={agent.phone ?? ''} colors={tagColors.role} muted={muted} />
  </View>
);

/**
 * `colors` is spread into the `Tag` as props, unless the box is muted.
 */
interface PersonBoxProps extends Person {
  label?: string;
  colors: object;
  muted?: boolean;
}

/**
 * With `isPhoneOptional`, '' leaves the tag alone on its line. A null isn't equal to '', so it
 * still shows the placeholder.
 */
const PersonBox = ({ name, phone, isPhoneOptional, label, colors, muted }: PersonBoxProps) => (
  <View style={styles.person}>
    {phone !== undefined && <Line text={name} muted={muted} isName />}
    <View style={styles.line}>
      <Tag text={label} {...(muted ? tagColors.plain : colors)} />
      {(phone !== '' || !isPhoneOptional) && <Line text={phone === undefined ? name : phone} muted={muted} />}
    </View>
  </View>
);

/**
 * Null, undefined and '' all become the placeholder. The muted style comes last in the list, so
 * its colour wins.
 */
const Line = ({ text, muted, isName }: { text?: string | null; muted?: boolean; isName?: boolean }) => (
  <Text style={[styles.text, isName && styles.name, muted && styles.muted]} numberOfLines={1}>
    {text || NO_VALUE_TEXT}
  </Text>
);

const styles = StyleSheet.create({
  people: { flexDirection: 'row', gap: scaleSize(12), paddingHorizontal: scaleSize(24) },
  person: {
    flex: 1,
    justifyContent: 'center',
    gap: scaleSize(12),
    paddingVertical: scaleSize(16),
    // Narrow enough for a tag and a phone number in one line, even with iPhones' wider digits.
    paddingHorizontal: scaleSize(10),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    rowGap: scaleSize(12),
    columnGap: scaleSize(8),
  },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: '500' },
  muted: { color: TEXT_COLOR.TEXT_VVV_COLOR },
});
