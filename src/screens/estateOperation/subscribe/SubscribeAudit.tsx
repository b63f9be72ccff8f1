/*
 * Lets an auditor complete a pending subscription and then pass or reject it. The values shown are
 * the loaded record with the auditor's changes on top, and those changes live in the parent,
 * reached through `onChange`. Passing checks the fields, asks for confirmation and sends values
 * merged by the concurrent-edit hook. Rejecting leaves the form values behind and opens a separate
 * page.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormFields, type FormHandle } from '@/component/forms/FormFields';
import { FormScroll } from '@/component/forms/FormScroll';
import { useConcurrentEdit } from '@/component/forms/useConcurrentEdit';
import { describeField } from '@/component/forms/validation';
import { AgentRows } from '@/component/orders/detail/people';
import { ReportInfo } from '@/component/orders/detail/ReportInfo';
import { ActionBar } from '@/component/records/ActionBar';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import type { IfUnchanged } from '@/core/ifUnchanged';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { SubscribeDetail, SubscribeForm } from '@/data/estateOperation/types';
import { auditActions } from '@/screens/estateOperation/audit';
import { orderCommand } from '@/screens/estateOperation/orderCommand';
import { subscribeCodes, subscribeStates } from '@/utils/orderStatus';
import { scaleSize } from '@/utils/ScreenUtil';
import { auditSchema, formOf, subscribeRequest } from './subscribeForm';

interface SubscribeAuditProps {
  id: string;
  takeLookId: string;
  subscription: Partial<SubscribeDetail>;
  /**
   * Used only by the rejection. Passing goes through `useConcurrentEdit` instead.
   */
  ifUnchanged: IfUnchanged;
  /** The auditor's changes. The page keeps them, so that it can ask before it closes. */
  changes: SubscribeForm;
  /**
   * May be called with a few fields only, because the parent merges them into the changes it
   * already holds.
   */
  onChange: (changes: SubscribeForm) => void;
}

/** The form in which an auditor completes a pending subscription. */
export function SubscribeAudit(props: SubscribeAuditProps) {
  const { id, takeLookId, subscription, ifUnchanged, changes, onChange } = props;
  const fields = useRef<FormHandle>(null);
  // Handed to the reject page as a ref, so its content lasts as long as this form is mounted.
  const draft = useRef('');
  const opened = formOf(subscription);
  // Later keys win. If `opened` is { a: 1, b: 2 } and `changes` is { b: 3 }, the form is { a: 1,
  // b: 3 } and the unedited part below is { a: 1 }.
  const form = { ...opened, ...changes };

  // Separates what the auditor touched from what only came with the record. A key in `changes`
  // counts as edited even if its value equals the opened one. Adopted values go through
  // `onChange`, so from then on they count as changes too.
  const edit = useConcurrentEdit({
    opened,
    unedited: Object.fromEntries(Object.entries(opened).filter(([key]) => !(key in changes))),
    // The fresh record goes through the same `formOf` as the opened one, so that both have the
    // same shape for comparison. An empty answer is returned as it is and not converted.
    load: async () => {
      const now = await EstateOperationApi.subscribeDetail(id);
      return now && formOf(now);
    },
    // Uses the schema that the fields are drawn from, so descriptions match the form.
    describe: (key, values) => describeField(auditSchema, key, values),
    adopt: onChange,
  });

  // An incomplete form stops before the question is asked. The request is built from `merged`, not
  // from `form`, so the values that the hook supplies are what gets sent, together with the id of
  // the existing subscription.
  const pass = () => {
    if (!fields.current?.check()) return;
    runAction(
      orderCommand({
        question: '确认审核通过该认购单信息吗？',
        confirmText: '确认',
        request: edit(form, (merged) =>
          EstateOperationApi.adoptSubscribe(subscribeRequest(merged, takeLookId, id)),
        ),
        success: '审核通过',
      }),
    );
  };
  // Rejecting skips the field check, because none of the typed values are sent along.
  const reject = () =>
    NavigationService.goPage({ houseVerifyId: id, rejectType: 1, ifUnchanged, draft }, 'EstateReject');

  // The status is fixed as pending, since the parent shows this form only for a pending record.
  return (
    <FormScroll
      bar={
        <ActionBar
          actions={auditActions({
            grant: 'estateOperationCheckSubscribeBtn',
            onReject: reject,
            onPass: pass,
          })}
        />
      }
    >
      <View style={styles.sections}>
        <RecordStatus state={subscribeStates[subscribeCodes.pending]} />
        <Section title="报备信息">
          <ReportInfo
            order={subscription}
            times={{ 报备时间: subscription.reportTime }}
            phones={subscription.customPhoneAll}
            hidesPhoneTools
          >
            <SeparatorLine />
            <AgentRows part="成交" agent={subscription} isShort />
          </ReportInfo>
        </Section>
        <Section title="认购信息">
          <FormFields ref={fields} schema={auditSchema} values={form} onChange={onChange} />
        </Section>
      </View>
    </FormScroll>
  );
}

const styles = StyleSheet.create({ sections: { gap: scaleSize(16), paddingVertical: scaleSize(16) } });
