/*
 * Demonstrates picture grids, viewers, sheets, a text dialog and a download ring, using pictures
 * drawn in code. Each section is a component with its own state. Some overlays are steered by a
 * state flag, some through a ref handle and some by a static `show` call. One button in the sheets
 * section swaps the whole page for a map-like screen with a snapping sheet.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { SnapSheet, type SnapSheetHandle, SnapSheetScrollView } from '@/component/SnapSheet';
import { Button } from '@/component/zvComponent/Button';
import { CustomerServiceButton } from '@/component/zvComponent/CustomerServiceButton';
import { AppImages } from '@/component/zvComponent/images';
import { BottomSheet } from '@/component/zvComponent/overlays/BottomSheet';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import {
  type DownloadProgressHandle,
  DownloadProgressRing,
} from '@/component/zvComponent/overlays/DownloadProgress';
import { TextInputModal } from '@/component/zvComponent/overlays/TextInputModal';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { FullScreenImageViewer } from '@/component/zvComponent/photos/FullScreenImageViewer';
import { ImagePickerSheet } from '@/component/zvComponent/photos/ImagePickerSheet';
import { ImagePreviewModal } from '@/component/zvComponent/photos/ImagePreviewModal';
import { ImageUploadGrid } from '@/component/zvComponent/photos/ImageUploadGrid';
import { deviceHeight, deviceWidth, scaleSize } from '@/utils/ScreenUtil';
import { Example } from './Example';

/** Draws a different picture for each number, without a server. */
const sample = (number: number, width = 800, height = 600) => {
  // The hue is the number times 67: 1 gives 67, 2 gives 134 and 5 gives 335. Hues are angles, so
  // values past 360 wrap round.
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"><rect width="100%" height="100%" fill="hsl(${number * 67},60%,60%)"/><circle cx="20%" cy="20%" r="40" fill="#fff"/><text x="50%" y="55%" font-size="200" text-anchor="middle" fill="#fff">${number}</text></svg>`;
  // Encoding is needed because the drawing contains `#` and `%`, which have meanings of their own
  // in a URL. The closing `#` starts an empty fragment, so anything appended to the address stays
  // out of the picture data.
  return `data:image/svg+xml,${encodeURIComponent(drawing)}#`;
};
/**
 * The second is tall (600 by 1200) and the third wide (1600 by 400), so the viewers meet several
 * proportions; the others are 800 by 600.
 */
const samples = [sample(1), sample(2, 600, 1200), sample(3, 1600, 400), sample(4), sample(5)];

export default function Photos() {
  // Showing the map unmounts all the sections and drops their state, such as added photos. The
  // early return stands after the only hook, which keeps the order of hooks the same in each
  // render.
  const [isMapShown, setMapShown] = useState(false);
  if (isMapShown) return <MapSheet />;
  return (
    <View style={styles.page}>
      <Download />
      <ScrollView contentContainerStyle={styles.content}>
        <Grids />
        <Viewers />
        <Sheets onShowMap={() => setMapShown(true)} />
        <Reason />
      </ScrollView>
      <CustomerServiceButton />
    </View>
  );
}

/**
 * Both editable grids are controlled: the changed array comes back through `updateCallBack` and
 * goes in again as `imageArray`. The second starts with four pictures of at most six, and its
 * start index 2 goes with the title, which says that the first two (indexes 0 and 1) can't be
 * deleted. The last grid is only for show and takes no callback.
 */
function Grids() {
  const [photos, setPhotos] = useState<string[]>([]);
  const [fixed, setFixed] = useState(samples.slice(0, 4));
  return (
    <>
      <Example title="ImageUploadGrid">
        <ImageUploadGrid
          imageArray={photos}
          limitNum={9}
          updateCallBack={setPhotos}
          containerStyle={styles.grid}
        />
      </Example>
      <Example title="前两张不可删除，裁剪后上传">
        <ImageUploadGrid
          imageArray={fixed}
          limitNum={6}
          ableEditStartIndex={2}
          isPictureClipping
          uploadCenterImage={AppImages.problemAddImg}
          updateCallBack={setFixed}
          containerStyle={styles.grid}
        />
      </Example>
      <Example title="只读">
        <ImageUploadGrid imageArray={samples} isOnlyShow containerStyle={styles.grid} />
      </Example>
    </>
  );
}

/**
 * The preview modal is mounted here and opened through its ref, while the full-screen viewer is
 * called without being mounted here. 全屏 starts at index 1, the empty entry between two samples,
 * and 失败 passes a path of its own in place of a sample.
 */
function Viewers() {
  const preview = useRef<DialogHandle>(null);
  return (
    <Example title="图片预览">
      <View style={styles.row}>
        <Button text="预览" onPress={() => preview.current?.open()} />
        <Button
          text="全屏"
          onPress={() =>
            FullScreenImageViewer.show({ sourceImgArr: [samples[0], '', samples[2]], initIndex: 1 })
          }
        />
        <Button
          text="失败"
          onPress={() => FullScreenImageViewer.show({ sourceImgArr: ['/img/files/missing'] })}
        />
      </View>
      <ImagePreviewModal ref={preview} selectImage={samples} initindex={1} />
    </Example>
  );
}

/**
 * `isOpen` alone records whether the sheet shows. `onClosed` must set it back to false; otherwise
 * it would stay true, and the next press of 标题 would change nothing.
 */
function Sheets({ onShowMap }: { onShowMap: () => void }) {
  const [isOpen, setOpen] = useState(false);
  return (
    <Example title="底部弹层">
      <View style={styles.row}>
        <Button text="标题" onPress={() => setOpen(true)} />
        <Button text="地图" onPress={onShowMap} />
        <Button
          text="自选"
          onPress={() =>
            ImagePickerSheet.show({
              modalBtnArr: [{ text: '查看大图', onPress: () => ImagePickerSheet.hide() }],
            })
          }
        />
      </View>
      <BottomSheet
        isOpen={isOpen}
        onClosed={() => setOpen(false)}
        title="一个很长很长很长很长的弹层标题不会挤到关闭按钮"
        footer={
          <View style={styles.row}>
            <Button type="primary" style={styles.wide} onPress={() => setOpen(false)} />
          </View>
        }
      >
        <ScrollView>
          <Text style={styles.text}>{'内容决定高度。\n'.repeat(12)}</Text>
        </ScrollView>
      </BottomSheet>
    </Example>
  );
}

/**
 * The buttons pass their own index to `snapTo`, so their order must match `snapPoints`: 0 is half
 * the device height, 1 is `scaleSize(320)` and 2 is zero. The initial index 2 therefore starts the
 * sheet at height zero.
 */
function MapSheet() {
  const sheet = useRef<SnapSheetHandle>(null);
  const [events, setEvents] = useState<string[]>([]);
  // Called while rendering, it returns the handler that later adds the event. The updater form
  // builds on the latest list, so two events in one batch are both kept.
  const note = (event: string) => () => setEvents((earlier) => [...earlier, event]);
  return (
    <View style={styles.map}>
      <View style={styles.row}>
        {['最高', '中间', '关闭'].map((text, index) => (
          <Button key={text} size="small" text={text} onPress={() => sheet.current?.snapTo(index)} />
        ))}
      </View>
      <Text style={styles.text}>{events.join(' ')}</Text>
      <SnapSheet
        ref={sheet}
        snapPoints={[deviceHeight * 0.5, scaleSize(320), 0]}
        initialIndex={2}
        onOpenStart={note('开始打开')}
        onOpenEnd={note('到顶')}
        onCloseStart={note('离开顶部')}
        onCloseEnd={note('已关闭')}
      >
        <SnapSheetScrollView>
          <Text style={styles.text}>{'周边楼盘\n'.repeat(60)}</Text>
        </SnapSheetScrollView>
      </SnapSheet>
    </View>
  );
}

/**
 * No text is kept here: it arrives as the argument of `commitFunc`. The same ref opens the dialog
 * and, on commit, closes it.
 */
function Reason() {
  const reason = useRef<DialogHandle>(null);
  return (
    <Example title="TextInputModal">
      <View style={styles.row}>
        <Button text="驳回" onPress={() => reason.current?.open()} />
      </View>
      <TextInputModal
        ref={reason}
        title="驳回原因"
        placeholder="请输入驳回原因"
        maxNumber={200}
        commitFunc={(text) => {
          reason.current?.close();
          Toast.show(text);
        }}
      />
    </Example>
  );
}

/**
 * The ring gets no progress value from here; the buttons start and end it through its handle. The
 * optional calls do nothing while the ring is not mounted.
 */
function Download() {
  const ring = useRef<DownloadProgressHandle>(null);
  return (
    <>
      <DownloadProgressRing ref={ring} />
      <View style={styles.row}>
        <Button size="small" text="下载" onPress={() => ring.current?.startProgress()} />
        <Button size="small" text="完成" onPress={() => ring.current?.endMove()} />
      </View>
    </>
  );
}

/**
 * `wide` is the device width less `scaleSize(32)`, which is the left and right padding of `row`,
 * so the sheet's footer button fills its row. Change the two together.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: scaleSize(200) },
  grid: { paddingHorizontal: scaleSize(24) },
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(16), padding: scaleSize(16) },
  wide: { width: deviceWidth - scaleSize(32) },
  text: { padding: scaleSize(24), lineHeight: scaleSize(48) },
  map: { flex: 1, backgroundColor: '#DDE8D8', overflow: 'hidden' },
});
