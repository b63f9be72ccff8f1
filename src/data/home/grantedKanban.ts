import { granted } from '@/core/grants';

/** Whose work the user may see on the home page. */
export function grantedKanban(): 'store' | 'agent' | undefined {
  if (granted('homeShowManagerReportKanban')) return 'store';
  return granted('homeShowAgentReportKanban') ? 'agent' : undefined;
}
