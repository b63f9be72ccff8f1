/*
 * Picks between the form for a new viewing and the page of an existing one by the `add` param.
 */
import { useParams } from '@/core/hooks';
import type { OperationListItem, ReportDetail } from '@/data/estateOperation/types';
import { NewTakeLook } from './NewTakeLook';
import { TakeLook } from './TakeLook';

/** Shows a viewing, or with `add` records one for a report. */
export default function EstateTakeLookPage() {
  const {
    add,
    reportData,
    id = '',
    status,
    reportId,
    takeLookAgain,
    ...flags
  } = useParams('EstateTakeLookPage');
  // The key mounts the page afresh for another viewing, so its state and draft don't carry over.
  if (!add) return <TakeLook key={id} {...{ id, status, reportId, takeLookAgain, flags }} />;
  const report = reportData as unknown as OperationListItem | ReportDetail;
  return <NewTakeLook key={report.id} report={report} hasCaseInfo={flags.hasCaseInfo} />;
}
