/*
 * Loads the details of a scanned store and lets the user join it by entering the name of its legal
 * person. The page shows a skeleton, the form or a retry view, depending on the state of the
 * record. The form sends the certification and consults the user's own record about its outcome. A
 * success ends in a new login, and the button stays disabled until then.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { FormScroll } from '@/component/forms/FormScroll';
import { LoadingFailed } from '@/component/LoadingFailed';
import { Notice } from '@/component/Notice';
import { SubmitBar } from '@/component/SubmitBar';
import { InputCell } from '@/component/zvComponent/forms/InputCell';
import { ValueCell } from '@/component/zvComponent/forms/ValueCell';
import { SkeletonLoader } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { AppStorage } from '@/core/AppStorage';
import { useParams } from '@/core/hooks';
import { runAction } from '@/core/runAction';
import { withOutcomeCheck } from '@/core/submissions';
import { useRecord } from '@/core/useRecord';
import { CertificationApi, type StoreInfo } from '@/data/login/CertificationApi';
import { actions } from '@/store/Actions';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** The user confirms the scanned store and joins it. */
export default function StoreInformation() {
  // `parm` has no fixed shape, so the cast names the one field this page reads. It is optional
  // because a code without "parm" is read as an empty object.
  const { storeId } = useParams('StoreInformation').scanData.parm as { storeId?: string };
  const store = useRecord({
    id: 'scanned',
    once: true,
    request: () => CertificationApi.getStoreDetail({ storeId }),
  });
  return (
    <View style={styles.page}>
      <PageHeader title="门店信息" />
      {store.record && <Confirmation store={store.record} />}
      {!store.record && !store.hasFailed && <SkeletonLoader _Type="message" messageNum={4} />}
      {store.hasFailed && <LoadingFailed onRetry={store.reload} />}
    </View>
  );
}

/**
 * Mounted only once the store is loaded, so `store` needs no check here.
 */
function Confirmation({ store }: { store: StoreInfo }) {
  const [name, setName] = useState('');
  // Trimmed before both the check and the request: a name of only spaces leaves the button
  // disabled, and " 王 " is sent as "王".
  const legalPersonName = name.trim();
  // Set after a success and not reset, so the store can't be submitted again while the new login
  // runs.
  const [isCertified, setCertified] = useState(false);

  const certify = () =>
    runAction({
      loading: '认证中...',
      // The certification request starts at once; the callback beside it looks up the person,
      // whose record tells whether the binding took place.
      request: () =>
        actions.changeGrants(() =>
          withOutcomeCheck(
            CertificationApi.certifiedStore({ storeId: store.id, legalPersonName }),
            async () => {
              const userId = AppStorage.get('userId');
              const person = await CertificationApi.certifiedPersonDetail({ userId });
              // Null only if the person was found and has no `toBindStore` left. A missing person
              // and one who still has to bind a store both give undefined.
              return person && !person.toBindStore ? null : undefined;
            },
          ),
        ),
      success: '认证成功',
      onSuccess: () => setCertified(true),
      delay: 300,
      // Only a new login unlocks the app, so `next` must run even if the user has left this page.
      outlivesPage: true,
      next: () => actions.loginAgain(),
    });

  // Any part of the address may be missing: `join('')` turns undefined and null into empty text.
  // The `!!` before `reason` does a similar job, as an empty string would otherwise be rendered
  // outside a `Text`.
  const { companyName, cityName, areaName, tradeAreaName, address, reason } = store;
  return (
    <FormScroll
      bar={
        <SubmitBar
          text={isCertified ? '重新登录中...' : '认证门店'}
          disabled={!legalPersonName || isCertified}
          onPress={certify}
        />
      }
    >
      <Notice text="请确认门店信息无误，并确保您是属于该门店人员，一旦绑定需联系客服更换绑定门店。" />
      <ValueCell title="公司名称" value={companyName} />
      <ValueCell title="门店名称" value={store.name} />
      <ValueCell title="门店地址" value={[cityName, areaName, tradeAreaName, address].join('')} />
      <InputCell
        title="门店法人"
        isRequired
        placeholder="请输入法人姓名"
        maxLength={10}
        value={name}
        onChange={setName}
      />
      {!!reason && <Text style={styles.reason}>{reason}</Text>}
    </FormScroll>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  reason: {
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.TEXT_RED_VIII_COLOR,
  },
});
