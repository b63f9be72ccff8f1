/*
 * Sends messages about the audit of an estate's contract or facts, depending on the status already
 * stored in that part. Pending goes to the holders of the matching audit grant, a decision to
 * those who operate estates. An approved release is also announced to the roles that sell.
 * Recipients are chosen by grant or role, without regard to the estate's city.
 */
import type { AuthorityKey } from '../src/utils/authority.ts';
import type { Account } from './accounts.ts';
import { auditStatus } from './records/estateAudits.ts';
import type { Estate } from './records/estates.ts';
import { notify } from './records/messages.ts';
import type { Records } from './records.ts';

const subjects = { contract: '合同', release: '楼盘信息' };
const auditGrants = { contract: 'estateVerifyBtn', release: 'estateAuditDetailBtn' } as const;

const sellsEstates = ({ role }: Account) => role === 'A1101' || role === 'A1401';

/** Tells who audits an estate's contract or facts that they wait, and its operators what was decided. */
export function tellOfEstate(
  records: Pick<Records, 'accounts' | 'messages'>,
  estate: Estate,
  part: 'contract' | 'release',
) {
  const { name } = estate;
  // Store the new status and any rejection before calling, as both are read here.
  const { status, rejections } = estate[part];
  const subject = subjects[part];
  const holders = (key: AuthorityKey) => records.accounts.filter(({ grants }) => grants.has(key));
  const tell = (to: Account[], outcome: string, more: string) =>
    notify(records, to, {
      about: 'dictionary',
      title: `${subject}${outcome}`,
      content: `${name}的${subject}${more}。`,
    });

  if (status === auditStatus.pending) return tell(holders(auditGrants[part]), '待审核', '已提交，请及时审核');
  const operators = holders('estateOperateBtn');
  // Quotes the first rejection, so new ones must be put at the front of the list.
  if (status === auditStatus.rejected)
    return tell(operators, '被驳回', `被驳回，原因：${rejections[0]?.remark}`);
  // Any status other than pending and rejected gets here and is announced as approved.
  tell(operators, '审核通过', '审核通过');
  if (part === 'release')
    notify(records, records.accounts.filter(sellsEstates), {
      about: 'house',
      title: '新房上架',
      content: `${name}已上架，欢迎带客户到访。`,
    });
}
