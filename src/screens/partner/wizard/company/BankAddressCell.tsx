/*
 * Shows a bank's province and city in one cell and lets the user pick both on two linked wheels. A
 * press takes the provinces from AppStorage or, failing that, requests and saves them first. The
 * picked labels are then looked up in the same list to find their codes, and all four address
 * values are reported together.
 */
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { namedPicker } from '@/component/zvComponent/pickers/WheelPicker';
import { AppStorage } from '@/core/AppStorage';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import type { CompanyAccount, Province } from '@/data/partner/company/types';
import { NO_CHOICE } from '@/utils/selectLists';

type Address = Pick<CompanyAccount, 'provinceName' | 'provinceCode' | 'cityName' | 'cityCode'>;

interface BankAddressCellProps {
  value: Address;
  onChange: (address: Address) => void;
}

/** A bank's province and city. The choices load when first needed. */
export function BankAddressCell({ value, onChange }: BankAddressCellProps) {
  const { provinceName, cityName } = value;

  const choose = (provinces: Province[]) =>
    namedPicker('省份', '城市')(
      [
        { [NO_CHOICE]: [NO_CHOICE] },
        ...provinces.map(({ label, children }) => ({
          [label]: children?.length ? children.map((city) => city.label) : [NO_CHOICE],
        })),
      ],
      '',
      [provinceName, cityName],
      (_, [chosenProvince, chosenCity]) => {
        // The picker returns labels, so the codes are looked up here. NO_CHOICE matches no
        // province, which turns all four values into empty strings; a province without cities
        // keeps its own name and code but gets an empty city.
        const province = provinces.find(({ label }) => label === chosenProvince);
        const city = province?.children?.find(({ label }) => label === chosenCity);
        onChange({
          provinceName: province?.label ?? '',
          provinceCode: province?.code ?? '',
          cityName: city?.label ?? '',
          cityCode: city?.code ?? '',
        });
      },
    );

  const open = () => {
    // An empty saved list counts as not loaded, so it leads to a new request.
    const known = AppStorage.get('bankProvinceCity') as Province[] | undefined;
    if (known?.length) return choose(known);
    runAction({
      request: CompanyApi.getCityRegionProvinceCity,
      changesNothing: true,
      next: (provinces) => {
        if (!provinces) return;
        AppStorage.save('bankProvinceCity', provinces);
        choose(provinces);
      },
    });
  };

  return (
    <ValueCell
      title="银行地址"
      isRequired
      value={provinceName && [provinceName, cityName || NO_CHOICE].join('-')}
      onPress={open}
    />
  );
}
