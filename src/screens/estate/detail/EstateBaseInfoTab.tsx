/*
 * Shows the base info record once `LoadedTab` has it, as two sections of rows, and adds the
 * editing and follow-up controls when the page came from the to-do tab. The edit link needs both
 * `isTodo` and the user's grant, while the buttons at the bottom name their grant for `ActionBar`.
 * Missing sections of the record don't break the rows, because their fields are read with optional
 * chaining.
 */
import { useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { ActionBar } from '@/component/records/ActionBar';
import { LoadedTab } from '@/component/records/LoadedTab';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import type { DialogHandle } from '@/component/zvComponent/overlays/Dialog';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useGrants } from '@/core/grants';
import { NavigationService } from '@/core/NavigationService';
import { useEnum } from '@/core/useEnum';
import type { RecordResult } from '@/core/useRecord';
import { estateAudit } from '@/data/estate/estateStatuses';
import type { EstateBaseInfo } from '@/data/estate/types';
import { checkIsEmptyString, coordinateText } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { FollowUpDialog } from './FollowUpDialog';

interface BaseInfoTabProps {
  /**
   * Goes along to the edit page, the upload page and the follow-up dialog, so that all three work
   * on the same estate.
   */
  id: string;
  /** Whether the page was opened from the tab "楼盘待办". Only then can the user edit the estate here. */
  isTodo: boolean;
  /**
   * Loaded by `EstateDetail`, which shares it with its header and the contract tab, so this tab
   * makes no request for it.
   */
  result: RecordResult<EstateBaseInfo>;
  /**
   * `EstateDetail` passes a retry that covers the contract as well as this record.
   */
  onRetry: () => void;
}

/** An estate's basic facts and address. */
export function EstateBaseInfoTab({ id, isTodo, result, onRetry }: BaseInfoTabProps) {
  // The grant is looked up on each render, even when `isTodo` is false, because a hook can't be
  // called conditionally.
  const mayEdit = useGrants()('estateEditDetailBtn');
  // This lookup and the next may find no entry for a code, so the rows read `.value` with `?.` and
  // then get undefined.
  const saleStatusOf = useEnum('newHouseSaleStatus');
  const propertyTypeOf = useEnum('houseKeeperType');
  // The dialog is opened through this handle, so no open state is kept here. It is mounted only
  // along with the loaded record, hence the `?.` where it is opened.
  const followUp = useRef<DialogHandle>(null);
  const edit = () => NavigationService.goPage({ id, isEdit: true }, 'EditEstateDetail');
  return (
    <LoadedTab result={result} onRetry={onRetry}>
      {({ baseInfo, adressInfo, status }) => (
        <>
          <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
            <Section title="基本信息" action={isTodo && mayEdit && <Edit onPress={edit} />}>
              <RecordRows
                rows={[
                  { label: '楼盘名称', value: baseInfo?.buildIngName, lines: 2 },
                  { label: '楼盘状态', value: saleStatusOf(baseInfo?.buildIngStatus)?.value },
                  { label: '楼盘价格', value: priceText(baseInfo?.price) },
                  { label: '开盘时间', value: baseInfo?.openDatea },
                  { label: '交房时间', value: baseInfo?.checkDate },
                  { label: '物业类型', value: propertyTypeOf(baseInfo?.propertyType)?.value },
                  { label: '开发商', value: baseInfo?.developer, lines: 2 },
                ]}
              />
            </Section>
            <Section title="地址信息">
              <RecordRows
                rows={[
                  { label: '项目区域', value: adressInfo?.projectRegionName },
                  { label: '项目商圈', value: adressInfo?.projectTradeName },
                  { label: '楼盘地址', value: adressInfo?.buildingAdress, lines: 10 },
                  { label: '售楼处地址', value: adressInfo?.saleAdress, lines: 10 },
                  {
                    label: '楼盘经纬度',
                    value: `经度 ${coordinateText(adressInfo?.longitude)}\n纬度 ${coordinateText(adressInfo?.latitude)}`,
                    lines: 100,
                  },
                  { label: '楼盘经纬度地址', value: adressInfo?.locationAddress, lines: 100 },
                ]}
              />
            </Section>
          </ScrollPage>
          {isTodo && (
            <ActionBar
              actions={[
                !isHandedIn(status) && {
                  text: '上传合同',
                  type: 'success',
                  grant: 'estateOperateBtn',
                  // Offered unless the contract's audit code is pending or passed. `isHandedIn`
                  // converts the code to a number before comparing, so '1' and 1 count alike. An
                  // undefined code becomes NaN, which equals neither status, and the upload stays
                  // available.
                  onPress: () => NavigationService.goPage({ id, isEdit: false }, 'EstateUploadContract'),
                },
                { text: '写跟进', grant: 'estateOperateBtn', onPress: () => followUp.current?.open() },
              ]}
            />
          )}
          <FollowUpDialog ref={followUp} estateId={id} />
        </>
      )}
    </LoadedTab>
  );
}

/** Whether the contract awaits its audit or has passed it. */
const isHandedIn = (status: EstateBaseInfo['status']) =>
  [estateAudit.pending, estateAudit.passed].some((code) => code === Number(status?.contractAuditStatusCode));

/** 0 is a valid price. */
const priceText = (price?: string | number | null) =>
  checkIsEmptyString(price) ? undefined : `${price}元/m²`;

/**
 * `hitSlop` widens the touch area beyond the short text without changing the layout around it.
 */
const Edit = ({ onPress }: { onPress: () => void }) => (
  <Touchable onPress={onPress} accessibilityRole="button" hitSlop={scaleSize(24)}>
    <Text style={styles.edit}>编辑</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { gap: scaleSize(16), paddingVertical: scaleSize(16) },
  edit: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
});
