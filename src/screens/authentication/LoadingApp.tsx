import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { useAppEvent, useHardwareBack, useParams } from '@/core/hooks';
import { useFollowing } from '@/core/inFront';
import { CertificationApi, PERSON_CERTIFIED } from '@/state/login/CertificationApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** Where a user waits who isn't certified yet. */
export default function LoadingApp() {
  const params = useParams('LoadingApp');
  const [personDetail, setPersonDetail] = useState(params.personDetail);
  const isCertified = personDetail.status === PERSON_CERTIFIED;

  const askAtOnce = useEffectEvent(() => emit('changeAuthmodal', params));
  useEffect(() => askAtOnce(), []);
  const reload = async () => {
    const userId = AppStorage.get('userId');
    const record = await CertificationApi.certifiedPersonDetail({ userId }).catch(() => null);
    if (record) setPersonDetail(record);
  };
  useAppEvent('refreshAuthDetail', reload);
  useFollowing(['people'], reload);
  // Also for the pages opened from here: none of them is left by this button.
  useHardwareBack(() => {
    emit('closeAuthmodal');
    return true;
  });

  const certifyStore = () => {
    if (isCertified) emit('changeAuthmodal', { ModalType: 'Store' });
    else Toast.show('未进行实名认证，请先实名');
  };
  return (
    <View style={styles.page}>
      <PageHeader title="待认证" />
      <View style={styles.entries}>
        {!isCertified && (
          <Entry
            text="实名认证"
            onPress={() => emit('changeAuthmodal', { ModalType: 'Autonym', personDetail })}
          />
        )}
        <Entry text="门店认证" onPress={certifyStore} />
      </View>
    </View>
  );
}

const Entry = (props: { text: string; onPress: () => void }) => (
  <Button type="primary" line size="large" style={styles.entry} {...props} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  entries: { gap: scaleSize(40), paddingTop: scaleSize(120), paddingHorizontal: scaleSize(60) },
  entry: { width: '100%', borderRadius: scaleSize(48) },
});
