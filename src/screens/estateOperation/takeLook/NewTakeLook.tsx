/*
 * Fills `VisitForm` with the texts, the report section and the save command for a first viewing.
 * `VisitForm` holds the time and photos and hands them to `save` on submit; the ids come from the
 * report.
 */
import { ReportInfo } from '@/component/orders/detail/ReportInfo';
import { Section } from '@/component/records/Section';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { OperationListItem, ReportDetail } from '@/data/estateOperation/types';
import { orderCommand } from '@/screens/estateOperation/orderCommand';
import { VisitForm } from './VisitForm';

interface NewTakeLookProps {
  report: OperationListItem | ReportDetail;
  hasCaseInfo?: boolean;
}

/** Records a reported customer's viewing of an estate. */
export const NewTakeLook = ({ report, hasCaseInfo }: NewTakeLookProps) => (
  <VisitForm
    visit="带看"
    noTimeText="请选择带看日期"
    noPhotosText="请上传带看单"
    alwaysAsks
    hasWatermark
    save={(takeLookTime, fileList) =>
      orderCommand({
        isForm: true,
        // `VisitForm` calls `save` before its checks for a missing time or photos are evaluated.
        // The call must stay inside this function, or it would go out with empty values.
        request: () =>
          EstateOperationApi.saveTakeLook({
            reportId: report.id,
            isValid: true,
            newHouseId: report.newHouseId,
            customId: report.customId,
            takeLookTime,
            fileList,
          }),
        success: '新增成功',
      })
    }
  >
    <Section title="报备信息">
      <ReportInfo
        order={report}
        times={{ 报备时间: report.createTime, 预计到访时间: report.expectArriveTime }}
        phones={report.customPhoneAll}
        phoneSource={{ sourceType: 2, occurPageType: 2 }}
        hasCaseInfo={hasCaseInfo}
      />
    </Section>
  </VisitForm>
);
