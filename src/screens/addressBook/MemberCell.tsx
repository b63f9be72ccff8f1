/*
 * Draws a person as a row with photo, name, a few roles and a call button. A tap on the row goes
 * to `onOpen`, while the phone icon calls the number directly without opening anything.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tag, tagColors } from '@/component/records/Tag';
import { useCall } from '@/component/useCall';
import { cardAccessibility } from '@/component/zvComponent/cardAccessibility';
import { AppImages } from '@/component/zvComponent/images';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { Touchable } from '@/component/zvComponent/Touchable';
import { config } from '@/core/config';
import type { AddressBookMember } from '@/data/addressBook/AddressBookApi';
import { addressBookGetUserDetail, roleNames } from '@/data/addressBook/openAddressBook';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * The tags stand in a single row that doesn't wrap and cuts off what doesn't fit, so further roles
 * are left out.
 */
const MOST_ROLES = 3;

interface MemberCellProps {
  member: AddressBookMember;
  /**
   * May be passed as undefined, as `ContactTabs` does when its caller gives none; the default then
   * opens the person.
   */
  onOpen?: (member: AddressBookMember) => void;
}

export function MemberCell({ member, onOpen = addressBookGetUserDetail }: MemberCellProps) {
  const call = useCall();
  const { userName, onePhotoUrl, photoUrl, cellPhone } = member;
  // An empty `onePhotoUrl` counts as missing, so `photoUrl` is used. With neither, no size suffix
  // is added and the default avatar remains.
  const photo = onePhotoUrl || photoUrl;
  // The call button is left out for a person without a phone number. Its label names the person,
  // or says "拨打电话" if the name is missing.
  return (
    <Touchable {...cardAccessibility.card} style={styles.cell} onPress={() => onOpen(member)}>
      <FallbackImage
        url={photo && photo + config.IMAGE_XSMALL}
        imageSource={AppImages.defaultAvatar}
        imageStyle={styles.avatar}
      />
      <View style={styles.texts}>
        <View {...cardAccessibility.title}>
          <Text style={styles.name} numberOfLines={1}>
            {userName}
          </Text>
        </View>
        <View style={styles.roles}>
          {roleNames(member)
            .slice(0, MOST_ROLES)
            .map((role) => (
              <Tag key={role} text={role} {...tagColors.plain} />
            ))}
        </View>
      </View>
      {!!cellPhone && (
        <PressableIcon
          icon={AppImages.phoneCallIcon}
          label={`拨打${userName ?? '电话'}`}
          size={scaleSize(40)}
          onPress={() => call(cellPhone)}
        />
      )}
    </Touchable>
  );
}

/**
 * Defined below the component, which is fine because the styles are only read on rendering, after
 * the module has run.
 */
const AVATAR = scaleSize(88);

/**
 * The minimum height of 136 leaves (136 - 88) / 2 = 24 units above and below the avatar, the same
 * as the padding at the sides.
 */
const styles = StyleSheet.create({
  cell: {
    minHeight: scaleSize(136),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  texts: { flex: 1, gap: scaleSize(8) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  roles: { flexDirection: 'row', gap: scaleSize(8), overflow: 'hidden' },
});
