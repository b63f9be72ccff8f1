/*
 * Renders one step of a form wizard from state that lives in this component alone: a repeatable
 * account form and a photo block. A single schema drives both the account fields and the readiness
 * test given to the page shell, so a field added there affects both. Going on shows a toast with
 * the number of accounts and sends nothing. The photos have no part in the readiness test.
 */
import { useState } from 'react';
import type { FormSchema } from '@/component/forms/fields';
import { RepeatedForm } from '@/component/forms/RepeatedForm';
import { isFilled } from '@/component/forms/validation';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PhotoUploadBlock } from '@/screens/partner/wizard/PhotoUploadBlock';
import { WizardPage } from '@/screens/partner/wizard/WizardPage';

interface Account {
  type: string;
  bank: string;
  accountName: string;
  account: string;
  isDefault: number;
}

/**
 * The text must equal the schema's option exactly, as the bank and the default-account fields are
 * shown by this test: '支付宝' hides both.
 */
const isBank = ({ type }: Account) => type === '对公账户';

const schema: FormSchema<Account> = [
  {
    fields: [
      {
        kind: 'select',
        key: 'type',
        title: '类型',
        isRequired: true,
        options: ['支付宝', '微信', '对公账户'],
      },
      { kind: 'text', key: 'bank', title: '开户行', isRequired: true, maxLength: 32, isShown: isBank },
      { kind: 'text', key: 'accountName', title: '开户名', isRequired: true, maxLength: 32 },
      { kind: 'text', key: 'account', title: '开户账号', isRequired: true, maxLength: 32 },
      {
        kind: 'radio',
        key: 'isDefault',
        title: '默认账户',
        isShown: isBank,
        options: [
          { value: 1, text: '是' },
          { value: 0, text: '否' },
        ],
      },
    ],
  },
];

/**
 * Serves both as the first entry of the state and as the template for the repeated form, so it
 * must not be mutated.
 */
const blank: Account = { type: '', bank: '', accountName: '', account: '', isDefault: 0 };

/** A wizard step with bank accounts and photos. */
export default function Wizard() {
  // Starting with one blank account matters: `every` is true for an empty array, so an empty list
  // would count as ready.
  const [accounts, setAccounts] = useState([blank]);
  const [photos, setPhotos] = useState<string[]>([]);
  return (
    <WizardPage
      title="公司信息"
      steps={['公司信息', '相关人员信息', '账户信息', '证件上传']}
      step={2}
      isReady={accounts.every((account) => isFilled(schema, account))}
      onNext={() => Toast.success(`${accounts.length}个账户`)}
    >
      <RepeatedForm
        items={accounts}
        onChange={setAccounts}
        schema={schema}
        blank={blank}
        word="账户"
        most={6}
        exclusiveDefaults={{ isDefault: 0 }}
      />
      <PhotoUploadBlock
        title="营业执照上传"
        tipStr="营业执照复印件加盖公章"
        imgModelArr={photos}
        uploadImgCallBack={setPhotos}
      />
    </WizardPage>
  );
}
