/*
 * Lets the user pick a company's store owner from a searched list and binds that person. The
 * present owner comes from the params at first and can be read anew from the company; it is pinned
 * in the list and sets the wording to 更新 or 绑定. After a bind the page goes back, and if the
 * backend refuses, the list is loaded again.
 */
import { useSearchedList } from '@/component/lists/useSearchedList';
import { PickOnePage } from '@/component/records/PickOnePage';
import { useReplacement } from '@/component/records/useReplacement';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { useParams } from '@/core/hooks';
import { mapRows, type PageReply } from '@/core/lists/pagedList';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import type { ExecutiveItem } from '@/data/partner/company/types';
import { ownerOf } from './openOwnerChoice';

/** Sets a company's store owner. */
export default function CompanyBindExecutives() {
  const { id: companyId, currentItem } = useParams('CompanyBindExecutives');
  const { present, replace } = useReplacement({
    shown: currentItem,
    // Takes the owner from the company's examiners through `ownerOf`. If there is no company, that
    // empty answer is passed on instead.
    load: async () => {
      const company = await CompanyApi.getCompanyDetailInfo({ companyId });
      return company && ownerOf(company.companyInfo?.examinerList);
    },
    idOf: ({ userId }) => userId,
  });
  // Empty if the company has no owner; then nothing is pinned and the page speaks of 绑定.
  const { userId } = present;
  const word = userId ? '更新' : '绑定';
  const { search, list, reload } = useSearchedList({
    reloadOn: ['partners'],
    debounced: true,
    size: 15,
    pinned: userId ? [{ ...present, userId, id: userId }] : undefined,
    // The typed keyword goes out as `name`. Overwriting `id` with `userId` gives these rows the
    // same kind of id as the pinned owner, who is built with `id: userId` above.
    request: async ({ keyword: name, ...paging }): Promise<PageReply<ExecutiveItem>> => {
      const answer = await CompanyApi.getCompanyExecutiveList({ ...paging, name, companyId });
      // The backend's `id` isn't the user's id; `userId` is.
      return mapRows(answer, (person) => ({ ...person, id: person.userId }));
    },
    // Must be `userId`, which the pinned owner and the loaded rows have in common.
    keyOf: (person) => person.userId,
  });

  const bind = (person: ExecutiveItem) => {
    const isPresent = person.userId === userId;
    // The question is joined from parts, and a missing name adds nothing: "是否绑定店东为 A" or just
    // "是否绑定店东". For the present owner, `loading` is false, as no request follows.
    runAction({
      question: ['是否', word, '店东', person.userName && `为 ${person.userName}`].join(''),
      loading: !isPresent && `${word}中...`,
      // Picking the present owner shows a toast and sends nothing. Otherwise `replace` wraps the
      // request in a function, which is called at once. The backend takes a list of users, here
      // with one entry.
      request: async () =>
        isPresent
          ? void Toast.show('与当前店东相同')
          : replace(() => CompanyApi.companyBindExecutives({ companyId, userIds: [person.userId] }))(),
      success: `${word}成功`,
      failure: `${word}失败`,
      onApiError: reload,
      next: NavigationService.goBack,
    });
  };

  return (
    <PickOnePage<ExecutiveItem>
      {...list}
      header={{ title: `${word}店东` }}
      search={{ ...search, placeholder: '请输入店东姓名编号' }}
      keepsTitles
      columns={[
        { title: '姓名', text: ({ userName }) => userName },
        { title: '电话号码', text: ({ userPhone }) => userPhone || NO_VALUE_TEXT },
        { title: '系统号', text: ({ userCode }) => userCode || NO_VALUE_TEXT },
      ]}
      current={userId}
      onPick={bind}
    />
  );
}
