/*
 * Shows one school with its logo, name, address and catchment text, both in the sheet of
 * `HouseMapTab` and in the card that floats over `SchoolMapTab`. It draws only from its props and
 * keeps no state. With `canScroll`, the catchment text gets a maximum height, which keeps the
 * floating card from covering the map.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { MapSchool, SchoolType } from '@/data/house/HouseApi';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { schoolTypes } from './markers';

interface SchoolInfoCardProps {
  schoolItem: MapSchool;
  type: SchoolType;
  /** Whether a long catchment text scrolls instead of extending the card. */
  canScroll?: boolean;
}

export function SchoolInfoCard({ schoolItem, type, canScroll }: SchoolInfoCardProps) {
  // `schoolAddress` takes precedence over `address`. They are joined with `||`, so an empty string
  // falls through as well.
  const { schoolName, schoolAddress, address, scope } = schoolItem;
  // Created once and placed either directly or inside the scroll view, so the text looks the same
  // in both variants.
  const catchment = <Text style={styles.scope}>{scope}</Text>;
  return (
    <View style={styles.card}>
      <View style={styles.top}>
        <Logo schoolItem={schoolItem} type={type} />
        <View style={styles.names}>
          <Text style={styles.name}>{schoolName}</Text>
          <Text style={styles.address} numberOfLines={1}>
            {schoolAddress || address}
          </Text>
        </View>
      </View>
      <Text style={styles.caption}>施教范围：</Text>
      {canScroll ? <ScrollView style={styles.scroll}>{catchment}</ScrollView> : catchment}
      <Text style={styles.note}>* 施教区数据仅供参考</Text>
    </View>
  );
}

/**
 * A missing or empty `schoolLogo` leads to a drawn circle with the type's name, red for type 1 and
 * green for type 2. The type comes from the caller, so it must be the one by which the school was
 * selected.
 */
const Logo = ({ schoolItem: { schoolLogo }, type }: Pick<SchoolInfoCardProps, 'schoolItem' | 'type'>) =>
  schoolLogo ? (
    <Image source={{ uri: schoolLogo }} style={styles.logo} />
  ) : (
    <View style={[styles.logo, { backgroundColor: type === 1 ? '#A02C23' : '#00735A' }]}>
      <Text style={styles.logoText}>{schoolTypes[type].name}</Text>
    </View>
  );

/**
 * Half of this is the corner radius, which turns the square into a circle.
 */
const LOGO = scaleSize(72);

const styles = StyleSheet.create({
  card: { padding: scaleSize(24) },
  top: { flexDirection: 'row', alignItems: 'center', marginBottom: scaleSize(20) },
  logo: {
    width: LOGO,
    height: LOGO,
    borderRadius: LOGO / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  logoText: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  names: { flex: 1, marginLeft: scaleSize(20) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_VVI_COLOR },
  address: {
    marginTop: scaleSize(4),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  caption: {
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  scroll: { maxHeight: scaleSize(144) },
  scope: {
    marginTop: scaleSize(4),
    fontSize: TEXT_FONTSIZE.TEXT_13_SIZE,
    lineHeight: scaleSize(40),
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
  note: {
    marginTop: scaleSize(12),
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
