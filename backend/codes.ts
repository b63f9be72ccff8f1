import QRCode from 'qrcode';
import { escapeText } from './pictures/svg.ts';
import { partnerStatus } from './records/companies.ts';
import type { Records } from './records.ts';

const PATH = '/img/codes/';

/** Path of the QR code image that binds a user to a store or company. */
export const codeAddress = (id: string) => `${PATH}${id}.png`;

interface CertificationCode {
  id: string;
  name: string;
  /** Shown below the code. For a store, the legal person's name, which users must enter after scanning. */
  note: string;
  text: string;
}

const codeText = (route: string, parm: object) =>
  `route:${route}&parm:${JSON.stringify(parm)}&action:certification`;

const storeCodes = ({ stores }: Records): CertificationCode[] =>
  stores
    .filter(({ status }) => status === partnerStatus.passed)
    .map(({ id, name, company }) => ({
      id,
      name,
      note: `法人 ${company.legalPerson}`,
      text: codeText('StoreInformation', { storeId: id }),
    }));

const companyCodes = ({ cityCompanies }: Records): CertificationCode[] =>
  cityCompanies.map(({ id, name, cityCode }) => ({
    id,
    name,
    note: '平台公司',
    text: codeText('CityCompanyInformation', { cityCode, cityCompanyId: id, cityCompanyName: name }),
  }));

const allCodes = (records: Records) => [...storeCodes(records), ...companyCodes(records)];

/** Draws the QR code for a path made by `codeAddress`; undefined for other paths. */
export function drawCode(records: Records, path: string) {
  if (!path.startsWith(PATH)) return undefined;
  const code = allCodes(records).find(({ id }) => codeAddress(id) === path);
  return code && QRCode.toBuffer(code.text, { width: 480 });
}

/** The page with all QR codes to scan or save. */
export const codeList = (records: Records) =>
  `<style>ul{display:grid;grid-template-columns:repeat(auto-fill,minmax(200px,1fr));gap:16px;margin:0;padding:0;list-style:none}
li{padding:12px;border-radius:8px;background:#fff;text-align:center}small{display:block;color:#888}</style>
<main><h1>认证二维码</h1><ul>${allCodes(records)
    .map(
      ({ id, name, note }) =>
        `<li><img src="${codeAddress(id)}" alt="${escapeText(name)}">${escapeText(name)}<small>${escapeText(note)}</small></li>`,
    )
    .join('')}</ul></main>`;
