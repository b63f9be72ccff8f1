import { OrderPeople } from '@/component/orders/OrderPeople';
import { useGrants } from '@/core/grants';
import { maskPhones } from '@/utils/RegularUtil';

interface SalePeopleProps {
  customerName?: string;
  /** Phone numbers joined by commas. Only the first is shown. The user's grants may mask or hide it. */
  customerPhones?: string | null;
  /** Leaves out a missing customer phone, instead of showing "暂无数据". */
  isPhoneOptional?: boolean;
  agentName?: string;
  agentPhone?: string;
}

/** Buyer and agent, on the card of a sale that can be picked. */
export function SalePeople(props: SalePeopleProps) {
  const { customerName, customerPhones, isPhoneOptional, agentName, agentPhone } = props;
  const granted = useGrants();
  const [phone = ''] = (customerPhones ?? '').split(',');
  const shownPhone = granted('desensitizationCustomerPhoneList') ? maskPhones(phone) : phone;
  return (
    <OrderPeople
      customer={{
        name: customerName,
        phone: granted('showCustomerPhoneList') ? shownPhone : undefined,
        isPhoneOptional,
      }}
      agent={{ name: agentName, phone: agentPhone, label: '经纪人' }}
    />
  );
}
