/*
 * Lists people with avatar, name and phone number, and lets the user delete or choose them. It has
 * no state of its own: the owner passes `people` and gets a complete new list through `onChange`.
 * Adding opens `ChooseHouseUserList` with the current list and `onChange` itself as the callback,
 * so what that page returns replaces the list and isn't appended to it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { DeletableRows } from '@/component/forms/DeletableRows';
import { formText } from '@/component/zvComponent/forms/FormRow';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import type { ContactField } from '@/data/estate/form/types';
import { Image } from '@/platform/Image';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/utils/ThemeTokens';

interface PeopleFieldProps {
  title: string;
  /**
   * Passed to the choosing page as `userType`; it isn't displayed.
   */
  role: string;
  /**
   * Rows are keyed by `userId`, so a person should be in the list only once. An empty name or
   * phone number shows `NO_VALUE_TEXT`. The suffix for small images is added only to an existing
   * URL; otherwise the avatar would get a URL made of the suffix alone.
   */
  people: ContactField[];
  /**
   * Gets the whole list, not the difference: deleting the second of a, b and c passes a and c in a
   * new array, and `people` itself isn't modified. The choosing page keeps the function from the
   * render in which the user pressed add.
   */
  onChange: (people: ContactField[]) => void;
}

/** The people responsible for the estate in one role. */
export const PeopleField = ({ title, role, people, onChange }: PeopleFieldProps) => (
  <DeletableRows
    title={title}
    isRequired
    items={people}
    keyOf={({ userId }) => userId}
    onDelete={(index) => onChange(people.filter((_, other) => other !== index))}
    onAdd={() =>
      NavigationService.goPage(
        { userType: role, title, selectedList: people, callBackFun: onChange },
        'ChooseHouseUserList',
      )
    }
    renderItem={({ contactName, contactPhone, contactImgUrl }) => (
      <View style={styles.row}>
        <FallbackImage
          url={contactImgUrl && contactImgUrl + config.IMAGE_SMALL}
          imageSource={AppImages.estateRoleDefaultAvatar}
          imageStyle={styles.avatar}
        />
        <View style={styles.texts}>
          <Text style={[formText.value, styles.name]} numberOfLines={1}>
            <Text style={formText.hint}>姓名 </Text>
            {contactName || NO_VALUE_TEXT}
          </Text>
          <View style={styles.phone}>
            <Image source={AppImages.estatePhoneCellIcon} style={styles.icon} />
            <Text style={formText.value} numberOfLines={1}>
              <Text style={formText.hint}>电话 </Text>
              {contactPhone || NO_VALUE_TEXT}
            </Text>
          </View>
        </View>
      </View>
    )}
  />
);

/**
 * The row has a minimum height instead of a fixed one, so it can grow when the phone number wraps.
 * The avatar's radius of 28 is half its size of 56, which makes it round.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingVertical: scaleSize(8),
    paddingLeft: scaleSize(96),
    paddingRight: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  avatar: { width: scaleSize(56), height: scaleSize(56), borderRadius: scaleSize(28) },
  /** With large text, the phone number wraps below the name. */
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: scaleSize(12) },
  name: { flexGrow: 1 },
  phone: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  icon: { width: scaleSize(32), height: scaleSize(32) },
});
