import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordRows } from '@/component/records/RecordRows';
import { auditCodes } from '@/utils/orderStatus';
import { AgentRows, type AgentRowsProps } from './people';
import { RejectBox } from './RejectBox';

type Text = string | null;

interface TakeLookInfoProps {
  takeLook: AgentRowsProps['agent'] & {
    status?: number | null;
    protectEndTime?: Text;
    takeLookTime?: Text;
    urlList?: string[] | null;
    checkTime?: Text;
    checkRemark?: Text;
  };
  /** Shows the agent who took the customer to the estate. */
  hasReportInfo?: boolean;
  /** Omits the reason for a rejection. Also omits the heading "带看单" if there are no photos. */
  isShort?: boolean;
}

/** A visit to an estate, with the photos of the signed sheet. */
export const TakeLookInfo = ({ takeLook, hasReportInfo, isShort }: TakeLookInfoProps) => (
  <>
    {hasReportInfo && <AgentRows part="带看" agent={takeLook} />}
    <RecordRows
      rows={[
        { label: '带看保护期', value: takeLook.protectEndTime },
        { label: '带看时间', value: takeLook.takeLookTime },
      ]}
    />
    {(!isShort || !!takeLook.urlList?.length) && <PhotoGroup title="带看单" photos={takeLook.urlList} />}
    {!isShort && takeLook.status === auditCodes.rejected && <RejectBox {...takeLook} />}
  </>
);
