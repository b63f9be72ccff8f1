/*
 * Describes the contact people as one custom field that repeats a small form for each person. None
 * of the rows is marked as required; the format of the numbers is checked by faultOf when the user
 * goes on.
 */
import { RepeatedForm } from '@/component/forms/RepeatedForm';
import type { CompanyForm, CompanyPerson } from '@/data/partner/company/types';
import { photosRow } from '../photosRow';
import { schemaOf } from '../schemaOf';

/**
 * The type demands a row for each key of a person except id, so a key added to CompanyPerson won't
 * compile until it has one here.
 */
const personSchema = schemaOf<CompanyPerson, Exclude<keyof CompanyPerson, 'id'>>({
  userName: { kind: 'text', key: 'userName', title: '姓名', maxLength: 10 },
  userMobile: { kind: 'phone', key: 'userMobile', title: '联系电话' },
  proveType: { kind: 'link', key: 'proveType', title: '证件类型', text: () => '身份证' },
  idCardSn: { kind: 'code', key: 'idCardSn', title: '身份证号', maxLength: 18 },
  idCardImg: photosRow('idCardImg', '身份证上传', { tip: '身份证正反面复印件加盖公章', isLast: true }),
});

const blank: CompanyPerson = {
  id: '',
  userName: '',
  userMobile: '',
  idCardSn: '',
  idCardImg: '',
  proveType: 1,
};

export const peopleSchema = schemaOf<CompanyForm, 'people'>({
  people: {
    kind: 'custom',
    key: 'people',
    title: '人员',
    // A person without a photo adds an empty array, which flatMap removes, so the list has no
    // gaps.
    describe: ({ people }) => ({
      text: people
        .map(({ userName, userMobile, idCardSn }) => `${userName} ${userMobile} ${idCardSn}`.trim())
        .join('、'),
      photos: people.flatMap(({ idCardImg }) => idCardImg || []),
    }),
    // The blank person is only passed for display; people stays empty until a change is reported.
    render: ({ people }, change) => (
      <RepeatedForm
        items={people.length ? people : [blank]}
        onChange={(changed) => change({ people: changed })}
        schema={personSchema}
        blank={blank}
        word="人员"
        most={6}
      />
    ),
  },
});
