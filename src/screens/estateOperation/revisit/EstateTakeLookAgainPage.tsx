/*
 * Shows one revisit below the report of its viewing, and lets permitted users pass, reject or
 * invalidate it. The revisit arrives with the route params and is replaced by a loaded one after
 * records change. Passing and invalidating run here through `audit`, while rejecting opens a page
 * of its own. All three carry the same `ifUnchanged`, which is built from the revisit on screen.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OrderSheet } from '@/component/orders/detail/OrderSheet';
import { RejectBox } from '@/component/orders/detail/RejectBox';
import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordRows } from '@/component/records/RecordRows';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { recordKinds } from '@/core/events';
import { useParams } from '@/core/hooks';
import { requestFor } from '@/core/httpRequest';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { useRecord } from '@/core/useRecord';
import { useReloadOnChange } from '@/core/visibility';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { ifRevisitUnchanged } from '@/data/estateOperation/ifUnchanged';
import { revisitsOf } from '@/data/estateOperation/revisits';
import type { TakeLookAgainRecord } from '@/data/estateOperation/types';
import { auditActions } from '@/screens/estateOperation/audit';
import { orderJudgement } from '@/screens/estateOperation/orderCommand';
import { useRevisitReport } from '@/screens/estateOperation/takeLook/TakeLookReport';
import { auditCodes, showTakeLookStatus, takeLookStatusColor } from '@/utils/orderStatus';
import { BACKGROUND_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';

/** A customer's revisit to an estate. */
export default function EstateTakeLookAgainPage() {
  const { id: takeLookId, takeLookAgainInfo } = useParams('EstateTakeLookAgainPage');
  const revisit = useNewest(takeLookId, takeLookAgainInfo as unknown as TakeLookAgainRecord);
  const { id, status } = revisit;
  const { report, isReady } = useRevisitReport(takeLookId);
  // Goes to the reject page with the other params. As a ref it outlives that page while this one
  // stays mounted, and writing to it doesn't render anything here.
  const draft = useRef('');
  // Rebuilt on each render, so after a reload the judgements are tied to the newer revisit and not
  // to the one from the params.
  const ifUnchanged = ifRevisitUnchanged(takeLookId, revisit);

  // The verb fills in the messages: '通过' gives '通过中...', '通过成功' and '通过失败'. The `status` parameter
  // hides the revisit's own status inside this function, so the request sends the new code and not
  // the current one.
  const audit = (verb: '通过' | '无效', status: 1 | 3, question: string) =>
    runAction(
      orderJudgement({
        ifUnchanged,
        question,
        loading: `${verb}中...`,
        request: () => EstateOperationApi.auditTakeLookAgain({ id, status }),
        success: `${verb}成功`,
        failure: `${verb}失败`,
      }),
    );

  // No judgement is offered until the report is ready. After that the two flags work separately:
  // `editFlag` opens the header link that invalidates, and `accessCheck` opens the actions that
  // pass and reject.
  return (
    <View style={styles.page}>
      <PageHeader
        title="复访单"
        {...(isReady &&
          revisit.editFlag && {
            rightTitle: '无效复访单',
            rightTitleColor: THEME_COLOR,
            rightClick: () => audit('无效', auditCodes.invalid, '确认无效该条复访单？'),
          })}
      />
      <WatermarkView>
        <OrderSheet
          actions={
            isReady && revisit.accessCheck
              ? auditActions({
                  onReject: () =>
                    NavigationService.goPage({ id, ifUnchanged, draft }, 'EstateTakeLookAgainReject'),
                  onPass: () => audit('通过', auditCodes.passed, '确认审核通过该复访单信息吗？'),
                })
              : []
          }
        >
          <RecordStatus state={{ text: showTakeLookStatus(status), color: takeLookStatusColor(status) }} />
          {report}
          {isReady && (
            <Section title="复访信息">
              <RecordRows rows={[{ label: '复访时间', value: revisit.takeLookTime }]} />
              <PhotoGroup title="复访单" photos={revisit.fileList} />
              {status === auditCodes.rejected && <RejectBox {...revisit} />}
            </Section>
          )}
        </OrderSheet>
      </WatermarkView>
    </View>
  );
}

/** Returns the revisit from the params, and reloads it when records change. */
function useNewest(takeLookId: string, given: TakeLookAgainRecord) {
  // Starts as false, so the first render uses the params without a request. The first change to a
  // record sets it, and nothing sets it back.
  const [isStale, setOutdated] = useState(false);
  useReloadOnChange(recordKinds, () => setOutdated(true));
  // An undefined id holds the request back until the revisit is stale.
  const { record } = useRecord({
    id: isStale ? given.id : undefined,
    // The revisit is found by its id in the list of all revisits of the viewing. If the list is
    // undefined or no longer holds that id, the result is undefined.
    request: async (id) =>
      (await requestFor('reload', () => revisitsOf(takeLookId)))?.find((revisit) => revisit.id === id),
  });
  // Until a newer revisit has been found, the one from the params stays on screen, so callers
  // never get undefined.
  return record ?? given;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
