/*
 * Shows an estate under release in tabs: its review, its contract and, for users with the grant,
 * its follow-ups. One array of pages feeds both the strip in the header and the content below, and
 * one selected index keeps them in step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabPages } from '@/component/lists/TabPages';
import { TabStrip } from '@/component/TabStrip';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { useRecord } from '@/core/useRecord';
import { EstateApi } from '@/data/estate/EstateApi';
import { EstateContractInfoTab, useContract } from '@/screens/estate/detail/EstateContractInfoTab';
import { EstateFollowInfoTab } from '@/screens/estate/detail/EstateFollowInfoTab';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { Review } from './Review';

/** An estate's details with their release status, its contract and its follow-ups. */
export default function EstateDetailRevision() {
  const { id, type } = useParams('EstateDetailRevision');
  const granted = useGrants();
  // An index into pages, shared by the strip and the content, so that a tap on a tab and a change
  // of page have the same effect.
  const [selected, setSelected] = useState(0);
  // Loaded here for the contract tab, together with the contract; the review tab makes its own
  // request.
  const estate = useRecord({ id, request: EstateApi.getEstateDetailBaseInfo });
  const contract = useContract(id);
  // Without the grant, the last entry is false and gets filtered out, leaving two tabs. As it
  // comes last, the indexes 0 and 1 stay the same either way.
  const pages = [
    { title: '楼盘信息', content: <Review id={id} type={type} /> },
    {
      title: '合同信息',
      content: <EstateContractInfoTab {...{ id, type }} estate={estate} result={contract} isFullInfo />,
    },
    granted('estateFollowTab') && { title: '跟进信息', content: <EstateFollowInfoTab id={id} /> },
  ].filter((page) => !!page);
  return (
    <View style={styles.page}>
      <PageHeader
        midView={<TabStrip variant="text" items={pages} selected={selected} onSelect={setSelected} />}
      />
      <WatermarkView>
        <TabPages pages={pages} selected={selected} onSelect={setSelected} />
      </WatermarkView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
