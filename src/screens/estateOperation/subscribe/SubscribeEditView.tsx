/*
 * Renders one text field for each entry of `rows`, filled from the subscription in the route's
 * params, and sends the new values as a change log. The same list drives the fields, the test for
 * unsaved changes, the titles in `describe` and the request, so a key added there reaches all
 * four. `valuesOf` turns a record into texts, both for the starting values and for the record
 * loaded again by `load`. `opened` stays fixed as the baseline, while `values` follows the typing
 * and goes through `edit` on saving.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { useLeaveGuard } from '@/component/LeaveGuard';
import { SubmitBar } from '@/component/SubmitBar';
import { ClearableField } from '@/component/zvComponent/forms/ClearableField';
import { FormRow, formText } from '@/component/zvComponent/forms/FormRow';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { SubscribeDetail } from '@/data/estateOperation/types';
import { type Amount, typedAmount } from '@/utils/amounts';
import { scaleSize } from '@/utils/ScreenUtil';

/**
 * `as const` keeps each key a literal type, from which `Values` is built. A `unit` marks a row as
 * an amount: `valuesOf` formats it with `typedAmount`, and `ValueRow` reads it as one.
 */
const rows = [
  { key: 'block', title: '楼栋' },
  { key: 'blockCell', title: '单元' },
  { key: 'floor', title: '楼层' },
  { key: 'roomNumber', title: '房间号' },
  { key: 'buildingArea', title: '建筑面积', unit: 'm²' },
  { key: 'money', title: '认购金额', unit: '元' },
  { key: 'payment', title: '供应商打款', unit: '元' },
  { key: 'commission', title: '成交佣金', unit: '元' },
  { key: 'companyIncome', title: '公司收入', unit: '元' },
  { key: 'dealPrize', title: '成交奖', unit: '元' },
] as const;

type Values = Pick<Partial<SubscribeDetail>, (typeof rows)[number]['key']>;

/** Returns the values as a user would type them. Missing ones stay undefined. */
const valuesOf = (subscription: Partial<SubscribeDetail>) =>
  Object.fromEntries(
    rows.map(({ key, ...row }) => [
      key,
      'unit' in row ? typedAmount(subscription[key]) || undefined : subscription[key]?.toString(),
    ]),
  ) as Values;

/** The request's field for a new value, such as "changeBlockCell" for "blockCell". */
const changeKey = (key: string) => `change${key.charAt(0).toUpperCase()}${key.slice(1)}`;

/** Edits the home and amounts of a subscription that has passed its audit. The backend logs the changes. */
export default function SubscribeEditView() {
  const { id, subscribeDetail } = useParams('SubscribeEditView');
  // The initializer runs once, so the baseline doesn't move when the page renders again.
  const [opened] = useState(() => valuesOf(subscribeDetail));
  const [values, setValues] = useState(opened);
  // A missing value and an empty text count as equal. Typing "5" into an empty field and deleting
  // it leaves nothing to guard, whereas "100" turned into "200" does.
  const { backClick, leaveDialog } = useLeaveGuard(
    rows.some(({ key }) => (values[key] ?? '') !== (opened[key] ?? '')),
  );
  const edit = useConcurrentEdit({
    opened,
    // The record goes through `valuesOf` like `opened`, so both sides hold texts in the same form.
    // An empty answer is passed on as it is, because `valuesOf` would throw on reading its fields.
    load: async () => {
      const now = await EstateOperationApi.subscribeDetail(id);
      return now && valuesOf(now);
    },
    describe: (key, held) => ({
      title: rows.find((row) => row.key === key)?.title ?? '',
      text: String(held[key] ?? ''),
    }),
  });

  // The request is built from `merged`, not from `values`. It names every row, changed or not: a
  // `money` of "200" goes out as `changeMoney: "200"`.
  const save = () =>
    runAction({
      request: edit(values, (merged) =>
        EstateOperationApi.addSubscribeLog({
          id,
          ...Object.fromEntries(rows.map(({ key }) => [changeKey(key), merged[key]])),
        }),
      ),
      next: NavigationService.goBack,
    });

  return (
    <View style={styles.page}>
      <PageHeader title="修改金额" LeftIcon={AppImages.closeIcon} backClick={backClick} />
      <WatermarkView>
        <FormScroll bar={<SubmitBar text="确认" onPress={save} />}>
          {rows.map(({ key, ...row }) => (
            <ValueRow
              key={key}
              {...row}
              value={values[key]}
              onChange={(text) => setValues((before) => ({ ...before, [key]: text }))}
            />
          ))}
        </FormScroll>
      </WatermarkView>
      {leaveDialog}
    </View>
  );
}

interface ValueRowProps {
  title: string;
  unit?: string;
  value?: Amount;
  onChange: (text: string) => void;
}

const ValueRow = ({ title, unit, value, onChange }: ValueRowProps) => (
  <FormRow title={title}>
    <ClearableField
      title={title}
      style={styles.input}
      value={value}
      placeholder="请输入"
      reads={unit ? 'amount' : undefined}
      keyboardType={unit ? undefined : 'numeric'}
      maxLength={20}
      onChangeText={onChange}
      editIcon={AppImages.subscribeEditMoney}
      showsClearIfEmpty
      iconStyle={styles.end}
    >
      {!!unit && <Text style={[formText.value, styles.end]}>{unit}</Text>}
    </ClearableField>
  </FormRow>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  input: { height: scaleSize(94) },
  end: { marginLeft: scaleSize(16) },
});
