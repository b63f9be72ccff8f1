/*
 * Lists the people responsible for a customer, with their role and store, and lets the user call
 * them. A missing or empty list shows the general text for no value. For a pool customer the
 * people are shown without a way to call.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PersonRow } from '@/component/records/PersonRow';
import { tagColors } from '@/component/records/Tag';
import { callablePhones, useCall } from '@/component/useCall';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { CardHead } from './CardHead';
import type { CustomerCardProps } from './CustomerBasicInfoCard';

/** People responsible for the customer. */
export function CustomerRoleCard({ data, isCustomerPool }: Omit<CustomerCardProps, 'id'>) {
  const call = useCall();
  const people = data.customerRoleList ?? [];
  return (
    <View style={styles.card}>
      <CardHead title="维护人" />
      {people.length === 0 && <Text style={styles.none}>{NO_VALUE_TEXT}</Text>}
      {people.map(({ photo, name, roleName, storeName, tel }, index) => {
        // A missing number still counts as callable, and `call` then receives the empty value.
        // Only a number that is present but yields nothing from `callablePhones` removes the
        // button, as does the pool.
        const isCallable = !isCustomerPool && (!tel || callablePhones(tel).length > 0);
        return (
          <PersonRow
            // biome-ignore lint/suspicious/noArrayIndexKey: one person may have two roles
            key={index}
            photo={photo}
            name={name}
            tag={{ ...tagColors.plain, text: roleName }}
            detail={storeName || NO_VALUE_TEXT}
            onCall={isCallable ? () => call(tel) : undefined}
          />
        );
      })}
    </View>
  );
}

/**
 * The bottom padding belongs to the card, so it follows the last person as well as the empty text.
 */
const styles = StyleSheet.create({
  none: {
    paddingVertical: scaleSize(48),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  card: { paddingBottom: scaleSize(16), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
