/*
 * Waits for the contract record, then hands it to `Contract`, which draws the files and chooses
 * the actions by audit status. The estate record loads separately and supplies only the name, so
 * its failure shows in that one row while the contract stays readable. A pending contract gets the
 * audit actions. A rejected one gets the latest reason and the resubmit button, except in the
 * release audit.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ActionBar } from '@/component/records/ActionBar';
import { LatestReject } from '@/component/records/LatestReject';
import { LoadedTab } from '@/component/records/LoadedTab';
import { type RecordRow, RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { Tag } from '@/component/records/Tag';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { NavigationService } from '@/core/NavigationService';
import { type RecordResult, reloadFailed, useRecord } from '@/core/useRecord';
import { EstateApi } from '@/data/estate/EstateApi';
import { contractState, estateAudit } from '@/data/estate/estateStatuses';
import { ifContractUnchanged } from '@/data/estate/ifUnchanged';
import type { EstateBaseInfo, EstateContractInfo } from '@/data/estate/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { ContractFiles } from './ContractFiles';
import { useEstateAudit } from './useEstateAudit';

interface ContractTabProps {
  id: string;
  /** Contains the estate's name. */
  estate: RecordResult<EstateBaseInfo>;
  result: RecordResult<EstateContractInfo>;
  /** 1: contract audit, 2: release audit. */
  type: number;
  /** Shows the audit status at the top. */
  isFullInfo?: boolean;
}

/** An estate's contract, with buttons to submit it again or to audit it. */
export function EstateContractInfoTab(props: ContractTabProps) {
  // Both records go into the retry, since the tab shows data from both.
  const { estate, result } = props;
  return (
    <LoadedTab result={result} onRetry={() => reloadFailed(estate, result)}>
      {(contract) => <Contract {...props} contract={contract} />}
    </LoadedTab>
  );
}

/**
 * Accepts an undefined id because `EstateDetail` still has to call the hook when it shows no
 * contract tab.
 */
export const useContract = (id: string | undefined) =>
  useRecord({ id, request: EstateApi.getEstateDetailContractInfo });

/**
 * A component of its own, so that `useEstateAudit` is called at the top level of a component and
 * only once there is a contract to take the type and status from.
 */
function Contract(props: ContractTabProps & { contract: EstateContractInfo }) {
  const { id, estate, type, isFullInfo, contract } = props;
  // A missing status counts as 0. The comparisons with `estateAudit` below are strict, so a
  // numeric string would match none of them, unlike in the base info tab, where the code is
  // converted first.
  const { status = 0 } = contract;
  // With `type` 2 a rejected contract shows neither the reason nor the resubmit button. Otherwise
  // the reason comes from `remark` for `type` 1 and from `auditReleaseRemark` for the rest.
  const isRejected = status === estateAudit.rejected && type !== 2;
  // The hook runs in every status, but its actions are shown only while the contract is pending.
  // `ifUnchanged` is built from the contract on display.
  const { actions, dialog } = useEstateAudit({
    subject: { houseId: id, type: 1, contractType: contract.contractType },
    grant: 'estateVerifyBtn',
    passText: '审核通过',
    isPending: status === estateAudit.pending,
    ifUnchanged: ifContractUnchanged(id, contract),
  });
  // The tag falls back to the pending state if `contractState` has none for the status, while the
  // buttons go by `status` itself.
  return (
    <>
      <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
        {isFullInfo && (
          <View style={styles.status}>
            <Text style={styles.label}>状态</Text>
            <Tag {...(contractState(status) ?? contractState(estateAudit.pending))} />
          </View>
        )}
        {isRejected && (
          <LatestReject
            reason={type === 1 ? contract.remark : contract.auditReleaseRemark}
            onHistory={() => NavigationService.goPage({ id, type }, 'EstateRejectRecordsList')}
          />
        )}
        <Section title="合同信息">
          <RecordRows rows={[nameRow(estate)]} />
          <View>
            <ContractFiles title="商品房预售许可证" pictures={urlsOf(contract.presellImgs)} />
            <Agreement contract={contract} />
            <ContractFiles
              title="楼盘进场函"
              pictures={urlsOf(contract.enterImgs)}
              documents={isLetter(contract) ? (contract.pdfFiles ?? []) : []}
            />
          </View>
        </Section>
      </ScrollPage>
      <ActionBar
        actions={[
          isRejected && {
            text: '重新提交',
            grant: 'estateOperateBtn',
            // Passes `isEdit` as true, whereas the upload button on the base info tab passes
            // false.
            onPress: () => NavigationService.goPage({ id, isEdit: true }, 'EstateUploadContract'),
          },
          ...(status === estateAudit.pending ? actions : []),
        ]}
      />
      {dialog}
    </>
  );
}

/** Keeps its place while the name loads. */
function nameRow({ record, hasFailed, reload }: RecordResult<EstateBaseInfo>): RecordRow {
  const label = '楼盘名称';
  // Failure is tested first, so a failed load offers the reload link even if a record is still
  // held.
  if (hasFailed) return { label, value: '加载失败', link: { text: '重新加载', onPress: reload } };
  // Without a record the value is an empty view; a loaded record without a name gives undefined,
  // so the two cases stay distinct.
  return { label, value: record ? record.baseInfo?.buildIngName : <View /> };
}

/** Whether an entry letter (进场函) replaces the agreement. */
const isLetter = ({ agreementType }: EstateContractInfo) => agreementType === 2;

/**
 * The PDFs belong to one part only: with `agreementType` 2 they go under 楼盘进场函 and this part gets
 * none, otherwise the reverse. The default empty text of `ContractFiles` is used here only if a
 * `subContractType` is set or the agreement is a letter.
 */
const Agreement = ({ contract }: { contract: EstateContractInfo }) => (
  <ContractFiles
    title="楼盘合作协议"
    pictures={urlsOf(contract.teamworkImgs)}
    documents={isLetter(contract) ? [] : (contract.pdfFiles ?? [])}
    emptyText={contract.subContractType || isLetter(contract) ? undefined : ''}
  />
);

/**
 * Turns a null or undefined list into an empty one, which `ContractFiles` needs because its own
 * default doesn't cover null.
 */
const urlsOf = (images: EstateContractInfo['presellImgs']) => (images ?? []).map(({ url }) => url);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { gap: scaleSize(16), paddingVertical: scaleSize(16) },
  status: {
    height: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
});
