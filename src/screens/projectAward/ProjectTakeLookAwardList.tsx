/*
 * Lists the award rules of one estate, page by page. `usePagedList` requests the rules for the
 * `houseId` of the route and supplies the data and refresh handlers that are spread into
 * `RefreshListView`. Each row is drawn by `Rule`, which decides from the rule's own flags which
 * prizes to show and hands each amount to `Prize`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { asWritten } from '@/core/comparedFields';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import type { TakeLookAward } from '@/data/house/types';
import { ProjectAwardApi } from '@/data/projectAward/ProjectAwardApi';
import { scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';

/** The awards for viewings of an estate, with their periods. */
export default function ProjectTakeLookAwardList() {
  // Without a `houseId` in the route the query carries an empty string, so the request is still
  // typed correctly.
  const { houseId = '' } = useParams('ProjectTakeLookAwardList');
  // The list is loaded again when awards or orders change, since either is named in `reloadOn`.
  const { list } = usePagedList({
    reloadOn: ['awards', 'orders'],
    query: { houseId },
    request: ProjectAwardApi.getRuleList,
    size: 15,
    // The `id` alone is not relied on to tell rows apart. Rows with the same `id` get different
    // keys if the start or a prize differs: prizes 100 and 200 end the key in `100 200`, prizes
    // 100 and 300 in `100 300`. Two rows must differ in at least one of these four fields.
    keyOf: ({ id, startTime, inPrize, outPrize }) => `${id} ${startTime} ${inPrize} ${outPrize}`,
  });
  return (
    <View style={styles.page}>
      <PageHeader title="带看奖详情" />
      <WatermarkView>
        <Text style={styles.title} role="heading">
          带看奖规则(有效)
        </Text>
        <RefreshListView
          {...list}
          loaderSkeletonType="messageNotice"
          onEndReachedThreshold={0.2}
          isShowProView
          footerEmptyDataComponent={<EmptyState Type="emptyData" TabBar StatesText="该楼盘暂无带看奖" />}
          renderItem={({ item }) => <Rule rule={item} />}
        />
      </WatermarkView>
    </View>
  );
}

/**
 * The label of the second prize depends on the first. With both flags set the lines read 内渠奖金 and
 * 外渠奖金; with only `isShowOutPrize` there is nothing to distinguish, so the line reads just 奖金. A
 * rule without a start time shows 暂无时间 even if it has an end time, while one without an end time
 * shows the start followed by an open ～.
 */
const Rule = ({ rule }: { rule: TakeLookAward }) => (
  <>
    <SeparatorLine type={1} />
    <View style={styles.rule}>
      {!!rule.isShowInPrize && <Prize label="内渠奖金" amount={rule.inPrize} />}
      {!!rule.isShowOutPrize && (
        <Prize label={rule.isShowInPrize ? '外渠奖金' : '奖金'} amount={rule.outPrize} />
      )}
      <Text style={styles.period}>
        有效期：{rule.startTime ? `${rule.startTime}～${rule.endTime ?? ''}` : '暂无时间'}
      </Text>
    </View>
  </>
);

/**
 * A missing or empty amount is shown as 0 元. The `!!` in `Rule` matters for a similar reason: a
 * numeric flag of 0 would otherwise be rendered as a bare 0 outside a Text, which React Native
 * rejects.
 */
const Prize = ({ label, amount }: { label: string; amount: TakeLookAward['inPrize'] }) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.label}>
      <Text style={styles.amount}>{String(asWritten(amount || 0))}</Text> 元
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  title: {
    padding: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  rule: { gap: scaleSize(16), padding: scaleSize(24) },
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'baseline' },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  amount: {
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_RED_VIII_COLOR,
  },
  period: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
