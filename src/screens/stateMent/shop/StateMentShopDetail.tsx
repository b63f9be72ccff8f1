import { useParams } from '@/core/hooks';
import { NewCombination } from './NewCombination';
import { ShopStateMent } from './ShopStateMent';

/** A store's statement, or the preview of several that will be paid together. */
export default function StateMentShopDetail() {
  const params = useParams('StateMentShopDetail');
  const { combinationId, status, isAdd, addcombinationParams = [], onApiError } = params;
  return isAdd ? (
    <NewCombination picked={addcombinationParams} onApiError={onApiError} />
  ) : (
    <ShopStateMent combinationId={combinationId} status={status} />
  );
}
