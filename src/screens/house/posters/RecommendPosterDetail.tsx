import { useEffect, useEffectEvent, useState } from 'react';
import { PosterPage } from '@/component/poster/PosterPage';
import { EstateCard } from '@/component/poster/ReadyPoster';
import { usePosterCode } from '@/component/poster/usePosterCode';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { useParams } from '@/core/hooks';
import { messageOf } from '@/core/httpRequest';
import { HomeApi } from '@/state/home/HomeApi';
import type { PosterCard } from '@/state/house/PublicityPosterApi';

/** The poster of an estate that the home page recommends. */
export default function RecommendPosterDetail() {
  const { locationId = '', newHouseId = '' } = useParams('RecommendPosterDetail');
  const code = usePosterCode(newHouseId);
  const [card, setCard] = useState<PosterCard>({});

  const load = useEffectEvent(async () => {
    try {
      setCard((await HomeApi.getHomeRecommendPosterDetail(locationId, true)) ?? {});
    } catch (error) {
      // A refusal has been told by the request.
      if (!messageOf(error)) Toast.fail('加载失败');
    }
  });
  useEffect(() => {
    load();
  }, []);

  return (
    <PosterPage title={card.newHouseName} picture={card.imgUrl} hasCode={!!code}>
      <EstateCard card={card} code={code} avatarSize={110} />
    </PosterPage>
  );
}
