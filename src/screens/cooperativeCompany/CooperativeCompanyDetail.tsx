/*
 * Loads an agency by its id and shows its facts, its contact and a block for each bank account.
 * With the grant, the header also offers to edit the agency and to switch its validity. The header
 * and the content are both built from the loaded record, so the buttons match the status shown.
 * Editing hands that record to the form, which opens with it instead of loading it first.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { RecordPage } from '@/component/records/RecordPage';
import { RecordRows } from '@/component/records/RecordRows';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import { AppImages, type ImageSource } from '@/component/zvComponent/images';
import { PressableThrottle } from '@/component/zvComponent/PressableThrottle';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { runAction } from '@/core/runAction';
import { useRecord } from '@/core/useRecord';
import { useRowStatus } from '@/core/useRowStatus';
import { CooperativeCompanyApi } from '@/data/cooperativeCompany/CooperativeCompanyApi';
import type { AgencyAccount, AgencyDetail } from '@/data/cooperativeCompany/types';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { validityOf } from './validity';

/** An agency with its bank accounts. */
export default function CooperativeCompanyDetail() {
  // `status` is the text that the tapped row showed, and may be missing if the page was opened
  // another way.
  const { id, status } = useParams('CooperativeCompanyDetail');
  // The API method is passed without its object, so it can't rely on `this`.
  const result = useRecord({ id, request: CooperativeCompanyApi.getCooperativeCompanyDetail });
  // Until the record is there, the `&&` passes on the empty value; validityOf would throw on
  // undefined. Afterwards the hook gets both the row's text and the loaded one, such as '有效' and
  // '无效'.
  useRowStatus('partners', status, result.record && validityOf(result.record).text);
  // The grant for adding agencies also covers editing them and switching their validity.
  const canEdit = useGrants()('cooperativeCompanyAddCompanyBtn');
  // Without the grant, headerAction gives false instead of an item. A directIssue other than 1, or
  // a missing one, reads '否', in line with the form, which shows 0 for a missing value. The
  // accounts are keyed by their position, and a missing bankList gives no blocks.
  return (
    <RecordPage
      title="公司信息"
      result={result}
      headerAction={(agency) => canEdit && { rightItem: <AgencyActions id={id} agency={agency} /> }}
    >
      {(agency) => (
        <ScrollView style={styles.page}>
          <View style={styles.part}>
            <RecordStatus state={validityOf(agency)} />
            <RecordRows
              rows={[
                {
                  label: '代理商名称',
                  value: agency.name,
                  color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
                  lines: 100,
                },
                { label: '是否直签', value: agency.directIssue === 1 ? '是' : '否' },
                { label: '统一社会信用代码', value: agency.socialCreditCode },
                { label: '发票抬头', value: agency.invoiceHead, lines: 100 },
                { label: '纳税人识别号', value: agency.taxpayerIdentificationNumber },
                { label: '地址', value: agency.address, lines: 100 },
              ]}
            />
          </View>
          <View style={styles.part}>
            <Section title="联系人">
              <RecordRows
                rows={[
                  { label: '联系人', value: agency.contacts },
                  { label: '联系电话', value: agency.contactsMobile, call: true },
                  { label: '备注', value: agency.remarks, lines: 100 },
                ]}
              />
            </Section>
          </View>
          {[...(agency.bankList ?? []).entries()].map(([position, account]) => (
            <Account key={position} account={account} />
          ))}
        </ScrollView>
      )}
    </RecordPage>
  );
}

/**
 * Each empty text is shown as '-', so a block always has its three rows. The default badge is an
 * image, so the View around it carries the label that a screen reader speaks.
 */
const Account = ({ account }: { account: AgencyAccount }) => (
  <View style={styles.part}>
    <Section
      icon={AppImages.storeAccountgskh}
      title="账户"
      action={
        !!account.isDefault && (
          <View accessible accessibilityLabel="默认账户">
            <Image source={AppImages.cooperativeCompanyDefaultAccountIcon} style={styles.badge} />
          </View>
        )
      }
    >
      <RecordRows
        rows={[
          { label: '开户行/支行', value: account.bankCode || '-', lines: 2 },
          { label: '开户名', value: account.bankName || '-', lines: 2 },
          { label: '开户账号', value: account.bankNumber || '-', lines: 2 },
        ]}
      />
    </Section>
  </View>
);

/**
 * The id comes from the route, not from the agency, so the request targets the same id that the
 * page loaded.
 */
function AgencyActions({ id, agency }: { id: string; agency: AgencyDetail }) {
  // Read once per render, so that the request, its message and the button's look all start from
  // the same state.
  const { isValid } = agency;
  const changeValidity = () =>
    runAction({
      // The call switches the state both ways: a valid agency sends 2 and reports '无效成功', while an
      // invalid one, or one without the flag, sends 1 and reports '有效成功'.
      request: () => CooperativeCompanyApi.invalidCooperativeCompany({ id, queryType: isValid ? 2 : 1 }),
      success: isValid ? '无效成功' : '有效成功',
    });
  // The second button names the state that a press leads to, not the present one: a valid agency
  // offers '无效'. Its text, icon, colour and key all follow isValid and have to change together.
  return (
    <>
      <HeaderButton
        text="编辑"
        icon={AppImages.cooperativeCompanyEditIcon}
        color={THEME_COLOR}
        onPress={() => NavigationService.goPage({ isEdit: true, agency }, 'CooperativeCompanyAdd')}
      />
      <HeaderButton
        // A new key remounts the button, which resets its throttle.
        key={isValid ? '无效' : '有效'}
        text={isValid ? '无效' : '有效'}
        icon={isValid ? AppImages.cooperativeCompanyInvalidIcon : AppImages.cooperativeCompanyValidIcon}
        color={isValid ? TEXT_COLOR.TEXT_VVI_COLOR : THEME_COLOR}
        onPress={changeValidity}
      />
    </>
  );
}

/**
 * The look and action of a header button, which holds no agency data itself.
 */
interface HeaderButtonProps {
  text: string;
  icon: ImageSource;
  /**
   * Colours the text only; the icon is drawn as its image is, so the caller picks an icon that
   * matches.
   */
  color: string;
  onPress: () => void;
}

/**
 * The throttle belongs to the mounted button, so rapid presses are limited for each button on its
 * own. The text comes after the shared style in the array, which lets the given colour win.
 */
const HeaderButton = ({ text, icon, color, onPress }: HeaderButtonProps) => (
  <PressableThrottle onPress={onPress} accessibilityRole="button" style={styles.action}>
    <Image source={icon} style={styles.icon} />
    <Text style={[styles.actionText, { color }]}>{text}</Text>
  </PressableThrottle>
);

/**
 * The header buttons have a fixed size, so the header keeps its layout when the validity button
 * changes its text and icon.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  part: { marginBottom: scaleSize(16), backgroundColor: '#FFFFFF' },
  badge: { width: scaleSize(96), height: scaleSize(40) },
  action: { width: scaleSize(88), height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  icon: { width: scaleSize(36), height: scaleSize(36) },
  actionText: { marginTop: scaleSize(4), fontSize: TEXT_FONTSIZE.TEXT_11_SIZE },
});
