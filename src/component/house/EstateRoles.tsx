/*
 * Renders a heading and then one `PersonRow` for each entry of `people`, in the order given. For
 * each person the component settles two separate matters: which text stands below the name, and
 * whether a call button is offered. Both depend on `hasPhone`, which combines the caller's
 * `hidesPhones` with a comparison against the stored user id.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PersonRow } from '@/component/records/PersonRow';
import { tagColors } from '@/component/records/Tag';
import { NO_VALUE_TEXT, valueText } from '@/component/zvComponent/forms/InfoRow';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { CallPhoneDialog } from '@/component/zvComponent/overlays/CallPhoneDialog';
import { AppStorage } from '@/core/AppStorage';
import type { EstateRolePerson } from '@/data/estate/types';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface EstateRolesProps<Person> {
  heading: string;
  /**
   * Null, undefined and an empty list all leave just the heading.
   */
  people?: Person[] | null;
  /** Hides all phone numbers. The user's own is always hidden. */
  hidesPhones?: boolean;
  placeholder?: ImageSource;
  /** Returns the text below a name, shown instead of the phone number. */
  describe?: (person: Person) => string | null | undefined;
}

/** The people with one role in an estate. */
export function EstateRoles<Person extends EstateRolePerson>(props: EstateRolesProps<Person>) {
  const { heading, people, hidesPhones, placeholder = AppImages.estateRoleDefaultAvatar, describe } = props;
  // Read once, when the component mounts, so a user id stored later is noticed only after a
  // remount. Both ids are lower-cased because they may differ in case.
  const [userId] = useState(() => AppStorage.get('userId')?.toLowerCase());
  return (
    <View>
      <View style={styles.heading}>
        <Image source={AppImages.estateRoleIcon} style={styles.roleIcon} />
        <Text style={styles.headingText}>{heading}</Text>
      </View>
      {[...(people ?? []).entries()].map(([position, person]) => {
        // `isValid` is read against its name: a truthy value gives the person the "失效" tag.
        const { id, name, image, phoneNumber, isValid: hasLeft } = person;
        // A person without an id can't be recognised as the user, so the number stays visible.
        // `describe` replaces only the text; the call button still follows `hasPhone` and needs a
        // number.
        const hasPhone = !hidesPhones && !(id && id.toLowerCase() === userId);
        return (
          <PersonRow
            key={position}
            photo={image}
            placeholder={placeholder}
            name={name}
            tag={hasLeft ? { ...tagColors.plain, text: '失效' } : undefined}
            detail={describe ? describe(person) : hasPhone ? valueText(phoneNumber) || NO_VALUE_TEXT : ''}
            onCall={hasPhone && phoneNumber ? () => CallPhoneDialog.callPhoneClick(phoneNumber) : undefined}
            style={styles.person}
          />
        );
      })}
    </View>
  );
}

/**
 * `heading` has a minimum height instead of a fixed one, so a heading that wraps makes the row
 * taller.
 */
const styles = StyleSheet.create({
  heading: {
    minHeight: scaleSize(80),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    marginHorizontal: scaleSize(24),
  },
  roleIcon: { width: scaleSize(36), height: scaleSize(36) },
  headingText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  person: {
    paddingRight: scaleSize(12),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
});
