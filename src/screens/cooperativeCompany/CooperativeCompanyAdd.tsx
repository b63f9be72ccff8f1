/*
 * Holds an agency's facts and bank accounts in one state object and posts them together. The form
 * keeps an account's default flag as 1 or 0 and the request carries a boolean, so the flag is
 * converted once on the way in and once on the way out. Saving checks the facts first, then the
 * rule about the default account, and then sends. A new agency goes straight to the server, while
 * a changed one goes through the concurrent edit, which gets the opened values and a way to load
 * the present ones.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormFields, type FormHandle } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import type { FormSchema } from '@/component/forms/fields';
import { RepeatedForm } from '@/component/forms/RepeatedForm';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { describeField } from '@/component/forms/validation';
import { SubmitBar } from '@/component/SubmitBar';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { pickFields } from '@/core/comparedFields';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { CooperativeCompanyApi } from '@/data/cooperativeCompany/CooperativeCompanyApi';
import type { AgencyAccount, AgencyDetail, AgencyFacts } from '@/data/cooperativeCompany/types';
import { RegularUtil } from '@/utils/RegularUtil';
import { scaleSize } from '@/utils/ScreenUtil';

/**
 * Used for the required field and for its check, so that an empty name and a name of spaces give
 * the same message.
 */
const NAMELESS = '请填写代理名称';

const factsSchema: FormSchema<AgencyFacts> = [
  {
    fields: [
      {
        kind: 'text',
        key: 'name',
        title: '代理名称',
        maxLength: 30,
        isRequired: NAMELESS,
        // Returns the message or false. A name of three spaces is trimmed to '' and is refused.
        check: ({ name }) => !name?.trim() && NAMELESS,
      },
      {
        kind: 'radio',
        key: 'directIssue',
        title: '是否直签',
        options: [
          { value: 0, text: '否' },
          { value: 1, text: '是' },
        ],
      },
      { kind: 'code', key: 'socialCreditCode', title: '统一社会信用代码', maxLength: 30, isTwoLine: true },
      { kind: 'text', key: 'invoiceHead', title: '发票抬头', maxLength: 32 },
      { kind: 'code', key: 'taxpayerIdentificationNumber', title: '纳税人识别号', maxLength: 20 },
      { kind: 'text', key: 'address', title: '地址', maxLength: 30 },
      { kind: 'text', key: 'contacts', title: '联系人', maxLength: 10 },
      {
        kind: 'phone',
        key: 'contactsMobile',
        title: '联系电话',
        // The phone is optional, so an empty one passes and only a filled one is tested for its
        // format.
        check: ({ contactsMobile: phone }) =>
          !!phone && !RegularUtil.checkout_mobliePhone(phone) && '请输入正确的联系电话',
      },
      { kind: 'area', key: 'remarks', title: '备注', maxLength: 50 },
    ],
  },
];

/**
 * The radio's options are the numbers 1 and 0, so the flag has to be a number while it is edited.
 */
type Account = Omit<AgencyAccount, 'isDefault'> & { isDefault: number };

/**
 * None of these fields is required: an account may stay blank, and the rule about a default
 * account is applied on saving.
 */
const accountSchema: FormSchema<Account> = [
  {
    fields: [
      { kind: 'text', key: 'bankCode', title: '开户行/支行', maxLength: 32 },
      { kind: 'text', key: 'bankName', title: '开户名', maxLength: 32 },
      { kind: 'code', key: 'bankNumber', title: '开户账号', maxLength: 32 },
      {
        kind: 'radio',
        key: 'isDefault',
        title: '默认账户',
        options: [
          { value: 1, text: '是' },
          { value: 0, text: '否' },
        ],
      },
    ],
  },
];

/**
 * Also the sole entry of an agency without accounts, and shared between uses, so it must not be
 * mutated.
 */
const blankAccount: Account = { bankCode: '', bankName: '', bankNumber: '', isDefault: 0 };

/**
 * Names the account fields that the concurrent edit is given for comparing accounts. A field added
 * to the account form belongs here too.
 */
const onlyAccount = pickFields<Account>({
  bankCode: true,
  bankName: true,
  bankNumber: true,
  isDefault: true,
});

/**
 * A missing or empty bankList gives one blank account, so that the form has an entry to fill in.
 * The flag is normalised to match the radio's options, and the other properties of an account are
 * kept and sent back on saving.
 */
const accountsOf = ({ bankList }: AgencyDetail): Account[] =>
  bankList?.length
    ? bankList.map((account) => ({ ...account, isDefault: account.isDefault ? 1 : 0 }))
    : [blankAccount];

interface AgencyForm extends AgencyDetail {
  /**
   * The edited copy of bankList. The form changes this one, and `send` posts it as companyList.
   */
  accounts: Account[];
}

const formOf = (agency: AgencyDetail): AgencyForm => ({ ...agency, accounts: accountsOf(agency) });

/**
 * The filter drops empty parts and a 0 flag: 'A', 'B', '1' with flag 1 gives 'A B 1 默认账户', and
 * with flag 0 it gives 'A B 1'.
 */
const accountText = ({ bankCode, bankName, bankNumber, isDefault }: Account) =>
  [bankCode, bankName, bankNumber, isDefault && '默认账户'].filter(Boolean).join(' ');

/**
 * The accounts aren't a field of the facts schema, so they need a title and a text of their own.
 */
const describe = (key: keyof AgencyForm, agency: AgencyForm) =>
  key === 'accounts'
    ? { title: '账户', text: agency.accounts.map(accountText).join('、') }
    : describeField(factsSchema, key, agency);

/**
 * Only the facts are trimmed; the accounts go out as typed, with their flag turned back into a
 * boolean.
 */
const send = ({ accounts, ...facts }: AgencyForm) =>
  CooperativeCompanyApi.postCooperativeCompany({
    ...trimmed(facts),
    companyList: accounts.map((account) => ({ ...account, isDefault: !!account.isDefault })),
  });

/** Adds an agency, or changes one. */
export default function CooperativeCompanyAdd() {
  const params = useParams('CooperativeCompanyAdd');
  // Kept without a setter, as the values at opening are what the concurrent edit starts from and
  // must not follow the typing. The initialiser runs on the first render only, so later renders
  // don't build the form again.
  const [opened] = useState(() => formOf(params.isEdit ? params.agency : {}));
  const [{ accounts, ...facts }, setAgency] = useState(opened);
  // Merges into the held state rather than the rendered one, so that two changes before the next
  // render both survive.
  const change = (changes: Partial<AgencyForm>) => setAgency((held) => ({ ...held, ...changes }));
  const form = useRef<FormHandle>(null);
  const edit = useConcurrentEdit({
    opened,
    // An empty result is handed on as it is, because formOf reads properties of the agency and
    // would throw on null or undefined.
    load: async () => {
      const now = await CooperativeCompanyApi.getCooperativeCompanyDetail(opened.id ?? '');
      return now && formOf(now);
    },
    compared: { accounts: onlyAccount },
    describe,
  });

  const save = () => {
    // Stops the saving if the facts are refused, and also if the form isn't mounted.
    if (!form.current?.check()) return;
    // An account counts once one of its three texts is filled; the flag alone doesn't count. A
    // single blank account therefore saves without a default, while one with just a number and
    // flag 0 brings up the message.
    const hasAccount = accounts.some((account) => account.bankCode || account.bankName || account.bankNumber);
    runAction({
      checks: [[hasAccount && !accounts.some(({ isDefault }) => isDefault), '请选择一个默认账户']],
      loading: '保存中...',
      request: params.isEdit ? edit({ ...facts, accounts }, send) : () => send({ ...facts, accounts }),
      success: '保存成功',
      next: NavigationService.goBack,
    });
  };

  return (
    <View style={styles.page}>
      <PageHeader title="公司信息" />
      <FormScroll bar={<SubmitBar text="保存" onPress={save} />}>
        <View style={styles.facts}>
          <FormFields<AgencyFacts>
            ref={form}
            schema={factsSchema}
            values={{ ...facts, directIssue: facts.directIssue ?? 0 }}
            onChange={change}
          />
        </View>
        <RepeatedForm
          items={accounts}
          onChange={(next) => change({ accounts: next })}
          schema={accountSchema}
          blank={blankAccount}
          word="账户"
          most={5}
          countsFirst
          exclusiveDefaults={{ isDefault: 0 }}
        />
      </FormScroll>
    </View>
  );
}

/**
 * Builds a new object in which strings lose their outer spaces, as ' A ' becomes 'A', and numbers,
 * lists and missing values stay as they are.
 */
const trimmed = (facts: AgencyFacts): AgencyFacts =>
  Object.fromEntries(
    Object.entries(facts).map(([key, value]) => [key, typeof value === 'string' ? value.trim() : value]),
  );

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  facts: { marginBottom: scaleSize(16) },
});
