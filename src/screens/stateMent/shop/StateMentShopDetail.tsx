import { useParams } from '@/core/hooks';
import { NewCombination } from './NewCombination';
import { ShopStateMent } from './ShopStateMent';

/** What a store is paid: a statement, or a combination before it is saved. */
export default function StateMentShopDetail() {
  const params = useParams('StateMentShopDetail');
  const { combinationId, status, isAdd, addcombinationParams = [], onApiError } = params;
  return isAdd ? (
    <NewCombination picked={addcombinationParams} onApiError={onApiError} />
  ) : (
    <ShopStateMent combinationId={combinationId} status={status} />
  );
}
