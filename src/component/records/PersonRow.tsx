import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { config } from '@/core/config';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Tag, type TagLook } from './Tag';

interface PersonRowProps {
  photo?: string | null;
  /** Shown for a missing photo. */
  placeholder?: ImageSource;
  name?: string | null;
  tag?: TagLook;
  /** A grey line below the name. */
  detail?: string | null;
  /** Runs on a press of the phone icon. Undefined hides the icon. */
  onCall?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A person with photo and name, such as one responsible for an estate. */
export const PersonRow = ({ photo, name, tag, detail, onCall, style, ...props }: PersonRowProps) => (
  <View style={[styles.person, style]}>
    <FallbackImage
      url={photo && photo + config.IMAGE_SMALL}
      imageSource={props.placeholder ?? AppImages.defaultAvatar}
      imageStyle={styles.avatar}
    />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        <Tag {...tag} />
      </View>
      {!!detail && (
        <Text style={styles.detail} numberOfLines={1}>
          {detail}
        </Text>
      )}
    </View>
    {onCall && (
      <PressableIcon
        icon={AppImages.phoneIcon}
        label={`拨打${name ?? '电话'}`}
        size={scaleSize(48)}
        onPress={onCall}
      />
    )}
  </View>
);

const styles = StyleSheet.create({
  person: {
    minHeight: scaleSize(120),
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: scaleSize(24),
  },
  avatar: { width: scaleSize(80), height: scaleSize(80), borderRadius: scaleSize(40) },
  texts: { flex: 1, marginHorizontal: scaleSize(24), gap: scaleSize(4) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  detail: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
