/*
 * Shows two people side by side, each with a name, a role tag and a phone number that can be
 * tapped to call. Both are read from the one `store` object. `AgentStatistics` puts the chosen
 * agent into its `managerName` and `managerPhone` before it opens the order list, so these fields
 * hold an agent here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tag, type TagLook, tagColors } from '@/component/records/Tag';
import { offerCall } from '@/component/useCall';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { StoreStatisticsRow } from '@/data/innerCanalManager/statistics/types';
import { useSlice } from '@/store/appStore';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { operatorLabel } from '../statistics/storeRows';

/** The agent whose orders are listed, and the store's operator. */
export function StorePeople({ store }: { store: StoreStatisticsRow }) {
  // The channel affects only the word on the operator's tag.
  const { isInnerCanal } = useSlice('innerCanalData');
  return (
    <View style={styles.people}>
      <Person
        name={store.managerName}
        phone={store.managerPhone}
        tag={{ text: '经纪人', ...tagColors.customer }}
      />
      <Person
        name={store.operateUserName}
        phone={store.operateUserPhone}
        tag={{ text: operatorLabel(isInnerCanal), ...tagColors.role }}
      />
    </View>
  );
}

/**
 * Without a phone number the card is disabled and loses its button role, so screen readers don't
 * announce an action that does nothing. A missing or empty name becomes "-".
 */
const Person = ({ name, phone, tag }: { name?: string; phone?: string; tag: TagLook }) => (
  <Touchable
    style={styles.person}
    disabled={!phone}
    accessibilityRole={phone ? 'button' : undefined}
    onPress={() => offerCall(phone)}
  >
    <Text style={styles.name} numberOfLines={1}>
      {name || '-'}
    </Text>
    <View style={styles.line}>
      <Tag {...tag} />
      <Text style={styles.phone}>{phone}</Text>
    </View>
  </Touchable>
);

/**
 * `flex: 1` gives both cards equal width whatever their names. `line` wraps, so a number that does
 * not fit beside the tag moves below it, and `maxWidth` keeps it within the card.
 */
const styles = StyleSheet.create({
  people: {
    flexDirection: 'row',
    gap: scaleSize(16),
    marginHorizontal: scaleSize(24),
    marginBottom: scaleSize(24),
  },
  person: {
    flex: 1,
    gap: scaleSize(8),
    padding: scaleSize(16),
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    borderRadius: scaleSize(8),
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scaleSize(12) },
  phone: {
    maxWidth: '100%',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_BLUE_CARD_COLOR,
  },
});
