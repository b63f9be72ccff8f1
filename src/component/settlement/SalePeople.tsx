import { OrderPeople } from '@/component/orders/OrderPeople';
import { useGrants } from '@/core/grants';
import { maskPhones } from '@/utils/RegularUtil';

interface SalePeopleProps {
  customerName?: string;
  /** Phone numbers joined by commas. Only the first is shown. The user's grants may mask or hide it. */
  customerPhones?: string | null;
  agentName?: string;
  agentPhone?: string;
}

/** Buyer and agent, on the card of a sale that can be picked. */
export function SalePeople({ customerName, customerPhones, agentName, agentPhone }: SalePeopleProps) {
  const granted = useGrants();
  const [phone = ''] = (customerPhones ?? '').split(',');
  const shownPhone = granted('desensitizationCustomerPhoneList') ? maskPhones(phone) : phone;
  return (
    <OrderPeople
      customer={{ name: customerName, phone: granted('showCustomerPhoneList') ? shownPhone : undefined }}
      agent={{ name: agentName, phone: agentPhone, label: '经纪人' }}
    />
  );
}
