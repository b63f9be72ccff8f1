/*
 * Loads the signed-in user's record and lets them edit and save their personal details and photos.
 * `PersonalEdit` mounts `Form` once the record is there, so the form can take its starting values
 * from it. Text cells, the date cell, the avatar sheet and the photo page all write into one
 * `form` object through `set`. On saving, that object is checked, then `useConcurrentEdit` hands
 * back a merged form, and it is the merged form that goes to the service. The info that was sent
 * is then passed to `keepUser`.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import type { FieldText } from '@/component/forms/validation';
import { LoadingFailed } from '@/component/LoadingFailed';
import { SubmitBar } from '@/component/SubmitBar';
import { DateCell } from '@/component/zvComponent/forms/DateCell';
import { FormRow } from '@/component/zvComponent/forms/FormRow';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { AppImages } from '@/component/zvComponent/images';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { FallbackImage } from '@/component/zvComponent/photos/FallbackImage';
import { Touchable } from '@/component/zvComponent/Touchable';
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { useRecord } from '@/core/useRecord';
import { MineApi, type PersonalInfo, type UserData } from '@/data/mine/MineApi';
import {
  formOf,
  infoOf,
  NAME_PATTERN,
  type PersonalForm,
  type Photo,
  personalChecks,
} from '@/data/mine/personalInfo';
import { keepUser, loadUserData } from '@/data/mine/userData';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { AvatarSheet } from './AvatarSheet';
import type { AvatarType } from './avatars';

/**
 * The record is tested before the failure flag, so a form that is already on screen keeps its
 * place even if `hasFailed` is set too. With neither, the skeleton shows.
 */
export default function PersonalEdit() {
  const user = useRecord({ id: 'own', once: true, request: loadUserData });
  return (
    <View style={styles.page}>
      <PageHeader title="个人资料" />
      {user.record ? (
        <Form user={user.record} />
      ) : user.hasFailed ? (
        <LoadingFailed onRetry={user.reload} />
      ) : (
        <SkeletonLoader _Type="message" messageNum={3} />
      )}
    </View>
  );
}

/**
 * `Record` over the form's keys makes a new form field a type error until it gets a title here.
 */
const titles: Record<keyof PersonalForm, string> = {
  name: '姓名',
  phone: '手机号',
  birthday: '生日',
  certificateNumber: '证件号',
  portrait: '3:4的头像',
  avatar: '1:1的头像',
};

/**
 * Turns a field into something that can be shown: a string as text, a photo as a list of URLs. A
 * photo without a URL gives `photos: []`, not a list that holds `undefined`.
 */
function describe(key: keyof PersonalForm, form: PersonalForm): FieldText {
  const value = form[key];
  const title = titles[key];
  return typeof value === 'string' ? { title, text: value } : { title, photos: value.url ? [value.url] : [] };
}

/**
 * Links the `avatarType` numbers to the form's fields. `as const` keeps the two names as literal
 * types, so `form[photoKeys[type]]` is typed as a photo and not as a string.
 */
const photoKeys = { 1: 'avatar', 2: 'portrait' } as const;

function Form({ user }: { user: UserData }) {
  const canEditPhotos = useGrants()('userInfoEditPhotoBtn');
  // The initializer runs on mount and not again, so a later change of `user` doesn't overwrite
  // what has been typed.
  const [form, setForm] = useState(() => formOf(user));
  const [isSheetOpen, setSheetOpen] = useState(false);

  // Takes the key first and returns the change handler for that field, as in `set('name')`. It
  // updates from the held state and not from `form`, because the photo page can call back long
  // after the render that made the handler. Spreading an old `form` there would undo later edits.
  const set =
    <Key extends keyof PersonalForm>(key: Key) =>
    (value: PersonalForm[Key]) =>
      setForm((held) => ({ ...held, [key]: value }));
  // With type 2, for example, the photo goes into `portrait` and `avatar` stays as it is.
  const setPhoto = (type: AvatarType, photo: Photo) => set(photoKeys[type])(photo);

  // The keyboard closes even for a user without the photo grant, for whom nothing else happens.
  const openSheet = () => {
    Keyboard.dismiss();
    if (canEditPhotos) setSheetOpen(true);
  };
  const openPhoto = (type: AvatarType) =>
    NavigationService.goPage(
      {
        imgUrl: form[photoKeys[type]].url ?? '',
        avatarType: type,
        // The route also declares a third argument, the type. It can be left out here because
        // `type` is already bound by `openPhoto`.
        getImageCallback: (url, id) => setPhoto(type, { url, id }),
      },
      'PersonalAvatar',
    );

  // `opened` comes from the loaded record and not from `form`, so it keeps the values from before
  // the edits. The two photos are named as a pair in `together`, since they are two crops for the
  // same user.
  const edit = useConcurrentEdit({
    opened: formOf(user),
    load: async () => {
      const now = await MineApi.getSomeMyData({ id: AppStorage.get('id') });
      // An empty answer is passed on as it is, because `formOf` needs a record to read.
      return now && formOf(now);
    },
    together: [['portrait', 'avatar']],
    describe,
  });
  // The photo grant goes into the checks too, so they can tell whether this user is able to change
  // the photos at all.
  const preservation = () =>
    runAction({
      checks: personalChecks(form, canEditPhotos),
      request: edit(form, async (merged) => {
        // Built from `merged` and not from `form`, so that what is sent and later kept is the
        // result of the merge.
        const info = infoOf(AppStorage.get('id'), merged);
        const answer = await MineApi.savePersonalInfo(info);
        // Returns the info that was sent in place of the service's answer, because `onSuccess`
        // needs the saved values. An `undefined` answer is passed on unchanged, so that it isn't
        // turned into a result.
        return answer === undefined ? undefined : info;
      }),
      success: '保存成功',
      // `id` comes after the spread, so the loaded record's id wins over one in `info`.
      onSuccess: (info: PersonalInfo) => keepUser({ ...info, id: user.id }),
      next: NavigationService.goBack,
    });

  // A press on the avatar opens the square photo if both URLs are there. If either is missing, it
  // opens the sheet instead, where both photos are offered.
  const { avatar, portrait } = form;
  return (
    <FormScroll bar={<SubmitBar text="保存" onPress={preservation} />}>
      <ValueCell title="账号" value={user.itCode ?? AppStorage.get('loginName')} />
      <FormRow
        title="设置头像"
        onPress={openSheet}
        end={
          <>
            <Touchable
              style={styles.photo}
              accessibilityRole="button"
              accessibilityLabel="查看头像"
              onPress={avatar.url && portrait.url ? () => openPhoto(1) : openSheet}
            >
              <FallbackImage
                key={avatar.url}
                url={avatar.url && avatar.url + config.IMAGE_XSMALL}
                imageSource={AppImages.defaultAvatar}
                imageStyle={styles.avatar}
                resizeMode="cover"
              />
            </Touchable>
            {canEditPhotos && (
              // Hidden from screen readers, as the row's button does the same.
              <Touchable style={styles.arrow} accessible={false} tabIndex={-1} onPress={openSheet}>
                <Image source={AppImages.arrowRightIcon} style={styles.arrowIcon} />
              </Touchable>
            )}
          </>
        }
      />
      <InputCell
        title="姓名"
        isRequired
        placeholder="请输入姓名"
        icon={AppImages.eidtIcon}
        iconLabel="修改姓名"
        maxLength={10}
        pattern={NAME_PATTERN}
        value={form.name}
        onChange={set('name')}
      />
      <InputCell
        title="手机号"
        isRequired
        placeholder="请输入手机号"
        icon={AppImages.eidtIcon}
        iconLabel="修改手机号"
        reads="phone"
        maxLength={11}
        value={form.phone}
        onChange={set('phone')}
      />
      <DateCell
        title="生日"
        isRequired
        days="BirthdayDate"
        value={form.birthday}
        onChange={set('birthday')}
      />
      <ValueCell title="证件类型" isRequired value="身份证" />
      <InputCell
        title="证件号"
        isRequired
        placeholder="请输入证件号码"
        icon={AppImages.eidtIcon}
        iconLabel="修改证件号"
        reads="code"
        maxLength={18}
        value={form.certificateNumber}
        onChange={set('certificateNumber')}
      />
      <AvatarSheet
        isOpen={isSheetOpen}
        onClosed={() => setSheetOpen(false)}
        photos={{ 1: avatar, 2: portrait }}
        onChange={setPhoto}
        onOpen={openPhoto}
      />
    </FormScroll>
  );
}

/**
 * The avatar's radius of 44 is half its side of 88, which makes it a circle. Change them together.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  photo: { paddingVertical: scaleSize(16) },
  avatar: { width: scaleSize(88), height: scaleSize(88), borderRadius: scaleSize(44), overflow: 'hidden' },
  arrow: { justifyContent: 'center', paddingLeft: scaleSize(12) },
  arrowIcon: { width: scaleSize(36), height: scaleSize(36) },
});
