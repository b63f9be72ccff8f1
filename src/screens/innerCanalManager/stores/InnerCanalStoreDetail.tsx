/*
 * Loads a store by its id and shows its state, facts, people and latest note. `RecordPage` gets
 * the result and calls the functions for actions and content with the loaded store, so `Facts` and
 * `LatestNote` can rely on having one. A single action is offered at the bottom of the logic:
 * writing a note or changing the operator, depending on the user's grants. Both lead to other
 * screens that receive the store's id.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordPage } from '@/component/records/RecordPage';
import { RecordRows } from '@/component/records/RecordRows';
import { RecordStatus } from '@/component/records/RecordStatus';
import { Section } from '@/component/records/Section';
import { Tag, tagColors } from '@/component/records/Tag';
import { offerCall } from '@/component/useCall';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { NavigationService } from '@/core/NavigationService';
import { useRecord } from '@/core/useRecord';
import { InnerCanalStoreApi } from '@/data/innerCanalManager/stores/InnerCanalStoreApi';
import type { InnerCanalStoreRecord } from '@/data/innerCanalManager/stores/types';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { regionOf, StoreState } from './storeTexts';

/** A store, its manager and operator, and its latest note. */
export default function InnerCanalStoreDetail() {
  const { id } = useParams('InnerCanalStoreDetail');
  // The request function is passed as it is, and the id from the parameters identifies the record.
  const result = useRecord({ id, request: InnerCanalStoreApi.getStoreDetail });
  // Decides between the two actions. A user who may write notes gets that button and not the one
  // for changing the operator, even if granted both.
  const writesNotes = useGrants()('innerCanalStoreAddFollowBtn');
  return (
    <RecordPage
      title="门店详情"
      result={result}
      actions={(store) => [
        writesNotes
          ? { text: '写跟进', onPress: () => NavigationService.goPage({ id }, 'InnerCanalStoreAddFollow') }
          : {
              text: '更换运营',
              grant: 'innerCanalStoreChangeOperateBtn',
              // Passes the operator along with the id, so the next page can show the present one
              // from the start.
              onPress: () =>
                NavigationService.goPage(
                  { id, operateItem: operatorOf(store) },
                  'InnerCanalStoreChangeOperate',
                ),
            },
      ]}
    >
      {(store) => (
        <ScrollPage style={styles.page} contentContainerStyle={styles.sections}>
          <Facts store={store} />
          <LatestNote store={store} />
        </ScrollPage>
      )}
    </RecordPage>
  );
}

/**
 * Picks the four operator fields, so the parameters of the next page don't carry the whole store
 * record.
 */
const operatorOf = ({
  operateUserId,
  operateUserName,
  operateUserPhone,
  operateUserCode,
}: InnerCanalStoreRecord) => ({ operateUserId, operateUserName, operateUserPhone, operateUserCode });

/**
 * Used for both manager and operator. The number may be missing, and `value` is passed on without
 * a substitute text.
 */
const phoneRow = (phone?: string | null) => ({
  label: '电话',
  value: phone,
  // A function instead of the bare number, so that the call is offered with this page's own
  // question and button text.
  call: () => offerCall(phone, { question: '是否拨打: ', confirmText: '确定' }),
});

/**
 * Three sections below the state: the store, its manager and its operator. Brand, name and address
 * may take up to ten lines, as they can be long, whereas the region is held to one. The coloured
 * tags beside the last two headings tell the two people apart, since their rows have the same
 * labels.
 */
const Facts = ({ store }: { store: InnerCanalStoreRecord }) => (
  <>
    <RecordStatus>
      <StoreState store={store} />
    </RecordStatus>
    <Section title="门店信息">
      <RecordRows
        rows={[
          { label: '品牌', value: store.brandName, lines: 10 },
          { label: '门店名称', value: store.storeName, lines: 10 },
          { label: '区域商圈', value: regionOf(store), lines: 1 },
          { label: '门店地址', value: store.storeAddress, lines: 10 },
          { label: '门店人数', value: store.storeUserCount },
        ]}
      />
    </Section>
    <Section title="负责人信息" action={<Tag text="负责人" {...tagColors.customer} />}>
      <RecordRows rows={[{ label: '姓名', value: store.managerName }, phoneRow(store.managerPhone)]} />
    </Section>
    <Section title="运营信息" action={<Tag text="内渠运营" {...tagColors.role} />}>
      <RecordRows
        rows={[{ label: '姓名', value: store.operateUserName }, phoneRow(store.operateUserPhone)]}
      />
    </Section>
  </>
);

/**
 * Shows the newest note with its writer and date. Without a note, the link to the full list and
 * the line with the writer disappear, and the placeholder text stands in for the message.
 */
function LatestNote({ store }: { store: InnerCanalStoreRecord }) {
  // `storeId` is renamed because the screen with the list of notes expects it as `id`.
  const { storeId: id, latestFollowUpMessage: message } = store;
  return (
    <Section
      title="跟进信息"
      action={
        !!message && (
          <Touchable
            accessibilityRole="button"
            hitSlop={scaleSize(24)}
            style={styles.more}
            onPress={() => NavigationService.goPage({ id }, 'InnerCanalStoreFollowList')}
          >
            <Text style={styles.grey}>查看更多</Text>
            <Image source={AppImages.arrowRightIcon} style={styles.arrow} />
          </Touchable>
        )
      }
    >
      <View style={styles.note}>
        {!!message && (
          <Text style={styles.grey}>
            <Text style={styles.writer}>{store.latestFollowUpUserName || NO_VALUE_TEXT}</Text>
            {`    ${store.latestFollowUpDate ?? ''}`}
          </Text>
        )}
        <Text style={styles.message}>{message || NO_VALUE_TEXT}</Text>
      </View>
    </Section>
  );
}

/**
 * Font size and line height shared by the grey text and the message, so the parts of a note line
 * up.
 */
const text = { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42) };

/**
 * `writer` sets just a colour: it is nested in a `grey` text, and nested text in React Native
 * inherits size and line height from its parent. Moved out of that parent, it would need `text` as
 * well.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  sections: { gap: scaleSize(16), paddingBottom: scaleSize(32) },
  more: { flexDirection: 'row', alignItems: 'center' },
  arrow: { width: scaleSize(32), height: scaleSize(32) },
  note: { padding: scaleSize(24), gap: scaleSize(8) },
  grey: { ...text, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  writer: { color: TEXT_COLOR.TEXT_BLUE_VII_COLOR },
  message: { ...text, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
