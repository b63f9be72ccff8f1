/*
 * Shows one tab of corrections under the title passed by the route, and picks between the user's
 * own corrections and the wider list by that title alone. The same flag goes to the list
 * definition, the page view name and the cards, so that they agree.
 */
import { FilteredTabs } from '@/component/lists/FilteredTabs';
import { useParams } from '@/core/hooks';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { correctionLists } from '@/data/estate/corrections/lists';
import { CorrectionCard } from './CorrectionCard';

/** The user's own corrections, or all that they may see. */
export default function ErrorCorrectionList() {
  const { title = '' } = useParams('ErrorCorrectionList') ?? {};
  // A title containing 我 selects the user's own list. Without params the title is empty and the
  // wider list is shown.
  const isMyCorrect = title.includes('我');
  usePageViewWhileMounted({
    pageName: isMyCorrect ? 'MyErrorCorrectionList' : 'ErrorCorrectionList',
    pageUrl: './errorCorrection/errorCorrectionList',
  });
  return (
    <FilteredTabs
      definition={correctionLists(isMyCorrect)}
      title={title}
      placeholder="楼盘名称、楼盘地址、纠错编号"
      tabs={[
        {
          title,
          kind: 'correction',
          skeleton: 'message',
          isShowProView: true,
          renderCard: (correction) => <CorrectionCard correction={correction} isMine={isMyCorrect} />,
        },
      ]}
    />
  );
}
