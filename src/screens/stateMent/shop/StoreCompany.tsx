/*
 * Shows the contract data of a store's company below its statement, or nothing if the viewer or
 * the sale doesn't qualify. Missing photos and a missing period are shown as 暂无, so the rows stay
 * in place.
 */
import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { useGrants } from '@/core/grants';
import type { ShopStateMentDetail } from '@/data/stateMent/types';

/**
 * The `refId` of a sale from the outer channel.
 */
const OUTER_CHANNEL = 102;

/**
 * The platform's contract with the store's company. Only shown to platform staff, for stores of the outer
 * channel.
 */
export function StoreCompany({ stateMent }: { stateMent: ShopStateMentDetail }) {
  const isStoreSide = useGrants()('stateMentReportDimension');
  const { company, details } = stateMent;
  // The first sale decides for the whole statement. Without sales its `refId` is undefined, so
  // nothing is shown.
  if (!company || isStoreSide || details?.[0]?.refId !== OUTER_CHANNEL) return null;
  // A start S without an end is shown as "S~". Without a start, the end isn't shown either.
  const { agreementImgList, contractStartTime, contractEndTime } = company;
  const hasPhotos = !!agreementImgList?.length;
  return (
    <Section title="门店公司">
      <RecordRows
        rows={[
          { label: '公司名称', value: company.companyName, lines: 2 },
          { label: '成交门店', value: company.storeName },
          hasPhotos ? (
            <PhotoGroup key="contract" title="合作分销合同" photos={agreementImgList} />
          ) : (
            { label: '合作分销合同', value: '暂无' }
          ),
          {
            label: '合作周期',
            value: contractStartTime ? `${contractStartTime}~${contractEndTime ?? ''}` : '暂无',
          },
        ]}
      />
    </Section>
  );
}
