/*
 * Leads the user through up to two steps, the identity and then the store, and opens the matching
 * prompt through app events. The record from the route is shown first and is replaced whenever
 * `reload` finds a newer one, after a certification or a change of `people`. Its `status` and
 * `toBindStore` decide which steps appear and what they do. The page asks for the certification as
 * soon as it mounts, and closes the prompt when it unmounts.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { AppStorage } from '@/core/AppStorage';
import { emit } from '@/core/events';
import { useAppEvent, useHardwareBack, useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useReloadOnChange } from '@/core/visibility';
import { CertificationApi, PERSON_CERTIFIED } from '@/data/login/CertificationApi';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';

/** For users whose identity or store isn't certified yet. */
export default function LoadingApp() {
  const params = useParams('LoadingApp');
  // The route's params don't change when the record is reloaded, so the current record lives in
  // this state.
  const [personDetail, setPersonDetail] = useState(params.personDetail);
  const isCertified = personDetail.status === PERSON_CERTIFIED;

  // An effect event reads the current `params` without being a dependency, so the prompt opens on
  // mount and not again when the params change.
  const askAtOnce = useEffectEvent(() => emit('changeAuthmodal', params));
  useEffect(() => {
    askAtOnce();
    // Otherwise, the prompt to certify could still open after the user has left this page.
    return () => emit('closeAuthmodal');
  }, []);
  // A failed request or a missing record keeps the one on screen, so the steps don't fall back to
  // an earlier state.
  const reload = async () => {
    const userId = AppStorage.get('userId');
    const record = await CertificationApi.certifiedPersonDetail({ userId }).catch(() => null);
    if (record) setPersonDetail(record);
  };
  useAppEvent('refreshAuthDetail', reload);
  useReloadOnChange(['people'], reload);
  // Blocks the back button, also on the pages opened from here.
  useHardwareBack(() => {
    // Back closes an open prompt; returning `true` marks the press as handled, so the page isn't
    // left.
    emit('closeAuthmodal');
    return true;
  });

  // The store's step stays pressable before the identity is certified, but then just explains what
  // has to come first.
  const certifyStore = () => {
    if (isCertified) emit('changeAuthmodal', { ModalType: 'Store' });
    else Toast.show('未进行实名认证，请先实名');
  };
  // There are three cases. An uncertified user sees both steps, with the first highlighted; a
  // certified one who must bind a store sees step 2 for the store; a certified one without that
  // duty sees step 2 as the way back to the login.
  return (
    <View style={styles.page}>
      <PageHeader title="待认证" />
      <Image
        source={isCertified ? AppImages.storeImage : AppImages.autonymImage}
        style={styles.picture}
        contentFit="contain"
      />
      <View style={styles.entries}>
        {!isCertified && (
          <>
            <View style={styles.way} />
            <Entry
              step={1}
              isNext
              text="实名认证"
              onPress={() => emit('changeAuthmodal', { ModalType: 'Autonym', personDetail })}
            />
          </>
        )}
        {isCertified && !personDetail.toBindStore ? (
          <Entry step={2} isNext text="返回登录" onPress={NavigationService.openLoginPage} />
        ) : (
          <Entry step={2} isNext={isCertified} text="门店认证" onPress={certifyStore} />
        )}
      </View>
    </View>
  );
}

interface EntryProps {
  step: number;
  /**
   * Colours the step's number as the one to do now; it doesn't disable the button.
   */
  isNext: boolean;
  text: string;
  onPress: () => void;
}

/**
 * `text` and `onPress` reach the button through the rest props, so a new field in `EntryProps`
 * would be passed on to it, too.
 */
const Entry = ({ step, isNext, ...button }: EntryProps) => (
  <View style={styles.entry}>
    <View style={[styles.step, isNext && styles.next]}>
      <Text style={styles.number}>{step}</Text>
    </View>
    <View style={styles.wide}>
      <Button type="primary" line size="large" style={styles.button} {...button} />
    </View>
  </View>
);

/**
 * Shared by the buttons and the line between the steps. Before scaling, the line starts 48 below
 * the top, ends 48 above the bottom and stands 22 from the left, so it joins the centres of the
 * two number circles.
 */
const HEIGHT = scaleSize(96);
const STEP = scaleSize(44);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  picture: { alignSelf: 'center', width: scaleSize(360), height: scaleSize(300), marginTop: scaleSize(80) },
  entries: { gap: scaleSize(40), marginTop: scaleSize(60), marginHorizontal: scaleSize(60) },
  entry: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24) },
  /** The line between the two steps. */
  way: {
    position: 'absolute',
    top: HEIGHT / 2,
    bottom: HEIGHT / 2,
    left: STEP / 2,
    width: 1,
    backgroundColor: TEXT_COLOR.TEXT_X_COLOR,
  },
  step: {
    width: STEP,
    height: STEP,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: STEP / 2,
    backgroundColor: TEXT_COLOR.TEXT_X_COLOR,
  },
  next: { backgroundColor: THEME_COLOR },
  number: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  wide: { flex: 1 },
  button: { width: '100%', height: HEIGHT, borderRadius: HEIGHT / 2 },
});
