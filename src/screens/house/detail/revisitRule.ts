/** How long a customer stays protected after a revisit. Null without a readable rule. */
export function revisitRule(json?: string | null) {
  let rule: Record<string, unknown> | null;
  try {
    rule = JSON.parse(json || 'null');
  } catch {
    return null;
  }
  const unit = String(rule?.ruleUnit) === '1' ? '天' : '小时';
  switch (rule?.againType) {
    case 1:
      return '首访一致';
    case 2:
      return `固定期限${rule.ruleValue}${unit}`;
    case 3:
      return `每次递减${rule.ruleValue}${unit}，最低保护期${rule.ruleProtectionValue}${unit}`;
    default:
      return null;
  }
}
