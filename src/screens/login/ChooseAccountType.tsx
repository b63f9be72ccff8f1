/*
 * Lets the user pick an account type, then continues according to how the page was opened. For a
 * registration, goOn leads to the registration form or to a company dialog; for a login, it
 * completes the login with the chosen type and the userData passed in. The selection and the
 * request for the dialog are local state, while the dialog's visibility also depends on page
 * focus.
 */
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AuthModal } from '@/component/AuthModal';
import { SubmitBar } from '@/component/SubmitBar';
import { CustomerServiceButton } from '@/component/zvComponent/CustomerServiceButton';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { usePageView } from '@/core/usePageView';
import { Image } from '@/platform/Image';
import { actions } from '@/store/Actions';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/**
 * Used as the type of the first card, as the initial selection and for the branch in goOn.
 */
const AGENT = 1;

/**
 * The cards are drawn in this order. The type is both the React key and the value handed on, so it
 * must be unique.
 */
const accountTypes = [
  { type: AGENT, name: '经纪人账户', picture: AppImages.accStoreImage },
  { type: 2, name: '平台账户', picture: AppImages.accPlatformImage },
];

/** Shown before a registration, or after the login of an account that has no type yet. */
export default function ChooseAccountType() {
  // Opened without params, the page is a registration. A login must pass isRegister as false
  // together with userData.
  const { isRegister = true, userData } = useParams('ChooseAccountType') ?? {};
  const { account } = useSlice('login');
  const [accountType, setAccountType] = useState(AGENT);
  // Records that the dialog was asked for, not that it is visible. Confirming doesn't clear it, so
  // the dialog hides while another page has focus and shows again when this one regains it; only
  // cancelling ends it.
  const [isCompanyAsked, setCompanyAsked] = useState(false);
  // `AuthModal` opens a scanner page, and must not cover that page.
  const isFocused = useIsFocused();

  usePageView({
    pageName: 'ChooseAccountType',
    pageUrl: './login/chooseAccountType',
    userName: account,
    // Leaving must not depend on tracking: a rejected report is swallowed here instead of becoming
    // an unhandled rejection.
    onLeave: () => actions.dealBuriedPointData().catch(() => undefined),
  });

  // During a login, the chosen type is sent with userData, and nothing is sent if userData is
  // absent. During a registration, type 1 opens Register with accountType 1, while type 2 only
  // sets the flag for the company dialog, whose confirm button opens CompanyAuth.
  const goOn = () => {
    if (!isRegister) return userData && actions.accountLoginChooseType(accountType, userData);
    if (accountType === AGENT) NavigationService.goPage({ accountType }, 'Register');
    else setCompanyAsked(true);
  };

  return (
    <View style={styles.page}>
      <PageHeader
        LeftIcon={AppImages.accCloseImage}
        title={isRegister ? '注册账户' : undefined}
        hideUnderLine
      />
      <Text style={styles.question}>
        {isRegister ? '请选择您需要注册的账号类型' : '账号已注册，请选择登陆的账号类型'}
      </Text>
      <View style={styles.cards} role="radiogroup">
        {accountTypes.map(({ type, name, picture }) => (
          <Touchable
            key={type}
            style={[styles.card, type === accountType && styles.selected]}
            role="radio"
            aria-checked={type === accountType}
            aria-label={name}
            onPress={() => setAccountType(type)}
          >
            <Image
              source={type === accountType ? AppImages.accSelectedImage : AppImages.accSelectImage}
              style={styles.radio}
            />
            <Text style={styles.name}>{name}</Text>
            <Image source={picture} style={styles.picture} contentFit="contain" />
          </Touchable>
        ))}
      </View>
      <SubmitBar text="下一步" onPress={goOn} />
      <CustomerServiceButton />
      <AuthModal
        type="Company"
        modalVisible={isCompanyAsked && isFocused}
        cancelBtnClick={() => setCompanyAsked(false)}
        commitBtnClick={() => NavigationService.goPage({}, 'CompanyAuth')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  question: {
    marginTop: scaleSize(48),
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: '500',
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  cards: { flex: 1, gap: scaleSize(32), paddingTop: scaleSize(48), paddingHorizontal: scaleSize(24) },
  card: {
    height: scaleSize(208),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
    borderWidth: 1,
    borderColor: LINE_COLOR.LINE_EEEEEE,
    borderRadius: scaleSize(16),
  },
  selected: { borderColor: TEXT_COLOR.TEXT_VVI_COLOR },
  radio: { width: scaleSize(40), height: scaleSize(40) },
  name: {
    flex: 1,
    marginLeft: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  picture: { width: scaleSize(200), height: scaleSize(160) },
});
