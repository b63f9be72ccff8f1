/*
 * Sends messages about the audit of an estate's contract or facts, chosen by the status that part
 * has when called. Auditors and operators are picked by grant and by the estate's city. A request
 * to audit is tied to a task, and its message is deleted at the next call for the same part.
 */
import type { Account } from './accounts.ts';
import { type EstateOffice, whoManages } from './estateAccess.ts';
import { holdersOf } from './grants.ts';
import { auditStatus } from './records/estateAudits.ts';
import type { Estate } from './records/estates.ts';
import { deleteTaskMessages, notify } from './records/messages.ts';
import type { Records } from './records.ts';

const subjects = { contract: '合同', release: '楼盘信息' };
export const auditGrants = { contract: 'estateVerifyBtn', release: 'estateAuditDetailBtn' } as const;

/**
 * Notifies auditors of a submitted contract or estate, operators of the decision, and agents and store owners
 * of a published estate.
 */
export function notifyOfEstate(
  records: EstateOffice & Pick<Records, 'messages'>,
  estate: Estate,
  part: 'contract' | 'release',
) {
  const { id, name } = estate;
  const { status, rejections } = estate[part];
  const subject = subjects[part];
  const tell = (to: Account[], outcome: string, more: string, task?: string) =>
    notify(records, to, {
      about: 'dictionary',
      title: `${subject}${outcome}`,
      content: `${name}的${subject}${more}。`,
      task,
    });

  // One task per part and estate, such as 'contract-estate-1', so the two audits don't clear each
  // other's messages.
  const audit = `${part}-${id}`;
  // Must come before the new request is sent, or that would be deleted too.
  deleteTaskMessages(records, audit);
  if (status === auditStatus.pending)
    return tell(whoManages(records, estate, auditGrants[part]), '待审核', '已提交，请及时审核', audit);
  // Decisions carry no task, so later calls leave them in place.
  const operators = whoManages(records, estate, 'estateOperateBtn');
  if (status === auditStatus.rejected)
    return tell(operators, '被驳回', `被驳回，原因：${rejections[0]?.remark}`);
  tell(operators, '审核通过', '审核通过');
  // Unlike the audit messages, this one isn't limited to the estate's city.
  if (part === 'release')
    notify(records, holdersOf(records, 'estateOperationAddReportBtn'), {
      about: 'house',
      title: '新房上架',
      content: `${name}已上架，欢迎带客户到访。`,
    });
}
