import { RegularUtil } from '@/utils/RegularUtil';
import { birthdayText, formatDate } from './birthday';
import type { PersonalInfo, UserData } from './MineApi';

export interface Photo {
  url: string | null;
  /** The photo's id in the image gateway. */
  id: string | null;
}

export interface PersonalForm {
  name: string;
  phone: string;
  /** As 1990-1-5. */
  birthday: string;
  certificateNumber: string;
  /** The 3:4 photo; `avatar` is the square one. */
  portrait: Photo;
  avatar: Photo;
}

export const noPhoto: Photo = { url: null, id: null };

export const formOf = (user: UserData): PersonalForm => ({
  name: user.name ?? '',
  phone: user.cellPhone ?? '',
  birthday: birthdayText(user.birthday),
  certificateNumber: user.certificateNumber ?? '',
  portrait: { url: user.photoUrl || null, id: user.photoId || null },
  avatar: { url: user.onePhotoUrl || null, id: user.onePhotoId || null },
});

export const infoOf = (id: string | null, form: PersonalForm): PersonalInfo => ({
  id,
  name: form.name,
  cellPhone: form.phone,
  certificateType: 1,
  certificateNumber: form.certificateNumber,
  photoId: form.portrait.id,
  photoUrl: form.portrait.url,
  onePhotoId: form.avatar.id,
  onePhotoUrl: form.avatar.url,
  birthday: formatDate(form.birthday),
});

/** The form's checks; the first failed one is shown. Users who can edit photos need both photos or none. */
export function personalChecks(
  form: PersonalForm,
  canEditPhotos: boolean,
): [failed: boolean, text: string][] {
  const { name, phone, birthday, certificateNumber, portrait, avatar } = form;
  const needsPhotos = canEditPhotos && !!(portrait.url || avatar.url);
  return [
    [!name, '请输入姓名'],
    [!phone, '请输入手机号码'],
    [!RegularUtil.checkout_mobliePhone(phone), '请输入正确手机号码'],
    [!birthday, '请选择生日'],
    [!certificateNumber, '请输入证件号码'],
    [/[^\dxX]/.test(certificateNumber), '请输入正确的证件号码'],
    [certificateNumber.length !== 18, '证件号码不得少于18位'],
    [needsPhotos && !portrait.url, '请上传3:4的头像'],
    [needsPhotos && !avatar.url, '请上传1:1的头像'],
  ];
}

/** ASCII, Chinese and Japanese characters with their punctuation; no emoji. */
export const NAME_PATTERN =
  /^[\u0020-\u007e\u0080-\u009f\u00a0-\u00be\u2000-\u201f\u2022\u2026\u20ac\u2e80-\ua4cf\uf900-\ufaff\ufe30-\ufe4f\uff00-\uffef\r\n]+$/;
