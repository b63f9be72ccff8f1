/*
 * Sends the messages that belong to an award application's current status. It first deletes the
 * task messages of the previous step, then gives the task to the holders of the grant needed next,
 * and finally tells the agent if there is an outcome. It reads the status from the application, so
 * it must be called after the status has changed.
 */
import type { AuthorityKey } from '../src/utils/authority.ts';
import { holdersOf } from './grants.ts';
import { deleteTaskMessages, notify } from './records/messages.ts';
import { type AwardApplication, awardStatus } from './records/projectAwards.ts';
import type { Records } from './records.ts';

/** Who must act next on an award application, by its status. */
const turns: Partial<Record<AwardApplication['status'], [grant: AuthorityKey, title: string]>> = {
  [awardStatus.applied]: ['projectAwardComfirmBtn', '项目奖待确认'],
  [awardStatus.confirmed]: ['projectAwardPassBtn', '项目奖待审核'],
  [awardStatus.rejected]: ['projectAwardComfirmBtn', '项目奖审核驳回'],
};

/**
 * Applied and confirmed are missing here, so the agent hears nothing while the application is
 * still in progress.
 */
const outcomes: Partial<Record<AwardApplication['status'], string>> = {
  [awardStatus.rejected]: '被驳回',
  [awardStatus.passed]: '审核通过',
  [awardStatus.paid]: '已打款',
};

/** Notifies those who must act next, and the agent about the award's outcome. */
export function notifyOfAward(
  records: Pick<Records, 'accounts' | 'messages'>,
  { takeLook, prize, status, rejections }: AwardApplication,
) {
  const { agent } = takeLook;
  const { estate, number } = takeLook.report;
  const subject = `${agent.name}在${estate.name}的项目奖${prize}元`;
  const report = `报备编号${number}。`;
  const isRejected = status === awardStatus.rejected;
  const reason = isRejected ? `，原因：${rejections[0]?.text}` : '';
  // The key depends only on the visit, so it stays the same through all steps and finds the
  // messages of the step before.
  const task = `award-${takeLook.id}`;
  // Must come before the new task is sent, which has the same key and would be deleted too. It
  // also runs for passed and paid awards, where nobody has to act any more.
  deleteTaskMessages(records, task);
  const turn = turns[status];
  // A rejected award is in both tables: the holders of the confirming grant get a task, and the
  // agent gets the outcome, both with the reason.
  if (turn) {
    const [grant, title] = turn;
    const step = isRejected ? `被驳回${reason}` : '等待您处理，请及时办理';
    notify(records, holdersOf(records, grant), {
      about: 'customer',
      title,
      content: `${subject}${step}。${report}`,
      list: 'projectAwards',
      reportNumber: number,
      task,
    });
  }
  const outcome = outcomes[status];
  if (!outcome) return;
  // Sent without a `task`, so this message is not tied to the step and is no target when the next
  // step deletes its tasks.
  notify(records, [agent], {
    about: 'customer',
    title: `项目奖${outcome}`,
    content: `您在${estate.name}的项目奖${prize}元${outcome}${reason}。${report}`,
    list: 'projectAwards',
    reportNumber: number,
  });
}
