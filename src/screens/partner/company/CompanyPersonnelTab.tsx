/*
 * Draws a company's people through `FirstAndOthers`: the first on top, the others in tabs, all
 * with the same `PersonnelCard`.
 */
import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordRows } from '@/component/records/RecordRows';
import type { CompanyPerson } from '@/data/partner/company/types';
import { FirstAndOthers } from './FirstAndOthers';

export const CompanyPersonnelTab = ({ people }: { people: CompanyPerson[] }) => (
  <FirstAndOthers items={people} word="人员" render={(person) => <PersonnelCard person={person} />} />
);

/**
 * An empty list leads to a card for `{}`, so fields can be missing. Without `idCardImg` the photo
 * group is left out; otherwise the single photo is wrapped in a list for `PhotoGroup`.
 */
const PersonnelCard = ({ person }: { person: CompanyPerson }) => (
  <>
    <RecordRows
      rows={[
        { label: '姓名', value: person.userName, lines: 10 },
        { label: '联系电话', value: person.userMobile },
        { label: '证件类型', value: '身份证' },
        { label: '身份证号', value: person.idCardSn },
      ]}
    />
    {person.idCardImg && <PhotoGroup title="身份证照片" photos={[person.idCardImg]} />}
  </>
);
