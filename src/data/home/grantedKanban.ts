import { granted } from '@/core/grants';

/** Whose figures the home page shows: the store's or only the agent's. Undefined if neither is granted. */
export function grantedKanban(): 'store' | 'agent' | undefined {
  if (granted('homeShowManagerReportKanban')) return 'store';
  return granted('homeShowAgentReportKanban') ? 'agent' : undefined;
}
