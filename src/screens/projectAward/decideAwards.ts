/*
 * Confirms, passes or rejects award applications, singly or in batches. Each decision is an action
 * whose request is wrapped by `ifAwardsUnchanged`, so that the applications are compared with what
 * the page shows before the API call. `decision` adds the return to the previous page.
 * `confirmAwards` and `passAwards` run their action themselves, while `rejection` only builds it
 * for the caller to run.
 */
import { refuse } from '@/core/ifUnchanged';
import { NavigationService } from '@/core/NavigationService';
import { type Action, runAction } from '@/core/runAction';
import { ifAwardsUnchanged, readApplication } from '@/data/projectAward/ifUnchanged';
import { ProjectAwardApi } from '@/data/projectAward/ProjectAwardApi';
import type { ProjectAwardApplication } from '@/data/projectAward/types';

/** Award applications as the page shows them. If one has changed since, the decision fails. */
export type Awards = readonly ProjectAwardApplication[];

/** For `usePicks`. `read` returns null if another user has processed the application. */
export const awardPicks = {
  keyOf: ({ takeLookId }: ProjectAwardApplication) => takeLookId,
  nameOf: ({ newHouseName }: ProjectAwardApplication) => newHouseName,
  async read(award: ProjectAwardApplication) {
    const now = await readApplication(award);
    // A different status counts as processed, just like a record that can't be read: an award
    // picked with status 1 and now at 2 gives null.
    return now && (now.status === award.status ? now : null);
  },
};

const idsOf = (awards: Awards) => awards.map(({ takeLookId }) => takeLookId);

/**
 * Names at most three report numbers to keep the message short. Three awards give `A、B、C`; five
 * give `A、B、C等5单`, where 5 counts all of them, not just the rest.
 */
const numbersOf = (awards: Awards) => {
  const first = awards.slice(0, 3).map(({ reportNum }) => reportNum);
  return first.join('、') + (awards.length > 3 ? `等${awards.length}单` : '');
};

interface Decision {
  awards: Awards;
  onApiError?: () => void;
}

/** Closes the page after a decision. */
const decision = (action: Action<unknown>): Action<unknown> => ({
  ...action,
  next: NavigationService.goBack,
});

export const confirmAwards = (
  { awards, onApiError }: Decision,
  fileList: string[] | null,
  question?: string,
) =>
  runAction(
    decision({
      onApiError,
      question,
      loading: '提交中...',
      request: ifAwardsUnchanged(awards)(() =>
        ProjectAwardApi.confirmApplication({ fileList, lookIds: idsOf(awards) }),
      ),
      success: '提交成功',
      failure: '提交失败',
    }),
  );

export const passAwards = ({ awards, onApiError }: Decision) =>
  runAction(
    decision({
      onApiError,
      question: '是否确认通过该项目奖申请',
      loading: '审核中...',
      request: ifAwardsUnchanged(awards)(async (present) => {
        // `present` is matched to `awards` by index, so both must keep the same order. An
        // application without an entry there counts as having no account bound.
        const unpayable = awards.filter((_, index) => !present[index]?.isBindAlipay);
        // One unpayable application holds up the whole batch, and the message names the report
        // numbers concerned.
        if (unpayable.length) refuse(`经纪人未绑定支付宝帐号：${numbersOf(unpayable)}`);
        return ProjectAwardApi.checkApplication({ isAdopt: true, lookIds: idsOf(awards), rejectCause: '' });
      }),
      success: '通过成功',
      failure: '通过失败',
    }),
  );

/**
 * Returns the action without running it, because `RejectDialog` hands it to its text prompt as the
 * result of `submit`. The reason must not be empty; the dialog trims it first, so spaces alone
 * don't count as one.
 */
export const rejection = ({ awards, onApiError }: Decision, rejectCause: string) =>
  decision({
    onApiError,
    checks: [[!rejectCause, '请填写驳回原因']],
    loading: '审核中...',
    request: ifAwardsUnchanged(awards)(() =>
      ProjectAwardApi.checkApplication({ isAdopt: false, lookIds: idsOf(awards), rejectCause }),
    ),
    success: '驳回成功',
    failure: '驳回失败',
  });
