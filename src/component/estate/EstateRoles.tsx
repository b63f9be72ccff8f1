/*
 * Lists people under a heading, each with picture, name and, where allowed, a phone number and a
 * call button. EstateRoles decides per person whether the phone may appear, and Person draws the
 * result without knowing the reason.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { valueText } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { CallPhoneDialog } from '@/component/zvComponent/layers/CallPhoneDialog';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { TouchIcon } from '@/component/zvComponent/TouchIcon';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import type { EstateRolePerson } from '@/state/estate/types';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

interface EstateRolesProps {
  /** Names the people's part. */
  heading: string;
  /**
   * Null, undefined and an empty list all leave the heading standing alone.
   */
  people?: EstateRolePerson[] | null;
  /** Without phone numbers. Nobody is shown his own either. */
  hidesPhones?: boolean;
}

/** The people who have one part in an estate. */
export function EstateRoles({ heading, people, hidesPhones = false }: EstateRolesProps) {
  // Read once, when the component mounts. Both ids are lowercased before they are compared, so
  // "AB1" and "ab1" are the same user. With no stored id the value is undefined, which matches
  // nobody, and a person without an id isn't taken for the user either.
  const [userId] = useState(() => AppStorage.get('userId')?.toLowerCase());
  return (
    <View>
      <View style={styles.heading}>
        <Image source={AppImages.estateRoleIcon} style={styles.roleIcon} />
        <Text style={styles.headingText}>{heading}</Text>
      </View>
      {[...(people ?? []).entries()].map(([position, person]) => (
        <Person
          key={position}
          person={person}
          hasPhone={!hidesPhones && !(person.id && person.id.toLowerCase() === userId)}
        />
      ))}
    </View>
  );
}

/**
 * The number and the call button depend on the same flag, so they appear or vanish together. The
 * size suffix is added only to an existing image address; otherwise the bare suffix would pass for
 * an address. Without a name the button's label becomes "拨打电话".
 */
const Person = ({ person, hasPhone }: { person: EstateRolePerson; hasPhone: boolean }) => (
  <View style={styles.person}>
    <FallbackImage
      url={person.image && person.image + config.IMAGE_SMALL}
      imageSource={AppImages.estateRoleDefaultAvatar}
      imageStyle={styles.avatar}
    />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={1}>
        {person.name}
      </Text>
      {hasPhone && <Text style={styles.phone}>{valueText(person.phoneNumber) || '暂无数据'}</Text>}
    </View>
    {hasPhone && (
      <TouchIcon
        icon={AppImages.estateRolePhone}
        label={`拨打${person.name ?? '电话'}`}
        size={scaleSize(56)}
        onPress={() => CallPhoneDialog.callPhoneClick(person.phoneNumber)}
      />
    )}
  </View>
);

/**
 * The avatar's radius of 40 is half its side of 80, which makes it a circle.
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
    minHeight: scaleSize(128),
    flexDirection: 'row',
    alignItems: 'center',
    marginLeft: scaleSize(24),
    paddingRight: scaleSize(36),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  avatar: { width: scaleSize(80), height: scaleSize(80), borderRadius: scaleSize(40) },
  texts: { flex: 1, marginHorizontal: scaleSize(24), gap: scaleSize(4) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
