/*
 * Builds the buttons for a page of selling changes, from the tab, the mode and the change's status
 * that the page passes in. New changes get one button that submits them together. Otherwise only
 * the first change counts: an auditor can reject or pass it, another user can invalidate it or
 * submit it again. Each press goes through `runAction` with a request wrapped in `ifUnchanged`,
 * and `onMoved` reports a new status to the page.
 */
import type { BarAction } from '@/component/records/ActionBar';
import type { IfUnchanged } from '@/core/ifUnchanged';
import { NavigationService } from '@/core/NavigationService';
import { type Action, runAction } from '@/core/runAction';
import { lacksRequiredChange, toSend } from '@/data/sellingChange/changeRules';
import { SellingChangeApi } from '@/data/sellingChange/SellingChangeApi';
import type { SellingChangeRecord } from '@/data/sellingChange/types';
import { isUnderAudit, sellingChangeCodes } from '@/utils/statusFlow';

interface Changes {
  changes: SellingChangeRecord[];
  tabIndex: number;
  isAdding: boolean;
  isCheck: boolean;
  ifUnchanged: IfUnchanged;
  /** Called when new changes are refused. */
  onApiError?: () => void;
  /** Called with the new status after an invalidation or a resubmission. */
  onMoved: (status: number) => void;
}

/** The `roleCodeType` to send when a change is audited, by tab. The auditor's own role doesn't matter. */
const auditCodes = ['A230', 'A232', 'A120'];

/** Returns the buttons for new changes, or for an existing one. */
export function changeActions(page: Changes): (BarAction | false)[] {
  const { changes, tabIndex, isCheck, ifUnchanged, onMoved, onApiError } = page;
  // The action is spread last, so its own `loading` replaces this default, as `audit` does with
  // '审核中...'.
  const run = <Result>(action: Action<Result>) => runAction({ loading: '上传中...', ...action });

  // One change without a required edit blocks the whole batch, since all changes go out in a
  // single request.
  const add = () =>
    run({
      checks: [
        [
          changes.some((change) => lacksRequiredChange(tabIndex, change)),
          '新增时每个成销中成交佣金、公司收入和成交奖请至少修改一项',
        ],
      ],
      request: ifUnchanged(() =>
        SellingChangeApi.addSellingChange({
          commissionChangeDTOS: changes.map((change) => toSend(tabIndex, change)),
        }),
      ),
      success: '新增成功',
      failure: '新增失败',
      onApiError,
      returnsTo: 'SellingChangeTabList',
    });
  if (page.isAdding) return [{ text: '提交审核', onPress: add }];

  // Without a change there is nothing to act on, so the bar stays empty.
  const [change] = changes;
  if (!change) return [];
  const { id = '', status } = change;
  const checks: [boolean, string][] = [
    [lacksRequiredChange(tabIndex, change), '编辑时成交佣金、公司收入和成交奖请至少修改一项'],
  ];

  // The outer call fixes the verdict and its wording; the function it returns is the press
  // handler. `word` fills the question and both result messages.
  const audit = (changeType: 4 | 6, word: string) => () =>
    run({
      checks,
      question: `是否确认${word}该变更`,
      loading: '审核中...',
      request: ifUnchanged(() =>
        SellingChangeApi.checkSellingChange({
          changeType,
          commissionChangeDTO: toSend(tabIndex, change),
          id,
          roleCodeType: auditCodes[tabIndex] ?? '',
        }),
      ),
      success: `${word}成功`,
      failure: `${word}失败`,
      next: NavigationService.goBack,
    });
  // Returns in either case, so an auditor never gets the buttons below, even when the change is no
  // longer under audit.
  if (isCheck)
    return isUnderAudit(status)
      ? [
          { text: '审核驳回', plain: true, onPress: audit(sellingChangeCodes.rejected, '驳回') },
          { text: '审核通过', onPress: audit(sellingChangeCodes.passed, '通过') },
        ]
      : [];

  const invalidate = () =>
    run({
      question: '是否确认无效该变更',
      request: ifUnchanged(() => SellingChangeApi.invalidSellingChange({ id })),
      success: '无效成功',
      failure: '无效失败',
      // Unlike the actions above, this one names no page to go to, so the page has to learn the
      // new status here.
      onSuccess: () => onMoved(sellingChangeCodes.invalid),
    });
  const submitAgain = () =>
    run({
      checks,
      request: ifUnchanged(() => SellingChangeApi.editSellingChange(toSend(tabIndex, change))),
      success: '编辑成功',
      failure: '编辑失败',
      onSuccess: () => onMoved(sellingChangeCodes.operator),
    });
  // A button whose status doesn't match becomes `false`, which the return type allows.
  return [
    isUnderAudit(status) && { text: '无效', plain: true, type: 'default', onPress: invalidate },
    status === sellingChangeCodes.rejected && { text: '重新提交', onPress: submitAgain },
  ];
}
