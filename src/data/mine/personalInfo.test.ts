/*
 * Tests the personal data form: which error comes first, whether loaded data survives the way
 * through the form, and which names are accepted. The error cases change single fields of one
 * valid form.
 */
import { formOf, infoOf, NAME_PATTERN, noPhoto, type PersonalForm, personalChecks } from './personalInfo';

const photo = { url: 'https://img/1', id: '1' };
const form: PersonalForm = {
  name: '陈晓明',
  phone: '13800000001',
  birthday: '1990-1-5',
  certificateNumber: '32050219900105123X',
  portrait: photo,
  avatar: photo,
};

// Some rows have two faults to fix the order of the checks: the number ending in A has 17
// characters, yet its wrong letter is reported before its length. Without a third value, the user
// can edit photos.
test.each<[fault: string | undefined, changes: Partial<PersonalForm>, canEditPhotos?: boolean]>([
  [undefined, {}],
  ['请输入姓名', { name: '', phone: '' }],
  ['请输入正确手机号码', { phone: '23800000001', birthday: '' }],
  ['请选择生日', { birthday: '' }],
  ['请输入正确的证件号码', { certificateNumber: '3205021990010512A' }],
  ['证件号码不得少于18位', { certificateNumber: '320502900105123' }],
  [undefined, { portrait: noPhoto, avatar: noPhoto }],
  ['请上传3:4的头像', { portrait: noPhoto }],
  ['请上传1:1的头像', { avatar: noPhoto }],
  [undefined, { avatar: noPhoto }, false],
])('the first error in the personal data is %s', (fault, changes, canEditPhotos = true) => {
  const failed = personalChecks({ ...form, ...changes }, canEditPhotos).find(([condition]) => condition);
  // With no failed check, `find` gives undefined, which matches the rows without a fault.
  expect(failed?.[1]).toBe(fault);
});

test('loaded data is sent back unchanged', () => {
  const user = {
    id: 'a',
    name: '陈晓明',
    cellPhone: '13800000001',
    certificateNumber: '32050219900105123X',
    photoId: null,
    photoUrl: null,
    onePhotoId: '1',
    onePhotoUrl: 'https://img/1',
    birthday: '1990-01-05',
  };
  // The birthday goes from 1990-01-05 to 1990-1-5 and back, and the null photo stays null. Only
  // `certificateType` is added.
  expect(infoOf('a', formOf(user))).toEqual({ ...user, certificateType: 1 });
});

// The second name differs from an accepted one only by its emoji, whose surrogate pair lies
// outside the pattern's ranges.
test.each([
  ['陈 Xiao·明（二）', false],
  ['陈😀', true],
])('%s is refused as a name: %s', (name, isRefused) => {
  expect(NAME_PATTERN.test(name)).toBe(!isRefused);
});
