/*
 * Defines the agent's and the auditor's forms for a subscription and converts its values in both
 * directions. Both schemas share `home` and `papers`; the auditor's adds the number to copy,
 * further amounts and a remark. `formOf` turns a loaded subscription into form values, and
 * `subscribeRequest` turns the filled form into a request, each going through `subscribeKeys`.
 */
import type { FormField, FormSchema } from '@/component/forms/fields';
import { AppImages } from '@/component/zvComponent/images';
import { copyText } from '@/component/zvComponent/overlays/copyText';
import { subscribeKeys } from '@/data/estateOperation/subscribeKeys';
import type { SubscribeForm, SubscribeRequest } from '@/data/estateOperation/types';
import { typedAmount } from '@/utils/amounts';

/**
 * Maps each key to itself if its value is a text or number, else to `never`, which vanishes from
 * the union. `-?` keeps `undefined` from optional fields out of the result.
 */
type TypedKey = {
  [Key in keyof SubscribeForm]-?: NonNullable<SubscribeForm[Key]> extends string | number ? Key : never;
}[keyof SubscribeForm];

const ROOM = /^[A-Za-z0-9]+$/;
/**
 * Accepts "0", "12", "12." and "12.34", but not "012", ".5" or "1.234". "12." has to match, since
 * it is a step on the way to typing "12.3".
 */
const AMOUNT = /^(0|[1-9]\d*)(\.\d{0,2})?$/;

/** `pattern` keeps the user from typing wrong characters. `check` also finds wrong loaded values. */
function typed<Key extends TypedKey>(key: Key, title: string, pattern: RegExp) {
  const fault = `请正确填写${title}`;
  // Gives the message for a wrong value and `false` for a right one. Neither pattern matches an
  // empty text.
  const check = (form: SubscribeForm) => !pattern.test(String(form[key])) && fault;
  return { key, title, pattern, maxLength: 20, isRequired: fault, check };
}

const room = (key: TypedKey, title: string): FormField<SubscribeForm> => ({
  kind: 'text',
  ...typed(key, title, ROOM),
});

const amount = (key: TypedKey, title: string, unit = '元'): FormField<SubscribeForm> => ({
  kind: 'number',
  unit,
  ...typed(key, title, AMOUNT),
});

const home: FormField<SubscribeForm>[] = [
  room('block', '楼栋'),
  room('blockCell', '单元'),
  room('floor', '楼层'),
  room('roomNumber', '房间号'),
  amount('buildingArea', '建筑面积', 'm²'),
  { kind: 'dateTime', key: 'subscribeTime', title: '认购时间', isRequired: true },
  amount('money', '成交GMV'),
];

const papers: FormField<SubscribeForm>[] = [
  { kind: 'photos', key: 'subscribeArray', title: '认购书', isRequired: true },
  { kind: 'photos', key: 'customIdArray', title: '客户证件', isRequired: true },
  { kind: 'photos', key: 'paymentVoucherArray', title: '交款凭证', isRequired: true },
];

/** The form in which an agent records a subscription. */
export const recordSchema: FormSchema<SubscribeForm> = [{ fields: [...home, ...papers] }];

/** The form in which an auditor completes a subscription. */
export const auditSchema: FormSchema<SubscribeForm> = [
  {
    fields: [
      {
        kind: 'link',
        key: 'subscribeNum',
        title: '认购编号',
        icon: AppImages.copyIcon,
        isShown: ({ subscribeNum }) => !!subscribeNum,
        open: ({ subscribeNum }) => copyText(subscribeNum ?? ''),
      },
      ...home,
      amount('payment', '供应商打款'),
      amount('commission', '成交佣金'),
      amount('companyIncome', '公司收入'),
      amount('dealPrize', '成交奖'),
      { kind: 'area', key: 'remark', title: '认购备注', maxLength: 50 },
      ...papers,
    ],
  },
];

/**
 * Read from the schema, so a new `amount` field in `auditSchema` is formatted by `formOf` without
 * a second list to maintain.
 */
const amountKeys = auditSchema.flatMap(({ fields }) =>
  fields.flatMap((field) => (field.kind === 'number' ? field.key : [])),
);

/** Returns a subscription as the form's values, with amounts as a user would type them. */
export const formOf = (subscription: SubscribeForm): SubscribeForm => {
  const { subscribeNum, subscribeArray, customIdArray, paymentVoucherArray } = subscription;
  const texts = Object.fromEntries(subscribeKeys.map((key) => [key, String(subscription[key] ?? '')]));
  // Runs after the general conversion to replace the plain texts of the amounts.
  for (const key of amountKeys) texts[key] = typedAmount(subscription[key]);
  // The copy number and the photo lists come after the spread, so they keep their loaded form
  // instead of becoming texts.
  return { ...texts, subscribeNum, subscribeArray, customIdArray, paymentVoucherArray };
};

/**
 * `type` tells the three photo lists apart once they are joined in `attachmentList`. A missing
 * list adds nothing.
 */
const attachments = (type: number, photos?: string[] | null) =>
  (photos ?? []).map((path) => ({ path, type }));

/** Returns the request for a filled form. A new subscription has no `id`. */
export const subscribeRequest = (form: SubscribeForm, takeLookId: string, id = ''): SubscribeRequest => ({
  ...Object.fromEntries(subscribeKeys.map((key) => [key, form[key] ?? ''])),
  remark: form.remark?.trim() ?? '',
  id,
  takeLookId,
  isValid: true,
  attachmentList: [
    ...attachments(0, form.subscribeArray),
    ...attachments(1, form.customIdArray),
    ...attachments(2, form.paymentVoucherArray),
  ],
});
