/*
 * Shows one user's card, with a header above rows that depend on the user's role type. The page's
 * parameters name the user and may bring a ready record, `roleInfo`, which serves until the loaded
 * one is there. Whether the card is the viewer's own affects the id and role used for loading, and
 * decides between an edit button and a call action.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { RecordPage } from '@/component/records/RecordPage';
import { useCall } from '@/component/useCall';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { copyText } from '@/component/zvComponent/overlays/copyText';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { useRecord } from '@/core/useRecord';
import { AddressBookApi, type BusinessCardUser } from '@/data/addressBook/AddressBookApi';
import { storedUser } from '@/data/mine/userData';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * The `roleType` whose card names the company, store and direct superior instead of a department.
 */
const IN_STORE = 2;

/**
 * The value is drawn as "-" when it is empty or missing. The colour replaces the style's own only
 * if it is given.
 */
type Row = [label: string, value: string | null | undefined, color?: string];

/**
 * The labels also serve as React keys, so a label may occur only once per card. A `roleType` of 2
 * gives six rows: 城市, 公司, 门店, 岗位, 直接上级 and 移动电话. Other types give four, where 部门 shows the store's
 * name if there is one and the department's otherwise.
 */
const rowsOf = (user: BusinessCardUser, roleName: string): Row[] => [
  ['城市', user.cityName],
  ...(user.roleType === IN_STORE
    ? ([
        ['公司', user.companyName],
        ['门店', user.storeName],
        ['岗位', roleName],
        ['直接上级', user.superiorName],
      ] as Row[])
    : ([
        ['部门', user.storeName || user.departmentName],
        ['岗位', roleName],
      ] as Row[])),
  ['移动电话', user.cellPhone, TEXT_COLOR.TEXT_BLUE_VIII_COLOR],
];

/** A user's business card. Users edit their own, and can call others. */
export default function BusinessCard() {
  usePageViewWhileMounted({ pageName: 'BusinessCard', pageUrl: './mine/businessCard' });
  const { userId, roleName, roleCode, roleInfo } = useParams('BusinessCard');
  const personalId = storedUser().id;
  // The parameter may hold either the account's id or the personal one, in any letter case, so
  // both are compared in lower case. A stored id that is missing matches nothing, but `userId`
  // itself must be a string.
  const isOwn = [AppStorage.get('userId'), personalId].some(
    (own) => own?.toLowerCase() === userId.toLowerCase(),
  );
  // The address book has the account's id, but the user's own card loads by that of the personal data.
  const id = ((isOwn && personalId) || userId).toLowerCase();
  // The viewer's stored role only stands in on their own card. Another user's card opened without
  // a `roleCode` ends up with '', not with the viewer's role.
  const role = roleCode || (isOwn && AppStorage.get('role')) || '';
  // The request sends the role along with the id, so without a role no id is passed.
  const loaded = useRecord({
    id: role ? id : undefined,
    request: () => AddressBookApi.getUserInfoById({ id, roleCode: role }),
  });
  const call = useCall({ alerts: true });
  // The loaded record wins over `roleInfo`. The spread comes first so that the override of
  // `record` holds while the other fields of the load result reach `RecordPage` unchanged.
  const result = { ...loaded, record: loaded.record ?? roleInfo };
  return (
    <RecordPage
      title="个人主页"
      result={result}
      actions={({ cellPhone }) => [!isOwn && { text: '拨打电话', onPress: () => call(cellPhone) }]}
    >
      {(user) => (
        <ScrollView bounces={false}>
          <Head user={user} />
          {isOwn && (
            <Button
              size="large"
              line
              text="编辑资料"
              style={styles.edit}
              onPress={() => NavigationService.goPage({}, 'PersonalEdit')}
            />
          )}
          <Text style={styles.section}>个人简介</Text>
          {rowsOf(user, roleName).map(([label, value, color]) => (
            <View key={label}>
              <View style={styles.row}>
                <Text style={styles.label}>{label}</Text>
                <Text style={[styles.value, !!color && { color }]} numberOfLines={5}>
                  {value || '-'}
                </Text>
              </View>
              <SeparatorLine type={1} />
            </View>
          ))}
        </ScrollView>
      )}
    </RecordPage>
  );
}

function Head({ user }: { user: BusinessCardUser }) {
  const { onePhotoUrl, photoUrl, userName, userCode } = user;
  // `||` also skips an empty URL. The size suffix is added only if there is a photo, so a missing
  // one doesn't become a URL made of the suffix alone. As the photo is also the image's key, a
  // changed photo mounts a new image that keeps no state of the old one.
  const photo = onePhotoUrl || photoUrl;
  return (
    <View style={styles.head}>
      <Image source={AppImages.businessCard} style={StyleSheet.absoluteFill} />
      <Image source={AppImages.userMedalIcon} style={styles.medal} />
      <FallbackImage
        key={photo}
        url={photo && photo + config.IMAGE_XSMALL}
        imageSource={AppImages.defaultAvatar}
        imageStyle={styles.avatar}
      />
      <View style={styles.names}>
        <Text style={styles.name} numberOfLines={1}>
          {userName || '用户名'}
        </Text>
        {!!userCode && (
          <View style={styles.codeLine}>
            <Text style={styles.code} numberOfLines={1}>
              系统号：{userCode}
            </Text>
            <PressableIcon
              icon={AppImages.copyIcon}
              label="复制系统号"
              size={scaleSize(32)}
              onPress={() => copyText(userCode)}
            />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * Half of this size is the radius, which makes the avatar round.
 */
const AVATAR = scaleSize(112);

/**
 * The medal is placed absolutely, so the row doesn't make room for it. It reaches 32 + 96 = 128
 * units in from the right edge, while the names end 24 + 112 = 136 units in, counting the padding
 * of `head`. Change these sizes together, or a long name runs under the medal.
 */
const styles = StyleSheet.create({
  head: {
    aspectRatio: 750 / 192,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
  },
  medal: { position: 'absolute', top: 0, right: scaleSize(32), width: scaleSize(96), height: scaleSize(96) },
  avatar: { width: AVATAR, height: AVATAR, borderRadius: AVATAR / 2 },
  names: { flex: 1, gap: scaleSize(12), paddingRight: scaleSize(112) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: '500', color: '#FFFFFF' },
  codeLine: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  code: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: '#FFFFFF' },
  edit: {
    width: 'auto',
    marginHorizontal: scaleSize(24),
    marginTop: scaleSize(32),
    borderRadius: scaleSize(48),
  },
  section: {
    margin: scaleSize(24),
    marginTop: scaleSize(40),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '500',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  row: {
    minHeight: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(32),
    paddingVertical: scaleSize(20),
    paddingHorizontal: scaleSize(24),
  },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  value: {
    flex: 1,
    textAlign: 'right',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
});
