/*
 * Lets the user search for an agent and assign the customers from the route params to that agent.
 * `useWaiting` keeps track of which of those customers can still be assigned, and only their ids
 * are sent. If an assignment fails, the customers are checked again, and those already gone are
 * dropped from the selection. Customers who were assigned, here or elsewhere, are reported with
 * `reloadCustomerPool`, so that listeners can update.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SearchField } from '@/component/SearchField';
import { FittedText } from '@/component/zvComponent/FittedText';
import { NO_VALUE_TEXT } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { RefreshListView } from '@/component/zvComponent/lists/RefreshListView';
import { Toast } from '@/component/zvComponent/overlays/Toast';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { SeparatorLine } from '@/component/zvComponent/SeparatorLine';
import { Touchable } from '@/component/zvComponent/Touchable';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { emit } from '@/core/events';
import { useParams } from '@/core/hooks';
import { usePagedList } from '@/core/lists/usePagedList';
import { NavigationService } from '@/core/NavigationService';
import { notices } from '@/core/notices';
import { runAction } from '@/core/runAction';
import { CustomerPoolApi } from '@/data/customer/pool/CustomerPoolApi';
import type { PoolAgentItem } from '@/data/customer/pool/types';
import { Image } from '@/platform/Image';
import { normalizeKeyword } from '@/utils/normalizeInput';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { useWaiting } from './useWaiting';

/** Assigns the customers in the params to an agent of their store. */
export default function CustomerAgent() {
  // Needed only to tell whether this page is in front when a late check answers.
  const navigation = useNavigation();
  const { storeId, customers = [] } = useParams('CustomerAgent');
  // Runs when customers turn out to be gone. With A gone and B left, a message names A and the
  // page stays for B. With nobody left, the page closes, but only while it is in front, since
  // going back would otherwise leave a different page.
  const { waiting, check } = useWaiting(customers, (gone, left) => {
    // A question about the former customers may have been opened meanwhile.
    if (navigation.isFocused()) notices.dialog.hide();
    // Sent whether or not the page is in front, because the pool is outdated in either case.
    emit('reloadCustomerPool', { customerIds: gone.map(({ id }) => id) });
    if (left.length) Toast.add(`${gone.map(({ name }) => name).join('、')}已被分配，不再选中`);
    else if (navigation.isFocused()) NavigationService.goBack();
  });
  // Derived on each render, so the next assignment leaves out customers found to be gone.
  const customerIds = waiting.map(({ id }) => id);
  const [name, setName] = useState('');
  // Searches while the user types: `debounced` limits the requests, and the query holds the
  // normalised name rather than the raw text. The store id keeps the results to that store's
  // agents.
  const { list } = usePagedList({
    reloadOn: ['customers', 'people'],
    query: { name: normalizeKeyword(name), storeId },
    keyword: name,
    debounced: true,
    size: 15,
    request: CustomerPoolApi.customerPoolAgentList,
    keyOf: ({ agentId }) => agentId,
  });
  // The agent last sent in a request. It also goes to the list as `extraData`, because the row
  // items themselves don't change when the tick moves.
  const [chosen, choose] = useState<string>();

  // Asks first, then sends. The page goes back only after success, so after a failure the user can
  // pick another agent.
  const assignTo = ({ agentId }: PoolAgentItem) =>
    runAction({
      question: '是否将客源分配给该经纪人',
      loading: '分配中...',
      request: () => {
        // Marks the row when the request starts, not on the tap, so a declined question leaves the
        // tick where it was.
        choose(agentId);
        return CustomerPoolApi.customerPoolDistributeAgent({ agentId, customIds: customerIds }).catch(
          (failure) => {
            // `check` sends a request for each customer, so it only runs after a failure.
            check();
            // Thrown again so that `runAction` still sees a failure. Swallowing it here would lead
            // to the success message and the step back. `check` isn't awaited, so the failure
            // isn't held up by it.
            throw failure;
          },
        );
      },
      success: '分配成功',
      failure: '分配失败',
      // Covers the customers just assigned; those found to be gone were already reported by the
      // `useWaiting` callback.
      onSuccess: () => emit('reloadCustomerPool', { customerIds }),
      next: NavigationService.goBack,
    });
  return (
    <View style={styles.page}>
      <PageHeader title="客源分配" />
      <WatermarkView>
        <SearchField text={name} onChangeText={setName} placeholder="请输入经纪人姓名、手机号、系统号" />
        <View style={styles.row}>
          {['姓名', '手机号', '系统号'].map((title) => (
            <Text key={title} style={[styles.cell, styles.title]}>
              {title}
            </Text>
          ))}
        </View>
        <RefreshListView
          {...list}
          loaderSkeletonType="estateProgressInfo"
          extraData={chosen}
          renderItem={({ item }) => (
            <AgentRow {...item} isChosen={item.agentId === chosen} onPress={() => assignTo(item)} />
          )}
        />
      </WatermarkView>
    </View>
  );
}

/**
 * The agent's own fields are spread into the props, so the row needs no `item`.
 */
interface AgentRowProps extends PoolAgentItem {
  isChosen: boolean;
  onPress: () => void;
}

/**
 * Three equal columns matching the header above the list. The name is cut to one line, and a
 * missing phone or code shows `NO_VALUE_TEXT`.
 */
const AgentRow = ({ agentName, phone, userCode, isChosen, onPress }: AgentRowProps) => (
  <Touchable onPress={onPress} accessibilityRole="button">
    <SeparatorLine />
    <View style={[styles.row, styles.agent]}>
      <Text style={styles.cell} numberOfLines={1}>
        {agentName}
      </Text>
      <FittedText style={styles.cell}>{phone || NO_VALUE_TEXT}</FittedText>
      <FittedText style={styles.cell}>{userCode || NO_VALUE_TEXT}</FittedText>
      {isChosen && (
        <View style={styles.chosen}>
          <Image source={AppImages.themeChecked} accessibilityLabel="已选择" style={styles.tick} />
        </View>
      )}
    </View>
  </Touchable>
);

/**
 * `chosen` is positioned absolutely, so the tick appears without shifting the columns. Header and
 * rows share `row` and `cell`, which keeps them aligned.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  row: {
    height: scaleSize(72),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
  },
  agent: { height: scaleSize(96) },
  cell: {
    flex: 1,
    paddingRight: scaleSize(16),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
  chosen: { position: 'absolute', right: scaleSize(16) },
  tick: { width: scaleSize(40), height: scaleSize(40) },
});
