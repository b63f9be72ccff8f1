import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { CallPhoneDialog } from '@/component/zvComponent/layers/CallPhoneDialog';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { TouchIcon } from '@/component/zvComponent/TouchIcon';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import type { HouseState } from '@/state/house/reducer';
import type { RolePerson } from '@/state/house/types';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Section } from './Section';

/** Who looks after the estate. Directors are not called, and nobody calls himself. */
export function Roles({ house }: { house: HouseState }) {
  const [userId] = useState(() => AppStorage.get('userId'));
  const isUser = ({ id }: RolePerson) => !!id && id.toLowerCase() === userId?.toLowerCase();
  return (
    <Section title="角色信息">
      {house.houseRoleArray.map(({ title, list }, group) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: groups may share a title
        <View key={group} style={styles.group}>
          <View style={styles.role}>
            <Image source={AppImages.estatesellingRoleinformation} style={styles.roleIcon} />
            <Text style={styles.roleTitle}>{title}</Text>
          </View>
          {list?.map((person, index) => (
            <Person
              key={person.id ?? index}
              person={person}
              isCallable={!title.includes('总监') && !isUser(person)}
            />
          ))}
        </View>
      ))}
    </Section>
  );
}

const Person = ({ person, isCallable }: { person: RolePerson; isCallable: boolean }) => (
  <View style={styles.person}>
    <FallbackImage
      url={person.image && person.image + config.IMAGE_SMALL}
      imageSource={AppImages.defaultAvatar}
      imageStyle={styles.avatar}
    />
    <View style={styles.names}>
      <View style={styles.line}>
        <Text style={styles.name} numberOfLines={1}>
          {person.name}
        </Text>
        {person.isValid && <Text style={styles.gone}>失效</Text>}
      </View>
      {!!person.groupName && (
        <Text style={styles.groupName} numberOfLines={1}>
          {person.groupName}
        </Text>
      )}
    </View>
    {isCallable && (
      <TouchIcon
        icon={AppImages.phoneIcon}
        label={`拨打${person.name}`}
        size={scaleSize(48)}
        onPress={() => CallPhoneDialog.callPhoneClick(person.phoneNumber)}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  group: { paddingHorizontal: scaleSize(24), paddingBottom: scaleSize(8) },
  role: {
    height: scaleSize(72),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(8),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  roleIcon: { width: scaleSize(36), height: scaleSize(36) },
  roleTitle: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVV_COLOR },
  person: {
    minHeight: scaleSize(120),
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: scaleSize(12),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  avatar: { width: scaleSize(80), height: scaleSize(80), borderRadius: scaleSize(40) },
  names: { flex: 1, marginHorizontal: scaleSize(24), gap: scaleSize(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  gone: {
    paddingHorizontal: scaleSize(10),
    lineHeight: scaleSize(34),
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
    backgroundColor: '#F5F5F5',
    borderRadius: scaleSize(4),
    overflow: 'hidden',
  },
  groupName: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
