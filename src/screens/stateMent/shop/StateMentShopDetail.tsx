import { useParams } from '@/core/hooks';
import { NewCombination } from './NewCombination';
import { ShopStateMent } from './ShopStateMent';

/** What a store is paid: a statement, or a combination before it is saved. */
export default function StateMentShopDetail() {
  const {
    combinationId,
    isAdd,
    stateMentDetailAdd,
    addcombinationParams = [],
  } = useParams('StateMentShopDetail');
  return isAdd && stateMentDetailAdd ? (
    <NewCombination preview={stateMentDetailAdd} picked={addcombinationParams} />
  ) : (
    <ShopStateMent combinationId={combinationId} />
  );
}
