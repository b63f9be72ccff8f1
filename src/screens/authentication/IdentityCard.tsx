import { Image } from 'expo-image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { config } from '@/core/config';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, VIEW_RADIOS } from '@/utils/ThemeTokens';

/** "up" shows the portrait, "down" the national emblem. */
export type Side = 'up' | 'down';

const looks = {
  up: { label: '信息面（正面）', placeholder: 'cardIeftImage' },
  down: { label: '国徽面（反面）', placeholder: 'cardrightImage' },
} as const;

interface IdentityCardProps {
  side: Side;
  path: string;
  isRefused: boolean;
  onPress: () => void;
}

/** One side of the identity card, photographed or still to be. */
export function IdentityCard({ side, path, isRefused, onPress }: IdentityCardProps) {
  const { label, placeholder } = looks[side];
  return (
    <Pressable
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
    >
      <View style={styles.frame}>
        {path ? (
          <Image source={{ uri: path + config.IMAGE_COMMON }} style={styles.picture} contentFit="cover" />
        ) : (
          <>
            <Image source={AppImages[placeholder]} style={styles.picture} contentFit="contain" />
            <Image source={AppImages.addOriginImage} style={styles.plus} />
          </>
        )}
        {isRefused && <Text style={styles.again}>重新上传</Text>}
      </View>
      <Text style={styles.label}>{label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1 },
  pressed: { opacity: 0.6 },
  frame: {
    aspectRatio: 1.58,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: VIEW_RADIOS.RADIOS_8_SIZE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VIII_COLOR,
    overflow: 'hidden',
  },
  picture: StyleSheet.absoluteFill,
  plus: { width: scaleSize(80), height: scaleSize(80) },
  again: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: scaleSize(8),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: '#FFFFFF',
    backgroundColor: 'rgba(0,0,0,0.5)',
  },
  label: {
    marginTop: scaleSize(16),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
