/*
 * Lists the account pages and a row that shows the cache's size and clears it. The size is read
 * once on mount. Pressing the row opens a sheet that asks first, and confirming closes the sheet
 * and runs `clear`, which reports the outcome in a toast.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BottomSheet } from '@/component/zvComponent/overlays/BottomSheet';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { Touchable } from '@/component/zvComponent/Touchable';
import { NavigationService } from '@/core/NavigationService';
import { usePageViewWhileMounted } from '@/core/usePageView';
import { appCache } from '@/platform/appCache';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { MineCell } from './MineCell';

/**
 * Divides by 1024 twice and keeps two decimals: 1572864 bytes give "1.50M", and 0 gives "0.00M".
 */
const sizeText = (bytes: number) => `${(bytes / 1024 / 1024).toFixed(2)}M`;

export default function Setting() {
  // In bytes. The row reads "0.00M" until the size has been measured.
  const [cacheDirSize, setCacheDirSize] = useState(0);
  // `onClosed` must set this back to false. Otherwise the next press would set true over true and
  // the sheet wouldn't open again.
  const [isAsking, setAsking] = useState(false);
  usePageViewWhileMounted({ pageName: 'Setting', pageUrl: './mine/setting' });
  useEffect(() => {
    // If the size can't be read, the row stays at zero and the user gets no message.
    appCache.getCacheDirSize().then(setCacheDirSize, () => undefined);
  }, []);

  const clear = async () => {
    // The returned function hides this loading indicator, so it must be kept until the work ends.
    const hideLoading = Toast.zvLoading();
    try {
      await appCache.clearCacheDir();
      // Set without measuring again. It comes after the `await`, so a failed clearing leaves the
      // old size in the row.
      setCacheDirSize(0);
      Toast.show('缓存清除成功');
    } catch {
      Toast.fail('缓存清除失败');
    } finally {
      // Runs after success and failure alike, so the indicator can't stay on screen.
      hideLoading();
    }
  };

  return (
    <View style={styles.page}>
      <PageHeader title="设置中心" />
      <MineCell leftText="修改密码" onPress={() => NavigationService.goPage({}, 'ChangePassword')} />
      <MineCell leftText="关于我们" onPress={() => NavigationService.goPage({}, 'AboutUs')} />
      <MineCell leftText="账号注销" onPress={() => NavigationService.goPage({}, 'CancelWarning')} />
      <MineCell
        leftText="清理缓存"
        rightText={sizeText(cacheDirSize)}
        isShowRightIcon={false}
        onPress={() => setAsking(true)}
      />
      <BottomSheet isOpen={isAsking} onClosed={() => setAsking(false)}>
        {(close) => (
          <>
            <Text style={[styles.row, styles.question]}>确定要清除缓存吗？</Text>
            <SheetButton
              text="确定"
              isDangerous
              onPress={() => {
                // The sheet is told to close before the loading indicator appears. `clear` isn't
                // awaited, which works because it catches a failed clearing itself.
                close();
                clear();
              }}
            />
            <View style={styles.band} />
            <SheetButton text="取消" onPress={close} />
          </>
        )}
      </BottomSheet>
    </View>
  );
}

/**
 * `danger` comes after `row` in the style list, so its colour wins. Without `isDangerous` the
 * entry is undefined, which React Native ignores.
 */
const SheetButton = (props: { text: string; isDangerous?: boolean; onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={props.onPress}>
    <Text style={[styles.row, props.isDangerous && styles.danger]}>{props.text}</Text>
  </Touchable>
);

/**
 * `row` gives the question and the buttons the same height through `lineHeight`. `question` and
 * `danger` override just its font size or colour.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  row: {
    lineHeight: scaleSize(104),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  question: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  danger: { color: TEXT_COLOR.TEXT_RED_VIII_COLOR },
  band: { height: scaleSize(12), backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
});
