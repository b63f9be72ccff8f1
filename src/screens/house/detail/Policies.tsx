/*
 * Lists the commission and the incentive policy of an estate, each as a titled section of label
 * and value rows. Both take their part of the house state as it is and only format the dates.
 */
import { RecordRows } from '@/component/records/RecordRows';
import type { HouseState } from '@/data/house/reducer';
import { formatDateToCN } from '@/utils/format';
import { Section } from './Section';

/**
 * The policy and the disclaimer can be long, so they're given `lines: 100`; the dates go without
 * it.
 */
export const CommissionPolicySection = ({ house }: { house: HouseState }) => {
  const policy = house.houseCommissionPolicyInfo;
  return (
    <Section title="佣金政策">
      <RecordRows
        rows={[
          { label: '佣金政策', value: policy.commissionPolicy, lines: 100 },
          { label: '免责声明', value: policy.commissionPolicyDisclaimers, lines: 100 },
          { label: '生效日期', value: formatDateToCN(policy.commissionPolicyEffectiveTime) },
          { label: '更新日期', value: formatDateToCN(policy.commissionPolicyUpdateTime) },
        ]}
      />
    </Section>
  );
};

/**
 * Built like the commission section, but from `houseIncentivePolicyInfo` and without a disclaimer
 * row.
 */
export const IncentivePolicySection = ({ house }: { house: HouseState }) => {
  const policy = house.houseIncentivePolicyInfo;
  return (
    <Section title="激励政策">
      <RecordRows
        rows={[
          { label: '激励政策', value: policy.incentivePolicy, lines: 100 },
          { label: '生效日期', value: formatDateToCN(policy.incentivePolicyEffectiveTime) },
          { label: '更新日期', value: formatDateToCN(policy.incentivePolicyUpdateTime) },
        ]}
      />
    </Section>
  );
};
