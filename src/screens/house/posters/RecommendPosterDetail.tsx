import { RecordPage } from '@/component/records/RecordPage';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { HomeApi } from '@/data/home/HomeApi';
import { PosterPage } from './PosterPage';
import { EstateCard } from './ReadyPoster';
import { usePosterCode } from './usePosterCode';

/** An estate's poster, recommended on the home page. */
export default function RecommendPosterDetail() {
  const { locationId, newHouseId = '' } = useParams('RecommendPosterDetail') ?? {};
  const result = useRecord({ id: locationId, request: HomeApi.getHomeRecommendPosterDetail });
  // A retry of the poster also reloads its QR code: without a network, both fail.
  const code = usePosterCode(newHouseId, !result.hasFailed);
  const card = result.record;
  if (!card) return <RecordPage title="海报" result={result} />;
  return (
    <PosterPage title={card.newHouseName} picture={card.imgUrl} hasCode={!!code}>
      <EstateCard card={card} code={code} avatarSize={110} />
    </PosterPage>
  );
}
