import { StyleSheet, Text, View } from 'react-native';
import { Tag, tagColors } from '@/component/records/Tag';
import { callablePhones, useCall } from '@/component/useCall';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { TouchIcon } from '@/component/zvComponent/TouchIcon';
import { config } from '@/core/config';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { CardHead } from './CardHead';
import type { CustomerCardProps } from './CustomerBasicInfoCard';

/** Who looks after the customer. */
export function CustomerRoleCard({ data, isCustomerPool }: Omit<CustomerCardProps, 'id'>) {
  const call = useCall();
  return (
    <View style={styles.card}>
      <CardHead title="维护人" />
      {data.customerRoleList?.map(({ photo, name, roleName, storeName, tel }, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: one person may have two parts
        <View key={index} style={styles.person}>
          <FallbackImage
            url={photo && photo + config.IMAGE_SMALL}
            imageSource={AppImages.defaultAvatar}
            imageStyle={styles.avatar}
          />
          <View style={styles.texts}>
            <View style={styles.line}>
              <Text style={styles.name} numberOfLines={1}>
                {name}
              </Text>
              <Tag text={roleName} {...tagColors.plain} />
            </View>
            <Text style={styles.store} numberOfLines={1}>
              {storeName || NO_VALUE_TEXT}
            </Text>
          </View>
          {!isCustomerPool && (!tel || callablePhones(tel).length > 0) && (
            <TouchIcon
              icon={AppImages.subscribeEditPhone}
              label={`拨打${name}`}
              size={scaleSize(48)}
              onPress={() => call(tel)}
            />
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { paddingBottom: scaleSize(24), backgroundColor: '#FFFFFF' },
  person: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: scaleSize(24),
    marginHorizontal: scaleSize(24),
  },
  avatar: { width: scaleSize(96), height: scaleSize(96), borderRadius: scaleSize(48) },
  texts: { flex: 1, marginHorizontal: scaleSize(24), gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  store: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
