/*
 * Asks for a store's name, region, address and map position, and keeps them in `storeCerInfo` of
 * the `store` slice. The fields, the region rows and the map cell all report through one `change`,
 * which merges into that object. Going on trims the texts, stores them, checks that something is
 * left, asks the server about the name and then opens the page for photos.
 */
import { Image } from 'expo-image';
import { StyleSheet, Text } from 'react-native';
import { FormFields } from '@/component/forms/FormFields';
import type { FormTable } from '@/component/forms/fields';
import { RegionFields } from '@/component/region/RegionFields';
import { WizardPage } from '@/component/wizard/WizardPage';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/state/company/CompanyApi';
import { isStoreComplete } from '@/state/partnerStore/formRules';
import type { StoreForm } from '@/state/partnerStore/types';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { StorePositionView } from './StorePositionView';
import { storeWizard } from './storeSteps';
import { useStoreOwner } from './useStoreOwner';

/**
 * Name and address are separate tables because the region rows are drawn between them.
 */
const name: FormTable<StoreForm> = [
  { fields: [{ kind: 'text', key: 'name', title: '门店名称', maxLength: 32, isRequired: true }] },
];
const address: FormTable<StoreForm> = [
  { fields: [{ kind: 'text', key: 'address', title: '具体地址', maxLength: 32, isRequired: true }] },
];

/** The second step of a store's form: its name and where it is. */
export default function AddStoreInfo() {
  const {
    storeCerInfo: store,
    companyId,
    commitStoreInfoType,
    isShowArea,
    isShowTradeArea,
  } = useSlice('store');
  // Decides both which region rows are shown and what `isStoreComplete` expects, so that a hidden
  // row can't hold the user up.
  const rows = { isShowArea, isShowTradeArea };
  // The same test makes the last step add a store rather than edit one. A new store may choose its
  // city; for an existing one it is fixed.
  const isNew = commitStoreInfoType === 1;
  const company = useStoreOwner(companyId).record?.companyInfo;
  // Builds on the store of this render. A second call before the next render would overwrite the
  // first one's changes, so related fields belong in one call, as in `goOn`.
  const change = (changes: StoreForm) => actions.updateStoreForm({ storeCerInfo: { ...store, ...changes } });

  const takeAddress = () => {
    // Without a company record, a press changes nothing.
    if (!company) return;
    const { cityName, cityCode, operateCityId, areaName, areaCode, cityAreaId } = company;
    const { tradeAreaName, tradeAreaId, address } = company;
    // The row flags change in the same update as the region they belong to. An empty
    // `tradeAreaId`, for example, hides the trade area row, so no row is left asking for a value
    // that doesn't exist. The spread of `store` comes first to keep its name, photos and position.
    actions.updateStoreForm({
      isShowArea: !!areaCode,
      isShowTradeArea: !!tradeAreaId,
      storeCerInfo: {
        ...store,
        ...{ cityName, cityCode, operateCityId, areaName, areaCode, cityAreaId },
        ...{ tradeAreaName, tradeAreaId, address },
      },
    });
  };

  const goOn = () => {
    // " A " becomes "A", and a text of spaces becomes empty, which the checks below reject.
    // Without this, spaces could pass for a name.
    const texts = { name: store.name?.trim() ?? '', address: store.address?.trim() ?? '' };
    // Stores the trimmed texts because the last step sends them as they are. `store` still holds
    // the old ones until the next render, so the rest of this function must use `texts`.
    change(texts);
    runAction({
      checks: [
        [!texts.name, '门店名称不能是空格'],
        [!texts.address, '门店地址不能是空格'],
      ],
      // The store's own id goes along, or null if it has none yet.
      request: () => CompanyApi.checkStoreNameExists({ storeId: store.id ?? null, storeName: texts.name }),
      changesNothing: true,
      next: () => NavigationService.goPage({}, 'AddStoreCertificates'),
    });
  };

  // `step` counts from 0, so this is the second entry of `storeWizard.steps`.
  return (
    <WizardPage {...storeWizard} step={1} isReady={isStoreComplete(store, rows)} onNext={goOn}>
      <FormFields table={name} values={store} onChange={change} />
      <RegionFields
        values={store}
        onChange={change}
        rows={rows}
        onRowsChange={actions.updateStoreForm}
        requests={CompanyApi}
        isCityFixed={!isNew}
      />
      <FormFields table={address} values={store} onChange={change} />
      {isNew && (
        <Touchable accessibilityRole="button" style={styles.copy} onPress={takeAddress}>
          <Image source={AppImages.storeInfoAsyn} style={styles.icon} />
          <Text style={styles.text}>同步公司地址</Text>
        </Touchable>
      )}
      <StorePositionView store={store} onChange={change} />
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  copy: {
    height: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  icon: { width: scaleSize(32), height: scaleSize(32) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
});
