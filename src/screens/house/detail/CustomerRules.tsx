/*
 * Lists the estate's rules for reporting and protecting customers as label and value rows, taken
 * from `houseClientRule` in the house state.
 */
import { RecordRows } from '@/component/records/RecordRows';
import type { HouseState } from '@/data/house/reducer';
import { returndeveloperCheck } from '@/utils/codeTexts';
import { revisitRule } from './revisitRule';
import { Section } from './Section';

/** How to report customers, and how long each customer stays protected. */
export function CustomerRules({ house: { houseClientRule: rule } }: { house: HouseState }) {
  // Only the developer check and the revisit rule are converted to text here; the other values go
  // to `RecordRows` as they are. The revisit row alone carries a `grant`. The confirmation rule
  // may be long, hence its high line limit.
  return (
    <Section title="客户规则">
      <RecordRows
        rows={[
          { label: '可带看时间', value: rule.takeLookTime, lines: 2 },
          { label: '提前报备时间', value: rule.reportTime },
          { label: '报备完整号码', value: rule.reportNumber },
          { label: '开发商查重', value: returndeveloperCheck(rule.developerReset) },
          { label: '报备保护时间(小时)', value: rule.reportProtectTime },
          { label: '带看保护时间(天)', value: rule.takeLookProtectTime },
          {
            label: '复访保护期规则',
            value: revisitRule(rule.takeLookAgain),
            grant: 'estateOperationTakeLookAgainTab',
          },
          { label: '团购保护时间(天)', value: rule.groupBuyProtectTime },
          { label: '客户确认规则', value: rule.customerConform, lines: 100 },
        ]}
      />
    </Section>
  );
}
