/*
 * Loads the estate record once for the header tag and two of the tabs, and builds the tab list
 * from the page's `type`, the release status and the user's grants. `TabStrip` and `TabPages` get
 * the same `pages` array and selected index, so a title and its content stay matched. The contract
 * is loaded here too, above the tabs, so that a retry on either tab can cover both records.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabPages } from '@/component/lists/TabPages';
import { Tag } from '@/component/records/Tag';
import { TabStrip } from '@/component/TabStrip';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useGrants } from '@/core/grants';
import { useParams } from '@/core/hooks';
import { reloadFailed, useRecord } from '@/core/useRecord';
import { useRowStatus } from '@/core/useRowStatus';
import { EstateApi } from '@/data/estate/EstateApi';
import { estateAudit, estateStatuses } from '@/data/estate/estateStatuses';
import type { EstateBaseInfo } from '@/data/estate/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { EstateBaseInfoTab } from './EstateBaseInfoTab';
import { EstateContractInfoTab, useContract } from './EstateContractInfoTab';
import { EstateFollowInfoTab } from './EstateFollowInfoTab';
import { EstateFullInfoTab } from './EstateFullInfoTab';

const TODO = 0;
const CONTRACT_AUDIT = 1;
const RELEASE = 2;

/** An estate in estate management, from its contract to its release. */
export default function EstateDetail() {
  const { id, status, type } = useParams('EstateDetail');
  // An index into the filtered `pages`, not a fixed tab: 0 is the contract for `type` 1 but the
  // basic facts for `type` 0.
  const [selected, setSelected] = useState(0);
  const granted = useGrants();
  const result = useRecord({ id, request: EstateApi.getEstateDetailBaseInfo });
  // The hook has to run on every render, so a to-do page passes an undefined id instead of
  // skipping the call.
  const contract = useContract(type > TODO ? id : undefined);
  const audits = result.record?.status;
  // The audit code is undefined until the record has loaded.
  useRowStatus('estates', status, audits?.contractAuditStatusCode);
  // A missing code counts as 0. From `toMaintain` upward the full information tab is left out.
  const hasFacts = Number(audits?.releaseAuditStatusCode ?? 0) < estateAudit.toMaintain;

  // A condition that fails leaves a falsy entry, which the filter removes without changing the
  // order. `type` 1 with the follow-up grant gives contract, basic facts and follow-ups.
  const pages = [
    type > TODO && {
      title: '合同信息',
      content: <EstateContractInfoTab {...{ id, type }} estate={result} result={contract} />,
    },
    {
      title: '基本信息',
      content: (
        <EstateBaseInfoTab
          id={id}
          isTodo={type === TODO}
          result={result}
          onRetry={() => reloadFailed(result, contract)}
        />
      ),
    },
    type >= RELEASE && hasFacts && { title: '详细信息', content: <EstateFullInfoTab id={id} /> },
    granted('estateFollowTab') && { title: '跟进信息', content: <EstateFollowInfoTab id={id} /> },
  ].filter((page) => !!page);
  return (
    <View style={styles.page}>
      <PageHeader
        title="楼盘信息"
        rightItem={
          <View style={styles.status}>
            <Tag {...statusOf(type, audits)} />
          </View>
        }
      />
      <WatermarkView>
        <TabStrip items={pages} selected={selected} onSelect={setSelected} />
        <TabPages pages={pages} selected={selected} onSelect={setSelected} />
      </WatermarkView>
    </View>
  );
}

/** The audit status codes for which the header shows a tag, by the page's `type`. */
const auditCodes: Record<number, string[] | undefined> = {
  [CONTRACT_AUDIT]: ['1', '2', '3'],
  [RELEASE]: ['1', '2', '3', '4'],
};

function statusOf(type: number, audits: EstateBaseInfo['status']) {
  const code = type === CONTRACT_AUDIT ? audits?.contractAuditStatusCode : audits?.releaseAuditStatusCode;
  // The code must be listed for the page's type before its status is looked up: '4' can give a tag
  // for `type` 2 but not for `type` 1. A to-do page has no list, so it gets no tag.
  const status = auditCodes[type]?.includes(code ?? '') && estateStatuses[code ?? ''];
  // The caller spreads the result, and spreading undefined passes no props to `Tag`.
  return status ? { text: status.shortText, color: status.color } : undefined;
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  status: { paddingRight: scaleSize(24) },
});
