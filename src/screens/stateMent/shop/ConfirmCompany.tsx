/*
 * Shows a company's invoice and bank details, of which two fields can be edited, and saves them.
 * The values from the route params are kept twice: `opened` stays as the starting point, and
 * `values` follows the typing. On saving, `useConcurrentEdit` gets the starting point, the typed
 * values and a way to load the current ones, and hands back merged values for the request. The
 * reply then goes to `callBack`, and the page remains open meanwhile.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { SubmitBar } from '@/component/SubmitBar';
import { ClearableField } from '@/component/zvComponent/forms/ClearableField';
import { FormRow } from '@/component/zvComponent/forms/FormRow';
import type { TypingRules } from '@/component/zvComponent/forms/typed';
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { useParams } from '@/core/hooks';
import { runAction } from '@/core/runAction';
import { StateMentApi } from '@/data/stateMent/StateMentApi';
import type { InvoiceCompany } from '@/data/stateMent/sales';
import { Image } from '@/platform/Image';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/**
 * The keys also define which company fields the page holds: `valuesOf` copies exactly these, so a
 * field added here becomes part of the comparison on saving.
 */
const titles = {
  companyName: '公司名称',
  invoiceHead: '发票抬头',
  taxpayersNo: '纳税人识别号',
  // Shown in the same row as `cityName`.
  provinceName: '',
  cityName: '银行地址',
  bankName: '开户行',
  bankAccount: '开户账号',
};

type Values = Record<keyof typeof titles, string>;

/**
 * Turns missing or null fields into empty strings, so that inputs and comparisons deal with
 * strings only. Other fields, such as `companyId`, are dropped and must be read from
 * `companyInfo`.
 */
const valuesOf = (company: InvoiceCompany) =>
  Object.fromEntries(Object.keys(titles).map((key) => [key, company[key as keyof Values] ?? ''])) as Values;

/**
 * The city stands for the whole address row: province 广东 and city 深圳 give 广东-深圳. Any other key
 * gives its own value.
 */
const textOf = (key: keyof Values, values: Values) =>
  key === 'cityName' ? `${values.provinceName}-${values.cityName}` : values[key];

/** Store owners check the recipient of invoices before they first confirm a statement. */
export default function ConfirmCompany() {
  const { storeId, companyInfo, callBack } = useParams('ConfirmCompany');
  // Computed once, on the first render, so later renders do not move the starting point that the
  // edits are measured against.
  const [opened] = useState(() => valuesOf(companyInfo));
  const [values, setValues] = useState(opened);
  const { invoiceHead, taxpayersNo } = values;
  // Merges into the latest state rather than the rendered one, so changes made in quick succession
  // do not overwrite each other. It also serves as `adopt`, which can pass just some of the
  // fields.
  const change = (changes: Partial<Values>) => setValues((held) => ({ ...held, ...changes }));

  const edit = useConcurrentEdit({
    opened,
    // Goes through the same `valuesOf` as the opening values, so both sides have the same keys and
    // empty strings. An empty reply is passed on as it is instead of being turned into a blank
    // company.
    load: async () => {
      const now = await StateMentApi.getCompanyInfoByStoreId({ storeId });
      return now && valuesOf(now);
    },
    together: [['provinceName', 'cityName']],
    describe: (key, company) => ({ title: titles[key], text: textOf(key, company) }),
    adopt: change,
  });
  // Sends the merged values, not the ones in state, and of those only the two editable fields. The
  // company is identified by the id from the route params.
  const save = () =>
    runAction({
      request: edit(values, (merged) =>
        StateMentApi.editCompanyById({
          companyId: companyInfo.companyId ?? '',
          invoiceHead: merged.invoiceHead,
          taxpayersNo: merged.taxpayersNo,
        }),
      ),
      // The page stays open after the save, while `callBack` confirms the statement.
      staysOnPage: true,
      // Optional, as the page can be opened without a callback.
      next: (reply) => callBack?.(reply),
    });
  const shown = (key: keyof Values) => <ValueCell title={titles[key]} value={textOf(key, values)} />;
  return (
    <View style={styles.page}>
      <PageHeader title="公司信息确认" LeftIcon={AppImages.commonCancelImg} />
      <FormScroll
        bar={
          <>
            <View style={styles.notice}>
              <Image source={AppImages.warningIcon} style={styles.icon} />
              <Text style={styles.noticeText}>
                为了您的公司顺利结佣，请认真确认以上信息！如有疑问，请联系外渠人员进行修改
              </Text>
            </View>
            <SubmitBar text="确定" disabled={!invoiceHead || !taxpayersNo} onPress={save} />
          </>
        }
      >
        {shown('companyName')}
        <EditedRow
          title="发票抬头"
          text={invoiceHead}
          maxLength={100}
          lines={2}
          onChange={(text) => change({ invoiceHead: text })}
        />
        <EditedRow
          title="纳税人识别号"
          reads="code"
          text={taxpayersNo}
          maxLength={20}
          onChange={(text) => change({ taxpayersNo: text })}
        />
        {shown('cityName')}
        <View style={styles.apart}>{shown('bankName')}</View>
        {shown('bankAccount')}
      </FormScroll>
    </View>
  );
}

/**
 * `lines` sets the height of the field, not a limit on the text; `maxLength` limits that.
 */
interface EditedRowProps extends Pick<TypingRules, 'reads'> {
  title: string;
  text: string;
  maxLength: number;
  lines?: number;
  onChange: (text: string) => void;
}

/**
 * `rules` collects what is left of the props, `maxLength` and `reads`, and passes them to the
 * field. The height grows with `lines`: 2 gives twice `scaleTextHeight(40)` and switches to the
 * tall row and margin, while the default of 1 keeps the normal ones. The title doubles as the end
 * of the placeholder.
 */
const EditedRow = ({ title, text, lines = 1, onChange, ...rules }: EditedRowProps) => (
  <FormRow title={title} isRequired isTall={lines > 1}>
    <ClearableField
      title={title}
      style={[styles.input, lines > 1 && styles.tall, { height: lines * scaleTextHeight(40) }]}
      value={text}
      placeholder={`请输入${title}`}
      multiline
      {...rules}
      onChangeText={onChange}
      editIcon={AppImages.eidtIcon}
      iconStyle={styles.edit}
    />
  </FormRow>
);

const LINE = scaleSize(40);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  apart: { marginTop: scaleSize(16) },
  input: { marginVertical: scaleSize(24), lineHeight: LINE },
  /** For a field of several lines: puts its first line level with the row's title. */
  tall: { marginVertical: scaleSize(29) },
  edit: { marginLeft: scaleSize(26) },
  icon: { width: scaleSize(36), height: scaleSize(36) },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#FFF6F0',
  },
  noticeText: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: THEME_COLOR },
});
