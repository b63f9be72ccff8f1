import type { ScanData } from '@/data/login/types';

export interface CertificationCode extends ScanData {
  /** What the QR code stands for: "StoreInformation" for a store, "CityCompanyInformation" for a company. */
  route?: string;
}

/**
 * Reads "route:<name>&parm:<JSON>&action:<text>"; "parm" and "action" are optional. Undefined if the word
 * "route" is missing or "parm" isn't a JSON object or array.
 */
export function readCertificationCode(text: string): CertificationCode | undefined {
  if (!text.includes('route')) return undefined;
  const [target = '', parameters = '', action] = text.split('&');
  const parm = readRecord(parameters.split('parm:')[1] ?? '{}');
  return parm && { route: target.split(':')[1], parm, action: action?.split(':')[1] };
}

function readRecord(text: string): ScanData['parm'] | undefined {
  try {
    const value = JSON.parse(text);
    return typeof value === 'object' && value !== null ? value : undefined;
  } catch {
    return undefined;
  }
}
