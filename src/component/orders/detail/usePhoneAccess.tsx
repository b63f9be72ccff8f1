import { useState } from 'react';
import { dial } from '@/component/zvComponent/overlays/CallPhoneDialog';
import { copyText } from '@/component/zvComponent/overlays/copyText';
import { runAction } from '@/core/runAction';
import { EstateOperationApi } from '@/data/estateOperation/EstateOperationApi';
import type { PhoneAccessQuery } from '@/data/estateOperation/types';
import { PhoneListDialog } from './PhoneListDialog';

const purposes = {
  look: { operType: 1, titleText: '提示', operateText: '复制', operateBtnClick: copyText },
  call: {
    operType: 3,
    titleText: '是否要拨打电话',
    operateText: '拨打',
    operateBtnClick: dial,
  },
};

/**
 * Lists a customer's numbers for copying or calling. `ask` requests the full ones, which the backend logs;
 * `setList` takes numbers that the page has. The page must render `phoneDialog`.
 */
export function usePhoneAccess() {
  const [list, setList] = useState<{ purpose: keyof typeof purposes; phones?: string | null }>();
  const ask = (purpose: keyof typeof purposes, query: PhoneAccessQuery) =>
    runAction({
      request: () =>
        EstateOperationApi.getCustomerPhoneAll({
          channel: 2,
          ...query,
          operType: purposes[purpose].operType,
        }),
      changesNothing: true,
      next: (phones) => setList({ purpose, phones }),
    });
  const phoneDialog = list && (
    <PhoneListDialog
      modalVisible
      content={list.phones}
      onClose={() => setList(undefined)}
      {...purposes[list.purpose]}
    />
  );
  return { ask, setList, phoneDialog };
}
