/*
 * Records a new subscription for a viewing, below the details of the report it came from. The
 * report is loaded first, and the fields and the save button appear only when it is ready. Saving
 * checks the fields through their ref, then turns the form and the viewing's id into one request.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormFields, type FormHandle } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import { useLeaveGuard } from '@/component/LeaveGuard';
import { ReportInfo } from '@/component/orders/detail/ReportInfo';
import { Section } from '@/component/records/Section';
import { SubmitBar } from '@/component/SubmitBar';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { runAction } from '@/core/runAction';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { SubscribeForm } from '@/data/estateOperation/types';
import { orderCommand } from '@/screens/estateOperation/orderCommand';
import { useReportPlace } from '@/screens/estateOperation/useReportPlace';
import { scaleSize } from '@/utils/ScreenUtil';
import { recordSchema, subscribeRequest } from './subscribeForm';

/** Records the home that a customer reserves after a viewing. */
export default function EstateSubscribeEdit() {
  const { reportId, takeLookId, hasCaseInfo } = useParams('EstateSubscribeEdit');
  // This grant restricts instead of allowing: a user who holds it doesn't get the phone tools in
  // the report section.
  const isMasked = useGrants()('desensitizationCustomerPhoneDetail');
  // The guard is on from the start and no `hasInput` is given, unlike on the detail page, where it
  // depends on the audit and on typed values.
  const { backClick, leaveDialog } = useLeaveGuard(true);
  const { report, isReady } = useReportPlace({
    id: reportId,
    request: EstateOperationApi.reportDetail,
    // Runs with the loaded order. The times are left empty here, and the numbers come from the
    // order itself.
    render: (order) => (
      <Section title="报备信息">
        <ReportInfo
          order={order}
          times={{}}
          phones={order.customPhoneAll}
          hidesPhoneTools={isMasked}
          listsShownPhones
          hasCaseInfo={hasCaseInfo}
        />
      </Section>
    ),
    height: hasCaseInfo ? 622 : 460,
  });
  // Starts empty and gathers fields as they change. The updater merges into the latest state, so
  // two changes before the next render are both kept.
  const [form, setForm] = useState<SubscribeForm>({});
  const fields = useRef<FormHandle>(null);

  const save = () => {
    // The ref is null while the fields aren't mounted. The optional call then gives undefined,
    // which stops the save just like a failed check.
    if (!fields.current?.check()) return;
    runAction(
      orderCommand({
        isForm: true,
        // No subscription id is passed, because the record doesn't exist yet. The audit form calls
        // the same function with the id as a third argument.
        request: () => EstateOperationApi.addSubscribeInfo(subscribeRequest(form, takeLookId)),
        success: '新增成功',
      }),
    );
  };

  return (
    <View style={styles.page}>
      <PageHeader title="认购单" backClick={backClick} />
      <WatermarkView>
        <FormScroll bar={isReady && <SubmitBar text="保存" onPress={save} />}>
          <View style={styles.sections}>
            {report}
            {isReady && (
              <Section title="认购信息">
                <FormFields
                  ref={fields}
                  schema={recordSchema}
                  values={form}
                  onChange={(changes) => setForm((before) => ({ ...before, ...changes }))}
                />
              </Section>
            )}
          </View>
        </FormScroll>
      </WatermarkView>
      {leaveDialog}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  sections: { gap: scaleSize(16), paddingVertical: scaleSize(16) },
});
