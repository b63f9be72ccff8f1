/*
 * Shows the success picture and one button whose label and target depend on whether a store must
 * still be certified. `AutonymAuth` renders it in place of its form once the status is certified,
 * so it has its own page header. The flag is read at the first render and then kept.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/zvComponent/Button';
import { AppImages } from '@/component/zvComponent/images';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { NavigationService } from '@/core/NavigationService';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** Says that the identity is certified, and leads on to the store's certification or the login. */
export function Certified(props: { mustBindStore: boolean }) {
  // A late record doesn't change the button, as the user may be pressing it.
  const [mustBindStore] = useState(props.mustBindStore);
  // Label and target read the same `mustBindStore`, so they can't disagree: `true` gives the store
  // step and opens `StoreAuth`, `false` gives the return to the login.
  return (
    <View style={styles.page}>
      <PageHeader title="实名认证" />
      <View style={styles.content}>
        <Image source={AppImages.successImage} style={styles.picture} />
        <Text style={styles.text}>认证成功</Text>
        <Button
          type="primary"
          line
          size="large"
          style={styles.next}
          text={mustBindStore ? '下一步门店认证' : '返回登录'}
          onPress={() =>
            mustBindStore ? NavigationService.goPage({}, 'StoreAuth') : NavigationService.openLoginPage()
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  content: { alignItems: 'center', paddingTop: scaleSize(140) },
  picture: { width: scaleSize(160), height: scaleSize(160) },
  text: {
    marginTop: scaleSize(40),
    marginBottom: scaleSize(100),
    fontSize: TEXT_FONTSIZE.TEXT_20_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  next: { width: scaleSize(400), borderRadius: scaleSize(48) },
});
