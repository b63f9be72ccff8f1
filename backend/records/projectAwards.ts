import type { Account } from '../accounts.ts';
import { DAY, dateTime, isBetween, timeOf } from '../time.ts';
import type { Estate } from './estates.ts';
import { isSameBuyer, type TakeLook } from './orders.ts';

/**
 * `applied` and `rejected` applications wait for on-site staff, `confirmed` ones for finance, `passed` ones
 * for the payment.
 */
export const awardStatus = { applied: 10, confirmed: 20, rejected: 30, passed: 40, paid: 50 } as const;

export interface AwardApplication {
  takeLook: TakeLook;
  /** In yuan, as of the day of the application. */
  prize: number;
  status: (typeof awardStatus)[keyof typeof awardStatus];
  appliedAt: string;
  /** Empty until paid. */
  paidAt: string;
  /** Added by on-site staff. */
  photos: string[];
  /** Newest first. */
  rejections: { text: string; time: string }[];
}

/** Agents' awards for viewings. Open awards aren't stored, but computed from the viewings. */
export interface ProjectAwards {
  awardApplications: AwardApplication[];
  /** The viewings whose award has expired and was deleted by the agent. */
  droppedAwards: Set<TakeLook>;
}

const DAYS_TO_APPLY = 30;

export const applyUntil = ({ checkedAt }: TakeLook) => timeOf(checkedAt) + DAYS_TO_APPLY * DAY;

/** All agents earn the outer channel's award, even those of inner-channel stores. */
export const prizeOf = ({ report }: TakeLook) => report.estate.award?.outPrize ?? 0;

const isRewarded = ({ status, visitedAt, report: { estate } }: TakeLook) =>
  status === 'passed' && !!estate.award && isBetween(visitedAt, estate.award.startTime, estate.award.endTime);

const isForSame =
  ({ report }: TakeLook) =>
  (other: TakeLook) =>
    other.report.estate === report.estate && isSameBuyer(other.report, report);

/** Viewings that earn an award: per buyer and estate, the first passed one in the award's period. */
function rewardedOf(takeLooks: TakeLook[]) {
  const first: TakeLook[] = [];
  for (const takeLook of takeLooks.filter(isRewarded).sort((a, b) => a.checkedAt.localeCompare(b.checkedAt)))
    if (!first.some(isForSame(takeLook))) first.push(takeLook);
  return first;
}

/**
 * The agent's viewings with an award that was neither applied for nor deleted. The award may have expired.
 * If another agent lets an award expire, the buyer's next viewing earns it.
 */
export function openAwards(
  { takeLooks, awardApplications, droppedAwards }: ProjectAwards & { takeLooks: TakeLook[] },
  agent: Account,
) {
  const applied = awardApplications.map(({ takeLook }) => takeLook);
  const competing = takeLooks.filter(
    (takeLook) => takeLook.agent === agent || applyUntil(takeLook) >= Date.now(),
  );
  return rewardedOf(competing).filter(
    (takeLook) =>
      takeLook.agent === agent && !applied.some(isForSame(takeLook)) && !droppedAwards.has(takeLook),
  );
}

export const newApplication = (takeLook: TakeLook, time = Date.now()): AwardApplication => ({
  takeLook,
  prize: prizeOf(takeLook),
  status: awardStatus.applied,
  appliedAt: dateTime(time),
  paidAt: '',
  photos: [],
  rejections: [],
});

/** The estate's awards that haven't ended. */
export const validRules = ({ award }: Estate, today: string) =>
  award && isBetween(today, null, award.endTime) ? [award] : [];

export function createProjectAwards(takeLooks: TakeLook[], now: number): ProjectAwards {
  const statuses = Object.values(awardStatus);
  const rewarded = rewardedOf(takeLooks);
  // The account `agent` has applied for some awards and not for others.
  const own = rewarded.filter(({ agent }) => agent.login === 'agent');
  const applied = rewarded.filter((takeLook) => !own.includes(takeLook) || own.indexOf(takeLook) % 4 === 3);
  return {
    droppedAwards: new Set(),
    awardApplications: applied.map((takeLook, index): AwardApplication => {
      const time = Math.min(now, timeOf(takeLook.checkedAt) + DAY);
      const status = statuses[index % statuses.length] ?? awardStatus.applied;
      const later = dateTime(Math.min(now, time + 2 * DAY));
      return {
        ...newApplication(takeLook, time),
        status,
        photos: status === awardStatus.applied ? [] : takeLook.photos,
        paidAt: status === awardStatus.paid ? later : '',
        rejections:
          status === awardStatus.rejected ? [{ text: '带看单照片不清晰，请重新上传', time: later }] : [],
      };
    }),
  };
}
