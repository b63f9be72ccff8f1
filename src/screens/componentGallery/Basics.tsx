/*
 * Shows headers, buttons, toasts, dialogs, badges and cells in their variants, using fixed sample
 * values. Small local components build the larger groups: `Buttons` repeats one set of props for
 * the known button types, and `Dialogs` keeps the ref and the state its examples need. The toasts
 * and some of the dialogs are opened by static calls and need no element on the page.
 */
import { useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Badge } from '@/component/zvComponent/Badge';
import { Button, type ButtonProps, typeMap } from '@/component/zvComponent/Button';
import { Cell } from '@/component/zvComponent/forms/Cell';
import { AppImages } from '@/component/zvComponent/images';
import { Divider, Line } from '@/component/zvComponent/Line';
import { AlertDialog } from '@/component/zvComponent/overlays/AlertDialog';
import { CallPhoneDialog } from '@/component/zvComponent/overlays/CallPhoneDialog';
import { Dialog, type DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { scaleSize } from '@/utils/ScreenUtil';
import { Example } from './Example';

/**
 * Read from `typeMap`, so a type added there appears in every row of buttons. The cast is needed
 * because `Object.keys` is typed as returning plain strings.
 */
const types = Object.keys(typeMap) as (keyof typeof typeMap)[];

export default function Basics() {
  // The badge values 1, 10 and 100 show the badge with one, two and three digits.
  return (
    <ScrollView>
      <Headers />
      <Example title="Button">
        <Buttons />
        <Buttons line />
        <Buttons size="small" icon={AppImages.phoneCallIcon} />
        <Buttons disabled />
      </Example>
      <Example title="Toast">
        <View style={styles.row}>
          <Button
            text="文字"
            onPress={() => Toast.show('报备单已经提交，请耐心等待案场人员审核后再联系客户')}
          />
          <Button text="成功" onPress={() => Toast.success()} />
          <Button text="失败" onPress={() => Toast.fail()} />
          <Button
            text="加载"
            onPress={() => {
              Toast.zvLoading();
              // Plays the part of a task that ends after two seconds; the loading toast is cleared
              // then.
              setTimeout(Toast.clear, 2000);
            }}
          />
        </View>
      </Example>
      <Dialogs />
      <Example title="Badge">
        <View style={styles.row}>
          {[1, 10, 100].map((value) => (
            <Badge key={value} value={value} />
          ))}
        </View>
      </Example>
      <Example title="Cell, Line, Divider">
        <Cell
          title="楼盘"
          content="苏州湾太湖新城一号院景观叠墅三期样板示范区预售"
          icon={AppImages.arrowRightIcon}
        />
        <Line />
        <Divider text="没有更多了" />
      </Example>
    </ScrollView>
  );
}

/**
 * `type` comes after the spread, so it wins over a `type` in `props` and the row still shows each
 * type once. The other props apply to the whole row.
 */
const Buttons = (props: ButtonProps) => (
  <View style={styles.row}>
    {types.map((type) => (
      <Button key={type} {...props} type={type} />
    ))}
  </View>
);

/**
 * The three cases are a long title next to a right-hand text, two icons on the right, and a text
 * in place of the left icon together with both text and icon on the right.
 */
const Headers = () => (
  <Example title="PageHeader">
    <PageHeader title="一个很长很长的页面标题不会挤到两边" rightTitle="查看日志" />
    <PageHeader title="标题" rightIcon={AppImages.searchIcon} rightIconExtro={AppImages.add} />
    <PageHeader
      title="标题"
      showLeftIcon={false}
      leftTitle="取消"
      graphicMixed
      rightTitle="筛选"
      rightIcon={AppImages.filter}
    />
  </Example>
);

/**
 * Shows different ways to open a dialog: a static call, a placed element opened through its ref,
 * and an element whose visibility is held in state.
 */
function Dialogs() {
  // Null until the dialog is mounted, hence the optional call in `onPress`.
  const placed = useRef<DialogHandle>(null);
  // The dialog's visibility is controlled from here, so `onClose` has to set this back to false
  // for the dialog to disappear.
  const [isAsking, setAsking] = useState(false);
  return (
    <Example title="Dialog">
      <View style={styles.row}>
        <Button
          text="提示"
          onPress={() =>
            Dialog.show({ title: '提示', content: '账号暂无系统登录权限，等待平台人事分配账号权限' })
          }
        />
        <Button text="放置" onPress={() => placed.current?.open()} />
        <Button text="询问" onPress={() => setAsking(true)} />
        <Button text="电话" onPress={() => CallPhoneDialog.callPhoneClick('13800000001')} />
      </View>
      <Dialog ref={placed} type="confirm" content="请前往设置中打开定位权限" />
      <AlertDialog
        type="confirm"
        modalVisible={isAsking}
        content="信息没有保存，确认退出吗？"
        onClose={() => setAsking(false)}
      />
    </Example>
  );
}

/**
 * `flexWrap` moves buttons that don't fit to a further line instead of squeezing them or running
 * off the screen.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(16), padding: scaleSize(16) },
});
