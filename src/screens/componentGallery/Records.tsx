/*
 * Shows the building blocks of record pages in five parts: rows, cards, a list for picking many, a
 * timeline and a rejection form. The name in `shown` selects a component from `parts`, and
 * switching mounts a fresh one, so picks are lost on leaving. The data is made up in this module,
 * with long names, empty values and absent fields to try the layouts. Handlers answer with toasts
 * or change local state.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DayTimeline } from '@/component/records/DayTimeline';
import { PickManyList } from '@/component/records/PickManyList';
import { RecordCard } from '@/component/records/RecordCard';
import { RecordRows } from '@/component/records/RecordRows';
import { RejectReason } from '@/component/records/RejectReason';
import { tagColors } from '@/component/records/Tag';
import { Button } from '@/component/zvComponent/Button';
import { InfoRow } from '@/component/zvComponent/forms/InfoRow';
import { Line } from '@/component/zvComponent/Line';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { withCertification } from '@/core/grants';
import { usePagedList } from '@/core/lists/usePagedList';
import { DateUtil } from '@/utils/DateUtil';
import { showTakeLookStatus, takeLookStatusColor } from '@/utils/orderStatus';
import { scaleSize } from '@/utils/ScreenUtil';
import { statusColors } from '@/utils/statusColors';
import { BACKGROUND_COLOR, TEXT_COLOR, THEME_COLOR } from '@/utils/ThemeTokens';
import { Example } from './Example';

/**
 * Long on purpose in use: it fills rows and card titles next to short values.
 */
const LONG_NAME = '苏州湾太湖新城一号院景观叠墅三期样板示范区';
const LONG_ADDRESS = '江苏省苏州市吴江区太湖新城开平路与夏蓉街交汇处东南侧苏州湾一号院营销中心一层';
const BLUE = TEXT_COLOR.TEXT_BLUE_VV_COLOR;

/**
 * The components are function declarations, which are hoisted, so the table can stand above them.
 * Its keys are the tab labels, in this order.
 */
const parts = { 信息行: Rows, 卡片: Cards, 多选: Picks, 时间线: Timeline, 驳回: Rejection };
type Part = keyof typeof parts;

export default function Records() {
  const [shown, show] = useState<Part>('信息行');
  // The capital letter matters: JSX takes a lower-case tag for a built-in element, not for a
  // variable.
  const Shown = parts[shown];
  return (
    <View style={styles.page}>
      <View style={styles.tabs} role="tablist">
        {(Object.keys(parts) as Part[]).map((part) => (
          <Pressable key={part} role="tab" style={styles.tab} onPress={() => show(part)}>
            <Text style={part === shown && styles.shown}>{part}</Text>
          </Pressable>
        ))}
      </View>
      <Shown />
    </View>
  );
}

/**
 * The rows mix plain objects, a nested array that groups two of them, and a `Line` element, which
 * needs a key because it sits in an array. Empty, null and absent values all occur. `call: true`
 * goes with a full number in `value`; where the shown number is masked, `call` carries the number
 * itself.
 */
function Rows() {
  return (
    <WatermarkView>
      <ScrollView>
        <Example title="RecordRows">
          <RecordRows
            rows={[
              { label: '报备单号', value: 'BB20260801000001', copy: true },
              { label: '楼盘名称', value: LONG_NAME },
              { label: '楼盘地址', value: LONG_ADDRESS, lines: 2 },
              { label: '代理商渠道', value: '苏州工业园区星湖房产经纪有限公司', color: BLUE, lines: 10 },
              { label: '备注', value: '' },
              [
                { label: '开盘', value: '2026-05-01' },
                { label: '交房', value: null },
              ],
              <Line key="people" />,
              {
                label: '报备人姓名',
                value: '欧阳明月阿卜杜热合曼艾合买提江买买提',
                tag: { text: '报备人', ...tagColors.role },
              },
              { label: '报备电话', value: '13800000001', color: THEME_COLOR, copy: true, call: true },
              { label: '客源电话', value: '139****0002', color: THEME_COLOR, call: '13900000002' },
              { label: '案场电话', value: '', copy: true, call: true },
              { label: '意愿', value: '高', stars: 3 },
              { label: '认购状态', value: '待审核', color: BLUE, onPress: () => Toast.show('认购详情') },
              { label: '渠道公司', value: '只有获授权的用户可见', grant: 'stateMentShowCompanyName' },
            ]}
          />
        </Example>
        <Example title="RecordRows muted">
          <RecordRows muted rows={[{ label: '楼盘名称', value: LONG_NAME }, { label: '认购金额' }]} />
        </Example>
        <Example title="InfoRow">
          <InfoRow title={['楼盘状态', '楼盘价格']} content={['在售']} />
        </Example>
        <Certification />
      </ScrollView>
    </WatermarkView>
  );
}

/**
 * The wrapper is applied while rendering, and the function it returns, not the toast, is the
 * button's handler.
 */
function Certification() {
  return (
    <Example title="withCertification">
      <Button text="分享" onPress={withCertification(() => Toast.show('分享楼盘'))} />
    </Example>
  );
}

/**
 * Text and colour come from the same number, so they can't drift apart.
 */
const statusTag = (status: number) => ({
  text: showTakeLookStatus(status),
  color: takeLookStatusColor(status),
});

/**
 * The cards go from full to sparse. The first has a long title, a two-line address and two
 * actions; the second is muted, with a stamp and a reason. The third has no title, a row without a
 * value and a row whose value is 0, which a plain truth test would take for empty.
 */
function Cards() {
  return (
    <WatermarkView>
      <ScrollView contentContainerStyle={styles.cards}>
        <RecordCard
          title={LONG_NAME}
          tag={statusTag(1)}
          rows={[
            { label: '报备单号', value: 'BB20260801000001', copy: true },
            { label: '客源', value: '陈先生 138****0001' },
            { label: '楼盘地址', value: LONG_ADDRESS, lines: 2 },
          ]}
          actions={[
            { text: '录复访', plain: true, onPress: () => Toast.show('录复访') },
            { text: '查看带看单', onPress: () => Toast.show('查看带看单') },
          ]}
          onPress={() => Toast.show('详情')}
        />
        <RecordCard
          title="园区星湖公馆"
          tag={statusTag(2)}
          muted
          stamp="驳回"
          rejectReason="客户电话号码与实际到访客户不一致，请核实后重新提交报备信息"
          rows={[
            { label: '报备单号', value: 'BB20260801000002', copy: true },
            { label: '成交门店', value: '星湖街一店' },
          ]}
        />
        <RecordCard
          tag={{ text: '带看审核', ...statusColors.pending }}
          rows={[{ label: '报备单号' }, { label: '金额', value: 0 }]}
        />
      </ScrollView>
    </WatermarkView>
  );
}

/**
 * The remainder is 0 at positions 0, 5, 10, 15 and 20, so those get the long name and the others
 * the short one. Only position 1, which has id 2, is not open and so can't be picked.
 */
const awards = Array.from({ length: 23 }, (_, position) => ({
  id: position + 1,
  estate: position % 5 ? `星湖公馆${position + 1}期` : `${LONG_NAME}${position + 1}`,
  number: `BB2026080100${String(position + 1).padStart(4, '0')}`,
  isOpen: position !== 1,
}));

/**
 * The picks and the picking mode live here, and `PickManyList` reports changes through `onPick`.
 * In `renderRow` the list's own props are spread last, so they win over the card's `onPress` when
 * they include one. `refuse` yields `false` until fifteen others are held, then the message.
 */
function Picks() {
  const { list } = usePagedList({
    reloadOn: [],
    query: {},
    // Pages count from 1. With a size of 10, page 3 slices from 20 to 30 and gets the last three
    // awards, and 23 / 10 rounds up to three pages.
    request: async ({ page, size }) => ({
      data: awards.slice((page - 1) * size, page * size),
      page,
      totalPages: Math.ceil(awards.length / size),
      totalRecords: awards.length,
    }),
    keyOf: ({ id }) => id,
  });
  const [picked, pick] = useState<typeof awards>([]);
  const [isPicking, setPicking] = useState(true);
  // Clears the picks along with the mode, so the next round of picking starts with none.
  const leave = () => {
    pick([]);
    setPicking(false);
  };
  return (
    <WatermarkView>
      <PickManyList
        {...list}
        renderRow={(award, props) => (
          <RecordCard
            title={award.estate}
            rows={[{ label: '报备单号', value: award.number, copy: true }]}
            muted={!award.isOpen}
            onPress={() => setPicking(true)}
            {...props}
          />
        )}
        picked={picked}
        onPick={pick}
        isPicking={isPicking}
        canPick={(award) => award.isOpen}
        refuse={(_, others) => others.length >= 15 && '最多选择15项'}
        canPickAll
        countText={(count) => `已选择${count}个带看`}
        summary={(award) => ({ title: award.estate, detail: award.number })}
        actions={[
          { text: '取消', plain: true, onPress: leave },
          {
            text: '申请',
            // A length of 0 is falsy, so an empty choice asks for a pick instead of reporting a
            // count.
            onPress: () => Toast.show(picked.length ? `申请${picked.length}个` : '请选择带看单'),
          },
        ]}
      />
    </WatermarkView>
  );
}

/**
 * This day and the next constant are worked out once, at module load, and don't move while the
 * program runs.
 */
const today = DateUtil._format(Date.now());
/**
 * Goes back 24 × 3600 × 1000 = 86,400,000 milliseconds.
 */
const yesterday = DateUtil._format(Date.now() - 24 * 3600 * 1000);

/**
 * Order matters for the last event: it has no time and, as its memo says, is to stay with the day
 * before it in the list. Only the first has a phone number, and the last has no role.
 */
const events = [
  {
    createTime: `${today} 10:30:05`,
    userName: '陈晓明',
    role: '经纪人',
    memo: '提交报备单',
    phone: '13800000001',
  },
  {
    createTime: `${today} 09:00:00`,
    userName: '欧阳明月阿卜杜热合曼艾合买提江',
    role: '案场',
    memo: LONG_ADDRESS,
  },
  { createTime: `${yesterday} 18:20:00`, userName: '李红', role: '新房财务', memo: '审核通过' },
  { createTime: '2026-01-03 08:00:00', userName: '王强', role: '经纪人', memo: '录入客源' },
  { createTime: null, userName: '系统', memo: '没有时间的记录留在前一天' },
];

/**
 * `describe` turns an event into the fields of the timeline, so the events can keep their own
 * names. Absent roles and phones pass through as `undefined`.
 */
function Timeline() {
  return (
    <WatermarkView>
      <DayTimeline
        data={events}
        refreshState={3}
        describe={(event) => ({
          time: event.createTime,
          name: event.userName,
          tags: [{ text: event.role }],
          text: event.memo,
          phone: event.phone,
        })}
      />
    </WatermarkView>
  );
}

/**
 * `submit` sends nothing itself; it returns a description with the request, the success text and
 * the next step for `RejectReason` to use.
 */
function Rejection() {
  return (
    <RejectReason
      maxLength={20}
      submit={(reason) => ({
        // Resolves with the typed reason itself, so no server is needed.
        request: async () => reason,
        success: '驳回成功',
        delay: 1000,
        staysOnPage: true,
        next: (sent) => Toast.show(`已发送：${sent}`),
      })}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  tabs: { flexDirection: 'row', backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  tab: { flex: 1, height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
  shown: { color: THEME_COLOR },
  cards: { paddingBottom: scaleSize(24) },
});
