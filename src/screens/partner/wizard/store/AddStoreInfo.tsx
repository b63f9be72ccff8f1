/*
 * Collects a store's name, region, address and position, and can fill in the region and address
 * from its company. Entries live in the 'store' slice, along with the flags for the shown region
 * rows. Going on trims the texts, stores them, checks them and asks the server about the name
 * before the photo step opens.
 */
import { StyleSheet, Text } from 'react-native';
import { FormFields } from '@/component/forms/FormFields';
import { isFilled } from '@/component/forms/validation';
import { AppImages } from '@/component/zvComponent/images';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { CompanyApi } from '@/data/partner/company/CompanyApi';
import { emptyRegion, filledFrom } from '@/data/partner/company/form';
import { Image } from '@/platform/Image';
import { WizardPage } from '@/screens/partner/wizard/WizardPage';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { isRegionComplete } from '@/utils/regionChoice';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { placeSchema, positionSchema, storeWizard } from './storeSchemas';

/** The second step of a store's form: its name, region, address and position. */
export default function AddStoreInfo() {
  // companyId is taken out only to keep it from the rest, which is used as the region's flags.
  const { form, companyId: _, submittedBefore, ...rows } = useSlice('store');
  // The page may have no parameters or no company; then there is nothing to copy and the button is
  // left out.
  const { company } = useParams('AddStoreInfo') ?? {};
  // The form isn't trimmed here, so goOn has to check for texts made up of blanks itself.
  const isReady =
    isFilled(placeSchema, form) && isFilled(positionSchema, form) && isRegionComplete(form.region, rows);

  // Copies the company's region and address. Not offered for a resubmitted store.
  const takeAddress =
    !submittedBefore &&
    company &&
    (() => {
      // The flags are set along with the region, since no choice in the region's fields does it
      // here. A company with an areaCode but no tradeAreaId shows the area row only, so
      // isRegionComplete doesn't ask for a trade area.
      const { areaCode, tradeAreaId, address = '' } = company;
      actions.updateStoreForm(
        { region: filledFrom(emptyRegion, company), address },
        { isShowArea: !!areaCode, isShowTradeArea: !!tradeAreaId },
      );
    });

  const goOn = () => {
    // Kept in a constant because form is this render's copy and stays untrimmed even after the
    // update below. The checks and the request need the trimmed texts: a name of two blanks
    // becomes '' and is refused.
    const texts = { name: form.name.trim(), address: form.address.trim() };
    actions.updateStoreForm(texts);
    runAction({
      checks: [
        [!texts.name, '门店名称不能是空格'],
        [!texts.address, '门店地址不能是空格'],
      ],
      request: () => CompanyApi.checkStoreNameExists({ storeId: form.id, storeName: texts.name }),
      changesNothing: true,
      next: () => NavigationService.goPage({}, 'AddStoreCertificates'),
    });
  };

  // The fields are split into two schemas so that the copy button can stand between them.
  return (
    <WizardPage {...storeWizard} step={1} isReady={isReady} onNext={goOn}>
      <FormFields schema={placeSchema} values={form} onChange={actions.updateStoreForm} />
      {takeAddress && (
        <Touchable accessibilityRole="button" style={styles.copy} onPress={takeAddress}>
          <Image source={AppImages.storeInfoAsyn} style={styles.icon} />
          <Text style={styles.text}>同步公司地址</Text>
        </Touchable>
      )}
      <FormFields schema={positionSchema} values={form} onChange={actions.updateStoreForm} />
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
