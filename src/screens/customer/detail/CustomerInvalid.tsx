/*
 * Collects a reason type and a description, checks them against the form's schema and sends them
 * for one customer. The schema drives both the rendering in `FormFields` and the check in
 * `submit`, so a rule changed there takes effect in both. The input lives in this component's
 * state and is gone once the page unmounts.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormFields } from '@/component/forms/FormFields';
import type { FormSchema } from '@/component/forms/fields';
import { firstFault } from '@/component/forms/validation';
import { useLeaveGuard } from '@/component/LeaveGuard';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import { runAction } from '@/core/runAction';
import { CustomerApi } from '@/data/customer/CustomerApi';
import { SELECTLIST } from '@/utils/selectLists';
import { BACKGROUND_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';

const MAX_LENGTH = 100;

interface Application {
  /** The choice in "申请原因"; '' for none. */
  type: number | '';
  reason: string;
}

/**
 * The options are numbered by position from 1: the first text in `SELECTLIST.invalid` has the
 * value 1, the third has 3. Reordering that list therefore changes the number that is sent for a
 * given text.
 */
const form: FormSchema<Application> = [
  {
    fields: [
      {
        kind: 'select',
        key: 'type',
        title: '申请原因',
        isRequired: '请选择申请原因',
        options: SELECTLIST.invalid.map((text, index) => ({ text, value: index + 1 })),
      },
      {
        kind: 'area',
        key: 'reason',
        title: '问题描述',
        isRequired: '请输入详细跟进内容',
        isTwoLine: true,
        placeholder: '输入原因',
        maxLength: MAX_LENGTH,
      },
    ],
  },
];

/** Marks a customer as invalid, with a reason. */
export default function CustomerInvalid() {
  const { customId } = useParams('CustomerInvalid');
  // The form reports just the changed fields, which are merged into the former state, so typing a
  // reason keeps the chosen type.
  const [application, setApplication] = useState<Application>({ type: '', reason: '' });
  const { type, reason } = application;
  // Text in the description arms the guard; a chosen type alone doesn't.
  const { backClick, leaveDialog } = useLeaveGuard(reason !== '');
  // The first fault, if there is one, becomes the single check, with its text as the message. The
  // check matters for `type`, because `Number('')` is 0 and an unmade choice would otherwise look
  // like a number.
  const submit = () => {
    const fault = firstFault(form, application);
    runAction({
      checks: [[fault, fault?.text ?? '']],
      request: () => CustomerApi.setCustomerInvalid({ reason, customerId: customId, type: Number(type) }),
      returnsTo: 'MainTab',
    });
  };
  return (
    <View style={styles.page}>
      <PageHeader
        title="无效客源"
        backClick={backClick}
        rightTitle="提交"
        rightTitleColor={THEME_COLOR}
        rightClick={submit}
      />
      <WatermarkView>
        <FormFields
          schema={form}
          values={application}
          onChange={(changes) => setApplication((former) => ({ ...former, ...changes }))}
        />
      </WatermarkView>
      {leaveDialog}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
