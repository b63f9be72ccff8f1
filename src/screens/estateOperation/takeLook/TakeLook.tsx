/*
 * Shows a viewing in two tabs, its details and the project's progress, with buttons that depend on
 * its audit status and the user's grants. `useTakeLookInfo` loads the record, and `RecordPage`
 * hands it to the callbacks that build the header action and the details. Passing and invalidating
 * run through `judge`, which adds a question and `ifUnchanged` to the request. Rejecting happens
 * on a page of its own, which receives the same `ifUnchanged`. Subscriptions and revisits appear
 * once the viewing has passed its audit.
 */
import { useRef } from 'react';
import { EntrySection } from '@/component/orders/detail/EntrySection';
import { OrderSheet } from '@/component/orders/detail/OrderSheet';
import { TakeLookInfo } from '@/component/orders/detail/TakeLookInfo';
import { OperationProjectScheduleTimeline } from '@/component/orders/detail/timelines';
import { SubscribeEntry } from '@/component/orders/SubscribeEntry';
import type { BarAction } from '@/component/records/ActionBar';
import { RecordPage } from '@/component/records/RecordPage';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { revisitCodes } from '@/data/estateOperation/codes';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import { ifTakeLookUnchanged } from '@/data/estateOperation/ifUnchanged';
import type { OperationViewFlags, TakeLookInfo as TakeLookRecord } from '@/data/estateOperation/types';
import { useTakeLookInfo } from '@/data/estateOperation/useOrderRecords';
import { auditActions } from '@/screens/estateOperation/audit';
import { orderJudgement } from '@/screens/estateOperation/orderCommand';
import { auditCodes, showTakeLookStatus, subscribeTag, takeLookStatusColor } from '@/utils/orderStatus';
import { THEME_COLOR } from '@/utils/ThemeTokens';
import { Revisits } from './Revisits';
import { TakeLookReport } from './TakeLookReport';

interface TakeLookProps {
  id: string;
  /** The status in the list row that opens the page. */
  status?: number | null;
  reportId?: string;
  /** 1: revisits can be added, 2: they can only be read, 3: neither. */
  takeLookAgain?: number;
  /**
   * Passed on unchanged to the subscription pages opened from here. This page itself reads only
   * `hasCaseInfo` and `hasReportInfo`.
   */
  flags: OperationViewFlags;
}

/** A customer's first viewing of an estate, with its subscriptions and revisits. */
export function TakeLook({ id, status, reportId, takeLookAgain, flags }: TakeLookProps) {
  const result = useTakeLookInfo(id, status);
  const granted = useGrants();
  // The ref object itself goes to the page for rejecting, so a text stored in it there outlives
  // that page as long as this one stays mounted.
  const draft = useRef('');

  // Built again on each render from the record then held. An empty object stands in until the
  // record has loaded.
  const ifUnchanged = ifTakeLookUnchanged(id, result.record ?? {});

  // Returns a handler and sends nothing yet. That lets `pass` and `invalidate(takeLook)` be
  // created during rendering and run on a tap.
  const judge = (question: string, success: string, request: () => Promise<unknown>) => () =>
    runAction(orderJudgement({ ifUnchanged, question, request, success }));
  const pass = judge('确认审核通过该带看单信息吗？', '审核完成', () =>
    EstateOperationApi.checkTakeLook({ id, status: auditCodes.passed }),
  );
  // Goes through the edit request, so the viewing's time and photos are sent along with `isValid:
  // false`. The record calls the photos `urlList`, the request `fileList`.
  const invalidate = ({ takeLookTime, urlList }: Partial<TakeLookRecord>) =>
    judge('确认无效该条带看单？', '无效成功', () =>
      EstateOperationApi.editTakeLook({ takeLookId: id, isValid: false, takeLookTime, fileList: urlList }),
    );

  // A pending viewing gets the audit buttons alone. A passed one can get a button for a revisit
  // and one for a subscription, and any other status yields two `false` entries.
  const actionsFor = (takeLook: Partial<TakeLookRecord>): (BarAction | false)[] => {
    if (takeLook.status === auditCodes.pending)
      return auditActions({
        grant: 'estateOperationCheckTookLookBtn',
        onReject: () => NavigationService.goPage({ id, ifUnchanged, draft }, 'EstateTakeLookTurnBack'),
        onPass: pass,
      });
    const isPassed = takeLook.status === auditCodes.passed;
    // Either flag of the record is enough, but the grant is needed as well. The flags may be
    // undefined, hence the `!!` where the button is chosen.
    const maySubscribe =
      (takeLook.isSubscribe || takeLook.canInputSubscribe) && granted('estateOperationAddSubscribeBtn');
    return [
      isPassed &&
        takeLookAgain === revisitCodes.possible && {
          text: '录复访',
          plain: true,
          onPress: () => NavigationService.goPage({ id }, 'AddFollowupForm'),
        },
      isPassed &&
        !!maySubscribe && {
          text: '录认购',
          onPress: () =>
            NavigationService.pushPage(
              { reportId: takeLook.reportId ?? '', takeLookId: id, ...flags },
              'EstateSubscribeEdit',
            ),
        },
    ];
  };

  const information = (takeLook: Partial<TakeLookRecord>) => {
    // This `status` comes from the loaded record and hides the prop, which holds the status of the
    // list row. For a passed viewing, revisits are left out only at `revisitCodes.none`: with
    // `takeLookAgain` undefined they are listed, though the button to add one is absent.
    const { status, newHouseSubscribeListVOS } = takeLook;
    return (
      <OrderSheet actions={actionsFor(takeLook)}>
        <RecordStatus
          state={{ text: showTakeLookStatus(status), color: takeLookStatusColor(status) }}
          tag={subscribeTag(takeLook)}
        />
        <TakeLookReport takeLookId={id} takeLook={takeLook} hasCaseInfo={flags.hasCaseInfo} />
        <Section title="带看信息">
          <TakeLookInfo takeLook={takeLook} hasReportInfo={flags.hasReportInfo} />
        </Section>
        {status === auditCodes.passed && (
          <EntrySection title="认购信息">
            {(newHouseSubscribeListVOS ?? []).map((entry) => (
              <SubscribeEntry
                key={entry.subscribeId}
                {...entry}
                showTriangle
                onOpen={() =>
                  NavigationService.pushPage(
                    {
                      id: entry.subscribeId,
                      reportId: takeLook.reportId ?? '',
                      takeLookId: id,
                      ...flags,
                    },
                    'EstateSubscribeDetail',
                  )
                }
              />
            ))}
          </EntrySection>
        )}
        {status === auditCodes.passed && takeLookAgain !== revisitCodes.none && <Revisits id={id} />}
      </OrderSheet>
    );
  };

  return (
    <RecordPage
      title="带看单"
      result={result}
      headerAction={(takeLook) =>
        !!takeLook.ableEditor && {
          rightTitle: '无效带看单',
          rightTitleColor: THEME_COLOR,
          onPress: invalidate(takeLook),
        }
      }
      tabs={[
        { title: '带看信息', content: information },
        reportId
          ? { title: '项目进度', standalone: <OperationProjectScheduleTimeline id={reportId} /> }
          : {
              title: '项目进度',
              // Without a `reportId` from the route, the timeline has to take it from the loaded
              // viewing. The other branch already has the id and needs no record.
              content: (takeLook: Partial<TakeLookRecord>) => (
                <OperationProjectScheduleTimeline id={takeLook.reportId} />
              ),
            },
      ]}
    />
  );
}
