/*
 * Serves two purposes with one page, told apart by `sellIds`: with ids of picked sales it prepares
 * new changes, without them it loads one existing change by its id. The loaded records flow
 * through `RecordPage` to the sales and to the action buttons. Editing happens in `AmountForm`,
 * and its result is put back into the shown records through `result.show`. A failed submission can
 * shrink `sellIds`, which changes what the page loads.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { RecordPage } from '@/component/records/RecordPage';
import { useRowsLeft } from '@/component/records/usePicks';
import { StatusHead } from '@/component/settlement/Progress';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { fingerprint } from '@/core/comparedFields';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { useRowStatus } from '@/core/useRowStatus';
import { passedFacts, RETURN } from '@/data/sellingChange/changeRules';
import type { SellingChangeRecord } from '@/data/sellingChange/types';
import { useSellingChange } from '@/data/sellingChange/useSellingChange';
import { scaleSize } from '@/utils/ScreenUtil';
import { statusColors } from '@/utils/statusColors';
import { isUnderAudit, sellingChangeCodes, sellingChangeProgress } from '@/utils/statusFlow';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { AmountForm } from './AmountForm';
import { ChangedSale } from './ChangedSale';
import { changeActions } from './changeActions';

/**
 * Only these two statuses have an end of their own. For others, and for a missing status looked up
 * as 0, `StatusHead` gets the progress without one.
 */
const ends: Record<number, { text: string; color: string }> = {
  [sellingChangeCodes.rejected]: { text: '驳回', color: statusColors.rejected.color },
  [sellingChangeCodes.invalid]: { text: '无效', color: statusColors.invalid.color },
};

/** Creates changes for picked sales, or shows an existing change to read, edit or audit. */
export default function SellingChangeDetail() {
  const params = useParams('SellingChangeDetail');
  const { id = '', tabIndex = 0, tabText = '', isCheck = false } = params;
  // Until the state is set, the ids come from the route. `setSellIds` then overrides them for as
  // long as the page is mounted. An empty array is still truthy, so it doesn't switch the page to
  // reading an existing change.
  const [sellIds = params.selectedIdList, setSellIds] = useState<string[]>();
  const result = useSellingChange(sellIds ? { tabIndex, sellIds } : { tabIndex, id });
  // Passes the status that came with the route and the loaded one; only the first record counts,
  // and before loading the latter is undefined.
  useRowStatus('orders', params.status, result.record?.[0]?.status);
  // These grants restrict instead of permit: holding one takes away the buttons and the editing.
  // Auditing and submitting have separate grants.
  const isReadOnly = useGrants()(
    isCheck ? 'sellingChangeAuditHideOperatingBtn' : 'sellingChangeHideOperatingBtn',
  );
  const [edited, edit] = useState<SellingChangeRecord>();
  // Whether the user is editing this change. Compares the values, since a reload creates new objects.
  const isEdited = (change: SellingChangeRecord) =>
    !!edited && fingerprint(change, passedFacts) === fingerprint(edited, passedFacts);
  // Looked up on each render instead of using `edited` directly. If a reload brings different
  // facts, no record matches any more and the form closes, so outdated amounts can't be confirmed
  // over newer ones.
  const editedChange = result.record?.find(isEdited);

  // After an error the page goes on with only the sales handed to this callback, so their ids
  // replace the picked ones.
  const onApiError = useRowsLeft(params.onApiError, sellIds?.length ?? 0, (left) =>
    setSellIds(left.map((sale) => sale.id)),
  );

  // Returns and read-only users can't edit. Otherwise new changes are editable, an auditor may
  // edit while the change is under audit, and a submitter only after it was rejected.
  const canEdit = ({ status }: SellingChangeRecord) =>
    !isReadOnly &&
    tabIndex !== RETURN &&
    (!!sellIds || (isCheck ? isUnderAudit(status) : status === sellingChangeCodes.rejected));
  return (
    <>
      <RecordPage
        title={sellIds ? `新增${tabText}` : `${tabText}详情`}
        result={result}
        actions={(changes) =>
          isReadOnly
            ? []
            : changeActions({
                changes,
                tabIndex,
                isAdding: !!sellIds,
                isCheck,
                ifUnchanged: result.ifUnchanged,
                onApiError,
                // Shows the new status at once, without waiting for the reload.
                onMoved: (status) => result.show(changes.map((change) => ({ ...change, status }))),
              })
        }
      >
        {(changes) => (
          <ScrollPage style={styles.page} contentContainerStyle={styles.sections}>
            {!sellIds && (
              <StatusHead
                progress={sellingChangeProgress(changes[0]?.status)}
                end={ends[changes[0]?.status ?? 0]}
              />
            )}
            {[...changes.entries()].map(([position, change]) => (
              <ChangedSale
                key={position}
                change={change}
                tabIndex={tabIndex}
                onEdit={canEdit(change) ? () => edit(change) : undefined}
              />
            ))}
          </ScrollPage>
        )}
      </RecordPage>
      {editedChange && (
        <AmountForm
          change={editedChange}
          tabIndex={tabIndex}
          onCancel={() => edit(undefined)}
          onConfirm={(change) => {
            // Replaces the edited record in its place, which keeps the order and so the position
            // keys of the sales. The form closes afterwards.
            result.show((result.record ?? []).map((other) => (isEdited(other) ? change : other)));
            edit(undefined);
          }}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  sections: { gap: scaleSize(16), paddingBottom: scaleSize(32) },
});
