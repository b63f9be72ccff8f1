import { RecordRows } from '@/component/records/RecordRows';
import { tagColors } from '@/component/records/Tag';
import { callablePhones, useCall } from '@/component/useCall';
import { useGrants } from '@/core/grants';
import type { PhoneAccessQuery } from '@/data/estateOperation/types';
import { maskPhones } from '@/utils/RegularUtil';
import { THEME_COLOR } from '@/utils/ThemeTokens';
import { usePhoneAccess } from './usePhoneAccess';

type Text = string | null;

/** Tells the backend from which order and page a user requests the customer's full phone numbers. */
export type PhoneSource = Pick<PhoneAccessQuery, 'sourceId' | 'sourceType' | 'occurPageType'>;

export interface CustomerRowsProps {
  order: {
    customId?: string;
    newHouseId?: string;
    reportNum?: Text;
    customName?: Text;
    customSex?: Text;
  };
  /** The customer's numbers, joined by commas. */
  phones?: Text;
  /** If set, the user can request the full numbers. Otherwise, the shown ones can be copied and called. */
  phoneSource?: PhoneSource;
  /** Hides the buttons for requesting, copying and calling numbers. */
  hidesPhoneTools?: boolean;
  /** Lists the shown numbers for calling. The grant `showCustomerPhoneBtn` isn't needed. */
  listsShownPhones?: boolean;
  /** Shows all users the numbers as the backend sends them. */
  ignoresGrants?: boolean;
}

/** An order's customer. Grants decide whether the phone numbers are shown, masked or hidden. */
export function CustomerRows(props: CustomerRowsProps) {
  const { order, phones, phoneSource, hidesPhoneTools, listsShownPhones, ignoresGrants } = props;
  const granted = useGrants();
  const offerCall = useCall();
  const { customId, newHouseId, reportNum } = order;
  const { ask, setList, phoneDialog } = usePhoneAccess();
  const query = phoneSource && { ...phoneSource, customId, newHouseId, reportNum };
  const shown = !ignoresGrants && granted('desensitizationCustomerPhoneDetail') ? maskPhones(phones) : phones;
  const hasTools = listsShownPhones || ignoresGrants || granted('showCustomerPhoneBtn');
  const offers = !hidesPhoneTools && hasTools && !!shown;
  const callShown = () => (listsShownPhones ? setList({ purpose: 'call', phones: shown }) : offerCall(shown));
  return (
    <>
      <RecordRows
        rows={[
          { label: '客源姓名', value: order.customName, tag: { text: '客源', ...tagColors.customer } },
          {
            label: '客源电话',
            value: shown,
            lines: 3,
            color: THEME_COLOR,
            grant: ignoresGrants ? undefined : 'showCustomerPhoneDetail',
            ...(offers &&
              (query
                ? {
                    link: query.sourceId ? { text: '查看', onPress: () => ask('look', query) } : undefined,
                    call: () => ask('call', query),
                  }
                : { copy: true, call: callablePhones(shown).length > 0 && callShown })),
          },
          { label: '客源性别', value: order.customSex },
        ]}
      />
      {phoneDialog}
    </>
  );
}
