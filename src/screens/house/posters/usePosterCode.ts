import { useEffect, useEffectEvent, useState } from 'react';
import { AppStorage } from '@/core/AppStorage';
import { useGrants } from '@/core/grants';
import { useLatestRequest } from '@/core/useLatestRequest';
import { HouseApi } from '@/data/house/HouseApi';

async function loadCode(houseId: string) {
  const accessId = await HouseApi.getAppletCodePre({ houseId, type: 1 });
  if (!accessId) return undefined;
  const answer = await HouseApi.getAppletCode({
    page: 'pages/share/index',
    targetPage: '/pagesA/house_details/index',
    width: 200,
    scene: `houseId=${houseId}&shareAccessInfoId=${accessId}&brokerId=${AppStorage.get('userId')}&scene=2`,
  });
  return answer?.qrCode;
}

/**
 * Returns the URL of the QR code that opens the estate from a poster: undefined while it loads, null if it
 * isn't wanted, allowed or available. The code is requested whenever `isWanted` becomes true.
 */
export function usePosterCode(houseId: string, isWanted = true) {
  const isAllowed = useGrants()('houseDetailWeChatQRImage') && isWanted;
  const [code, setCode] = useState<string | null>();
  const request = useLatestRequest();
  const load = useEffectEvent(() => {
    setCode(undefined);
    request.ask<string | undefined>(
      () => loadCode(houseId),
      (url) => setCode(url || null),
    );
  });
  useEffect(() => {
    if (isAllowed) load();
  }, [isAllowed]);
  return isAllowed ? code : null;
}
