import type { ReactNode } from 'react';
import { PhotoGroup } from '@/component/records/PhotoGroup';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import type { SigningEntry } from '@/data/estateOperation/types';
import { type Amount, amountOf } from '@/utils/amounts';
import { DateUtil } from '@/utils/DateUtil';

interface ContractSectionProps {
  entry: SigningEntry;
  /** The last word of the signing time's label, as in "草签日期". */
  timeWord: '时间' | '日期';
  /** Undefined hides the amount. */
  amount?: Amount;
  children?: ReactNode;
}

const DRAFT_CONTRACT = 1;

/** A home's 草签 (draft contract) or 网签 (signed online), with its documents. */
export function ContractSection({ entry, timeWord, amount, children }: ContractSectionProps) {
  const { type, contractNo, signTime, fileList } = entry;
  const name = type === DRAFT_CONTRACT ? '草签' : '网签';
  return (
    <Section title={`${name}信息`}>
      <RecordRows
        rows={[
          { label: '合同号', value: contractNo, lines: 10 },
          { label: `${name}${timeWord}`, value: DateUtil._format(signTime, 'YYYY-MM-DD HH:mm') },
          amount !== undefined && { label: `${name}金额`, value: amountOf(amount) ? amount : '' },
          !fileList?.length && { label: `${name}凭证` },
        ]}
      />
      {!!fileList?.length && <PhotoGroup title={`${name}凭证`} photos={fileList} />}
      {children}
    </Section>
  );
}
