/*
 * Shows the photos a company has submitted: first the three fixed groups that have photos, then
 * one block per contract with its period. With neither contracts nor photos, an empty state takes
 * the place of the page. The data comes in as a prop from `CompanyDetail`, which passes `{}` if
 * there is none.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PhotoGroup } from '@/component/records/PhotoGroup';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import type { CompanyDetail } from '@/data/partner/company/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { tabStyles } from './tabStyles';

interface CompanyCertificateTabProps {
  certificates: NonNullable<CompanyDetail['certificateInfo']>;
}

/** A company's certificates and contracts. */
export function CompanyCertificateTab({ certificates }: CompanyCertificateTabProps) {
  const contracts = certificates.oldAgreementImgs ?? [];
  // The order here is the order on the page. A group whose list is missing or empty is left out
  // below.
  const groups = [
    { title: '法人身份证', photos: certificates.oldCardImgFileList },
    { title: '营业执照', photos: certificates.oldLicenseImgFileList },
    { title: '对公账户', photos: certificates.oldAccountImgFileList },
  ];
  // A contract counts even without files, since its period is still worth showing. For `{}`,
  // `contracts` is empty and no group has photos, so the empty state appears.
  if (contracts.length === 0 && groups.every(({ photos }) => !photos?.length))
    return <EmptyState Type="emptyData" _Flex />;
  // `isContractOverTime` is one flag for the whole record, not one per contract, so its notice
  // goes under the last contract: of three, the one at position 2.
  return (
    <ScrollPage style={tabStyles.page} contentContainerStyle={tabStyles.blocks}>
      {groups.map(
        ({ title, photos }) =>
          !!photos?.length && (
            <View key={title} style={[tabStyles.block, styles.group]}>
              <PhotoGroup title={title} photos={photos} />
            </View>
          ),
      )}
      {[...contracts.entries()].map(([position, contract]) => (
        <View key={position} style={[tabStyles.block, styles.group]}>
          <PhotoGroup title="合作分销合同" photos={contract.fileList} />
          <Text style={styles.period}>
            合作周期：{contract.contractStartTime}～{contract.contractEndTime}
          </Text>
          {certificates.isContractOverTime && position === contracts.length - 1 && (
            <Text style={[styles.period, styles.over]}>合作周期已到期，请重新上传合同</Text>
          )}
        </View>
      ))}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  group: { paddingTop: scaleSize(16) },
  period: {
    paddingHorizontal: scaleSize(24),
    paddingBottom: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  over: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
});
