/*
 * Displays an estate's notes as a PDF, with the time of their last update and buttons to share and
 * download them. The notes come through the route. Sharing sends a text with the document's
 * address through `useChatShare`, while downloading is left to `downloadNotes`, which records its
 * progress in the store. The page reads that same list back to show a running download, so the two
 * are connected by the store and not by local state.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PdfView } from '@/component/PdfView';
import { RunningDownload } from '@/component/RunningDownload';
import { AppImages } from '@/component/zvComponent/images';
import { shieldTaps } from '@/component/zvComponent/overlays/Overlay';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useParams } from '@/core/hooks';
import type { EstateNotes } from '@/data/house/types';
import { chatShare } from '@/platform/chatShare';
import { Image } from '@/platform/Image';
import { useSlice } from '@/store/appStore';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { downloadKey, downloadNotes } from './notesDownload';

/** The document with an estate's notes for agents. */
export default function EstateNotesDetail() {
  const { noteOutputVO, name } = useParams('EstateNotesDetail');
  // An unchecked cast: the route carries a plain record, so fields such as the name, the address
  // or the update time may be missing.
  const notes = noteOutputVO as EstateNotes;
  // `downloadNotes` adds this key to the list before saving and removes it afterwards. Both sides
  // must build it with `downloadKey`, or the indicator would not match the download. As the list
  // outlives the page, reopening the page during a download shows it as running again.
  const isRunning = useSlice('house').pdfDownLoadList.includes(downloadKey(notes));
  // The notes' own name wins over the name from the route: with no `noteName` and the name "A",
  // the message starts with "A-楼盘笔记：".
  const shareWechat = useChatShare(`${notes.noteName || name}-楼盘笔记：${notes.noteUrl}`);
  return (
    <WatermarkView style={styles.page}>
      <PageHeader
        title="楼盘笔记"
        rightItem={
          <View style={styles.actions}>
            <ShareButton onPress={shareWechat} />
            <PressableIcon
              icon={AppImages.downloadIcon}
              label="下载"
              size={scaleSize(48)}
              onPress={() => downloadNotes(notes, name)}
            />
          </View>
        }
      />
      <RunningDownload isRunning={isRunning} />
      <View style={styles.update}>
        <Text style={styles.badge}>更新时间</Text>
        <Image source={AppImages.clockIcon} style={styles.clock} />
        <Text style={styles.time}>{notes.updateTime}</Text>
      </View>
      <PdfView url={notes.noteUrl} onFailure={() => Toast.fail('加载失败')} />
    </WatermarkView>
  );
}

/**
 * Returns a function that shares `text`. It is created anew on each render, so it uses the current
 * text and the latest result of the installation check.
 */
function useChatShare(text: string) {
  // Stays false until the check has answered, and also if the check fails; in both cases a tap
  // shows the text about the missing app instead of sharing.
  const [isWeChatInstalled, setWeChatInstalled] = useState(false);
  // The empty dependency list runs the check once per mount, so an app installed while the page is
  // open is noticed when the page is opened again.
  useEffect(() => {
    chatShare.isInstalled('text').then(setWeChatInstalled, () => undefined);
  }, []);
  return () => {
    // A double tap would share twice.
    shieldTaps();
    // Comes after `shieldTaps`, so repeated taps are held off for this message too.
    if (!isWeChatInstalled) return Toast.show(chatShare.missingText);
    // A rejected share is swallowed without a message; without the catch it would be an unhandled
    // rejection. Scene 0 is the one `PosterActions` uses for its button for friends.
    chatShare.shareText({ text, scene: 0 }).catch(() => undefined);
  };
}

/**
 * `hitSlop` extends the touch area beyond the small button, which is only 48 design units high.
 */
const ShareButton = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} accessibilityRole="button" hitSlop={scaleSize(20)} style={styles.share}>
    <Image source={AppImages.iconWechat} style={styles.shareIcon} />
    <Text style={styles.shareText}>分享</Text>
  </Touchable>
);

/**
 * The share button's radius is half its height, 24 of 48, which makes its ends round. The badge
 * needs `overflow: 'hidden'`, because iOS doesn't clip a text's background to its rounded corners
 * otherwise. Tabular digits have equal widths, so the time keeps its width as digits change.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  actions: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12), paddingRight: scaleSize(24) },
  share: {
    width: scaleSize(120),
    height: scaleSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(4),
    borderRadius: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_3CB298,
  },
  shareIcon: { width: scaleSize(32), height: scaleSize(32) },
  shareText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_WHITE_VII_COLOR },
  update: {
    height: scaleSize(72),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
  },
  badge: {
    paddingHorizontal: scaleSize(12),
    lineHeight: scaleSize(36),
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: THEME_COLOR,
    backgroundColor: '#FFF1E9',
    borderRadius: scaleSize(4),
    overflow: 'hidden',
  },
  clock: {
    width: scaleSize(36),
    height: scaleSize(36),
    marginLeft: scaleSize(16),
    marginRight: scaleSize(8),
  },
  time: {
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    fontVariant: ['tabular-nums'],
    color: TEXT_COLOR.TEXT_VVV_COLOR,
  },
});
