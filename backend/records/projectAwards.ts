import type { Account } from '../accounts.ts';
import { DAY, dateTime, isBetween, timeOf } from '../time.ts';
import type { Estate } from './estates.ts';
import { isSameBuyer, type TakeLook } from './orders.ts';

/** Where an application stands: with the case site, with the finance of new homes, or with those who pay. */
export const awardStatus = { applied: 10, confirmed: 20, rejected: 30, passed: 40, paid: 50 } as const;

export interface AwardApplication {
  takeLook: TakeLook;
  /** In yuan, as it was promised when the agent applied. */
  prize: number;
  status: (typeof awardStatus)[keyof typeof awardStatus];
  appliedAt: string;
  /** Empty until then. */
  paidAt: string;
  /** Added by the case site. */
  photos: string[];
  /** Newest first. */
  rejections: { text: string; time: string }[];
}

/** What agents earn for showing estates. What nobody has applied for yet is worked out from the take-looks. */
export interface ProjectAwards {
  awardApplications: AwardApplication[];
  /** Those that were too late, and that their agents have cleared away. */
  droppedAwards: Set<TakeLook>;
}

const DAYS_TO_APPLY = 30;

export const applyUntil = ({ checkedAt }: TakeLook) => timeOf(checkedAt) + DAYS_TO_APPLY * DAY;

/** Agents of partner stores earn the award of the outer channel. */
export const prizeOf = ({ report }: TakeLook) => report.estate.award?.outPrize ?? 0;

const isRewarded = ({ status, visitedAt, report: { estate } }: TakeLook) =>
  status === 'passed' && !!estate.award && isBetween(visitedAt, estate.award.startTime, estate.award.endTime);

const isForSame =
  ({ report }: TakeLook) =>
  (other: TakeLook) =>
    other.report.estate === report.estate && isSameBuyer(other.report, report);

/** Those that earn an award: for each buyer and estate the one that passed first. */
function rewardedOf(takeLooks: TakeLook[]) {
  const first: TakeLook[] = [];
  for (const takeLook of takeLooks.filter(isRewarded).sort((a, b) => a.checkedAt.localeCompare(b.checkedAt)))
    if (!first.some(isForSame(takeLook))) first.push(takeLook);
  return first;
}

/**
 * The take-looks for which an agent has not applied yet, whether he still can or not. What others have let lapse is
 * left to him.
 */
export function openAwards(
  { takeLooks, awardApplications, droppedAwards }: ProjectAwards & { takeLooks: TakeLook[] },
  agent: Account,
) {
  const applied = awardApplications.map(({ takeLook }) => takeLook);
  const inForce = takeLooks.filter(
    (takeLook) => takeLook.agent === agent || applyUntil(takeLook) >= Date.now(),
  );
  return rewardedOf(inForce).filter(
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

/** The awards that an estate promises now. */
export const validRules = ({ award }: Estate, today: string) =>
  award && isBetween(today, null, award.endTime) ? [award] : [];

export function createProjectAwards(takeLooks: TakeLook[], now: number): ProjectAwards {
  const statuses = Object.values(awardStatus);
  const rewarded = rewardedOf(takeLooks);
  // The agent whose login is known has applied for some, and has others left.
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
