import type { ServerRecord } from '@/core/types';

/** Content of a certification QR code. */
export interface ScanData {
  parm: ServerRecord;
  action?: string;
}
