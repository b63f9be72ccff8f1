import { type ReactElement, useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import type { ListTab } from '@/component/lists/FilteredTabs';
import { PickBar } from '@/component/records/PickBar';
import { Dialog } from '@/component/zvComponent/layers/Dialog';
import { Toast } from '@/component/zvComponent/layers/Toast';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import type { PartnerKind } from '@/state/company/lists';
import type { CompanyListItem } from '@/state/company/types';
import { useSlice } from '@/store/appStore';
import type { AuthorityKey } from '@/utils/authority';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

export interface PartnerTab {
  kind: PartnerKind;
  title: string;
  /** What the rows are. */
  word: string;
  /** Several of them can be given to another specialist. */
  changeGrant: AuthorityKey;
  renderCard: (item: CompanyListItem, pick: Pick | undefined) => ReactElement;
  empty?: ReactElement;
  widen?: () => void;
}

export interface Pick {
  picked: boolean;
  onPress: () => void;
}

/** A tab of partners. Its rows can be picked, to give them all to another specialist. */
export function usePartnerTab(tab: PartnerTab): ListTab<PartnerKind, CompanyListItem> {
  const { kind, title, word, renderCard, empty, widen } = tab;
  const canChange = useGrants()(tab.changeGrant);
  const rows = useSlice('company')[`${kind}ListData`];
  /** There while rows are being picked. They stay picked when the list no longer holds them. */
  const [picked, setPicked] = useState<CompanyListItem[]>();

  const stop = () => setPicked(undefined);
  const cancel = () => {
    if (!picked?.length) return stop();
    Dialog.show({
      type: 'confirm',
      title: '提示',
      content: `列表存在选中了${word}，需要更换外渠信息，确认取消批量操作状态吗？`,
      rightText: '确认',
      onConfirm: () => {
        Dialog.hide();
        stop();
      },
    });
  };
  const change = () => {
    if (!picked?.length) return Toast.show(`请先选中需要更换外渠的${word}`);
    NavigationService.goPage(
      {
        enterFromList: true,
        enterFromCompany: kind === 'company',
        storeIds: picked.map(({ id }) => id),
        channelCallBack: stop,
      },
      'ChannelSpecialist',
    );
  };
  const pickOf = (item: CompanyListItem) => {
    const others = picked?.filter(({ id }) => id !== item.id) ?? [];
    const isPicked = others.length < (picked?.length ?? 0);
    return { picked: isPicked, onPress: () => setPicked(isPicked ? others : [...others, item]) };
  };

  return {
    title,
    kind,
    empty,
    widen,
    skeleton: 'estateOperationList',
    renderCard: (item) => renderCard(item, picked && pickOf(item)),
    note: (closePanel) =>
      canChange &&
      (picked ? (
        <>
          <BarText text="取消" isBlue onPress={cancel} />
          <BarText text="全选" onPress={() => setPicked(rows)} />
        </>
      ) : (
        <BarText
          text="批量更换外渠"
          isBlue
          onPress={() => {
            closePanel();
            setPicked([]);
          }}
        />
      )),
    bottomBar: picked && (
      <PickBar
        picked={picked}
        onPick={setPicked}
        countText={(count) => `已选择${count}${word}`}
        summary={({ name, address }) => ({ title: name, detail: address })}
        actions={[{ text: '更换外渠', onPress: change }]}
      />
    ),
  };
}

const BarText = ({ text, isBlue, onPress }: { text: string; isBlue?: boolean; onPress: () => void }) => (
  <Pressable
    onPress={onPress}
    accessibilityRole="button"
    style={({ pressed }) => [styles.touch, pressed && styles.pressed]}
  >
    <Text style={[styles.text, isBlue && styles.blue]}>{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  touch: { height: scaleSize(84), paddingHorizontal: scaleSize(16), justifyContent: 'center' },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  blue: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
});
