/*
 * Puts a "more" button in a bar and offers the operations the user is granted. `operationsOf`
 * builds the full list from the house state, the component filters it by grant, and a tap passes
 * the rest to `HouseMoreOperationSheet`. The sheet runs the chosen `onPress` and closes itself, so
 * the handlers here only have to navigate or start the operation.
 */
import { AppImages } from '@/component/zvComponent/images';
import { useGrants, withCertification } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import type { HouseState } from '@/data/house/reducer';
import type { AuthorityKey } from '@/utils/authority';
import { BarIcon } from './BarIcon';
import { chooseLevel } from './chooseLevel';
import { HouseMoreOperationSheet, type Operation } from './HouseMoreOperationSheet';

/**
 * Taken off its object, so `goPage` gets called without `NavigationService` as `this`.
 */
const { goPage } = NavigationService;

/** Opens more operations, such as editing the policies. Hidden if the user has no right to any. */
export function MoreOperations({ house }: { house: HouseState }) {
  // A hook, so it has to stay above the early return below.
  const isGranted = useGrants();
  // The order of the list is kept. The extra `grant` field stays on the items, but the sheet
  // doesn't read it.
  const operations = operationsOf(house).filter(({ grant }) => isGranted(grant));
  if (operations.length === 0) return null;
  return (
    <BarIcon
      text="更多"
      icon={AppImages.houseMoreIcon}
      onPress={() => HouseMoreOperationSheet.show({ modalBtnArr: operations })}
    />
  );
}

/**
 * Builds each operation with the grant it requires. The handlers close over the `house` passed in,
 * so they use the values of the render in which the list was made. To add an operation, append an
 * entry with its own `text`, since the sheet uses that as key.
 */
function operationsOf(house: HouseState): (Operation & { grant: AuthorityKey })[] {
  const { houseId, houseData, houseCoopCompanyInfo: agency } = house;
  const { houseCommissionPolicyInfo: commission, houseIncentivePolicyInfo: incentive } = house;
  const { coopCompanyId, coopCompanyName = '' } = agency;
  return [
    {
      text: '操作日志',
      imgUrl: AppImages.houseShowOperationLogIcon,
      grant: 'houseDetailOperationLogShow',
      onPress: () => goPage({ id: houseId }, 'HouseOperationLogList'),
    },
    {
      text: '编辑楼盘等级',
      imgUrl: AppImages.houseEditHouseLevelIcon,
      grant: 'houseDetailBindHouseLevel',
      onPress: () => chooseLevel(house),
    },
    {
      text: '更换代理商',
      imgUrl: AppImages.houseEditCooperativeCompanyIcon,
      grant: 'cooperativeCompanyChangeBtn',
      // Without a `coopCompanyId`, both `currentCoopId` and `currentCoop` are null, meaning no
      // current agency. With one, id and name are written again after the spread, so that an
      // undefined name arrives as an empty string instead of overwriting the default.
      onPress: () =>
        goPage(
          {
            newHouseId: houseId,
            currentCoopId: coopCompanyId ?? null,
            currentCoop: coopCompanyId ? { ...agency, coopCompanyId, coopCompanyName } : null,
          },
          'CooperativeCompanyChange',
        ),
    },
    {
      text: '编辑佣金政策',
      imgUrl: AppImages.houseEditCommissionPolicyIcon,
      grant: 'houseDetailCommissionPolicyEdit',
      // Commission and incentive policies share one edit page, and `isCommissionPolicy` tells it
      // which of them it's editing. Only the commission policy has a disclaimer.
      onPress: () =>
        goPage(
          {
            content: commission.commissionPolicy,
            disclaimer: commission.commissionPolicyDisclaimers,
            effectiveDate: commission.commissionPolicyEffectiveTime,
            newHouseId: houseId,
            isCommissionPolicy: true,
          },
          'HousePolicyEdit',
        ),
    },
    {
      text: '编辑激励政策',
      imgUrl: AppImages.houseEditIncentivePolicyIcon,
      grant: 'houseDetailIncentivePolicyEdit',
      // Same page as for the commission policy, with the flag false and no `disclaimer`.
      onPress: () =>
        goPage(
          {
            content: incentive.incentivePolicy,
            effectiveDate: incentive.incentivePolicyEffectiveTime,
            newHouseId: houseId,
            isCommissionPolicy: false,
          },
          'HousePolicyEdit',
        ),
    },
    {
      text: '项目纠错',
      imgUrl: AppImages.houseEditErrorCorrectionIcon,
      grant: 'houseDetailErrorCorrection',
      onPress: withCertification(() =>
        goPage(
          { buildingAdress: houseData.buildingAdress ?? '', houseName: houseData.name ?? '', houseId },
          'AddErrorCorrection',
        ),
      ),
    },
  ];
}
