/*
 * Draws the card with the user's photo, name, role and code, and below it a row for the company.
 * It holds no state: the data comes in through props, and the two links report presses through
 * `onOpen` and `onChangeCompany`. The one action it handles itself is copying the user's code.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Tag, tagColors } from '@/component/records/Tag';
import { FittedText } from '@/component/zvComponent/FittedText';
import { AppImages } from '@/component/zvComponent/images';
import { copyText } from '@/component/zvComponent/overlays/copyText';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { Touchable } from '@/component/zvComponent/Touchable';
import type { CompanyInfo } from '@/core/AppStorage';
import { config } from '@/core/config';
import type { UserData } from '@/data/mine/MineApi';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

interface UserCardProps {
  /**
   * Any field may be missing, so the card can be drawn before the user's data is complete. A
   * missing name shows '用户名', and a missing code leaves the label with nothing after it.
   */
  user: Partial<UserData>;
  /**
   * Passed to the tag as it is, even when undefined.
   */
  roleName?: string;
  /** Undefined hides the company's row. */
  company?: CompanyInfo;
  /**
   * Called by the link beside the name.
   */
  onOpen: () => void;
  /**
   * Called by the link in the company's row, so it has no effect while `company` is undefined.
   */
  onChangeCompany: () => void;
}

/** The signed-in user and their company. */
export function UserCard({ user, roleName, company, onOpen, onChangeCompany }: UserCardProps) {
  // An empty `onePhotoUrl` also falls through to `photoUrl`. The size suffix is added below just
  // when a photo exists, since otherwise the URL would become "undefined" plus the suffix. The
  // photo is also the image's `key`, so a new URL mounts a fresh image, without state left from
  // the previous one.
  const photo = user.onePhotoUrl || user.photoUrl;
  return (
    <View style={styles.card}>
      <View style={styles.person}>
        <FallbackImage
          key={photo}
          url={photo && photo + config.IMAGE_XSMALL}
          imageSource={AppImages.defaultAvatar}
          imageStyle={styles.avatar}
          resizeMode="cover"
        />
        <View style={styles.texts}>
          <View style={[styles.line, styles.wrapped]}>
            <Text style={styles.name} numberOfLines={1}>
              {user.name || '用户名'}
            </Text>
            <Tag text={roleName} {...tagColors.role} />
          </View>
          <View style={styles.line}>
            <FittedText style={styles.code}>{`系统号：${user.userCode ?? ''}`}</FittedText>
            <PressableIcon
              icon={AppImages.copyIcon}
              label="复制系统号"
              size={scaleSize(32)}
              onPress={() => copyText(user.userCode ?? '')}
            />
          </View>
        </View>
        <Link text="个人信息" onPress={onOpen} />
      </View>
      {company && (
        <View style={styles.company}>
          <Text style={styles.caption}>公司</Text>
          <Text style={styles.companyName} numberOfLines={1}>
            {company.cityCompanyName || '-'}
          </Text>
          <Link text="切换" isStressed onPress={onChangeCompany} />
        </View>
      )}
    </View>
  );
}

/**
 * A text button with an arrow, used in both rows. `isStressed` puts the theme colour over the grey
 * text by coming later in the style list. The arrow keeps its own colour.
 */
const Link = ({ text, isStressed, onPress }: { text: string; isStressed?: boolean; onPress: () => void }) => (
  <Touchable style={styles.link} accessibilityRole="button" onPress={onPress}>
    <Text style={[styles.linkText, isStressed && styles.stressed]}>{text}</Text>
    <Image source={AppImages.arrowRightIcon} style={styles.arrow} />
  </Touchable>
);

/**
 * The card has padding on the left but none on the right, because each link brings its own right
 * padding and its touch area so reaches the card's edge. `texts` and `companyName` take the free
 * width with `flex: 1`, which pushes the links to the right. `minWidth: 0` lets a long name shrink
 * instead of pushing the link out. The avatar is a circle because its radius of 56 is half of 112.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: scaleSize(24),
    paddingLeft: scaleSize(24),
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  person: { minHeight: scaleSize(176), flexDirection: 'row', alignItems: 'center' },
  avatar: { width: scaleSize(112), height: scaleSize(112), borderRadius: scaleSize(56), overflow: 'hidden' },
  texts: { flex: 1, minWidth: 0, marginLeft: scaleSize(24), gap: scaleSize(12) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  /** If the role doesn't fit beside the name, it goes below. */
  wrapped: { flexWrap: 'wrap', rowGap: scaleSize(4) },
  name: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  code: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  link: {
    minHeight: scaleSize(88),
    paddingLeft: scaleSize(16),
    paddingRight: scaleSize(20),
    flexDirection: 'row',
    alignItems: 'center',
  },
  linkText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  stressed: { color: THEME_COLOR },
  arrow: { width: scaleSize(28), height: scaleSize(28) },
  company: {
    flexDirection: 'row',
    alignItems: 'center',
    borderTopWidth: pixelRatio(1),
    borderTopColor: LINE_COLOR.LINE_EEEEEE,
  },
  caption: {
    marginRight: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
  companyName: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
