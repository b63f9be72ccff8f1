/*
 * Turns one loaded record into four sections of rows and keeps no state. Codes become text before
 * they reach the rows, through helper functions for the building type and ownership term and
 * through the tables at the end for utilities and heating. Parts of the record may be missing:
 * optional chaining then yields undefined, and the section titles stay.
 */
import { StyleSheet } from 'react-native';
import { EstateRoles } from '@/component/house/EstateRoles';
import { RecordRows } from '@/component/records/RecordRows';
import { Section } from '@/component/records/Section';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import type { EstateFullInfo } from '@/data/estate/types';
import { returnbuildingType, returnpropertyFixedYear } from '@/utils/codeTexts';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';

/** An estate's protection periods, planning, facilities and responsible people. */
export function EstateInformation({ info }: { info: EstateFullInfo }) {
  const { baseInfo, planInfo, supportInfo, roleInfo } = info;
  // The roles are told apart by position alone: first R, second S, third D. A reordered list would
  // put people under the wrong heading, and a missing or short one leaves the remaining roles
  // undefined. `hidesPhones` is set for the third only if its own title contains 总监.
  const [caseSite, managers, directors] = roleInfo ?? [];
  return (
    <ScrollPage style={styles.page} contentContainerStyle={styles.content}>
      <Section title="基本信息">
        <RecordRows
          rows={[
            { label: '报备保护时间(小时)', value: baseInfo?.projectTime },
            { label: '带看保护时间(天)', value: baseInfo?.takeLookPjtTime },
            { label: '楼盘优惠', value: baseInfo?.privilege, lines: 10 },
          ]}
        />
      </Section>
      <Section title="规划信息">
        <RecordRows
          rows={[
            { label: '建筑类型', value: returnbuildingType(planInfo?.buildType) },
            { label: '产权年限', value: returnpropertyFixedYear(planInfo?.equityYears) },
            { label: '容积率(%)', value: planInfo?.volumeRata },
            { label: '绿化率(%)', value: planInfo?.greenRata },
            { label: '规划户数', value: planInfo?.houseNum },
            { label: '规划车位', value: planInfo?.parkNum },
          ]}
        />
      </Section>
      <Section title="配套信息">
        <RecordRows
          rows={[
            { label: '水电燃气', value: utilities[String(supportInfo?.weg)] },
            { label: '供暖方式', value: heating[String(supportInfo?.heatMethod)] },
            { label: '物业公司', value: supportInfo?.propertyCpy, lines: 5 },
            { label: '物业费', value: supportInfo?.propertyFee, lines: 5 },
          ]}
        />
      </Section>
      <Section title="角色信息">
        <EstateRoles heading="R新房案场端" people={caseSite?.list} />
        <EstateRoles heading="S新房经理" people={managers?.list} />
        <EstateRoles
          heading="D新房总监"
          people={directors?.list}
          hidesPhones={directors?.title?.includes('总监')}
        />
      </Section>
    </ScrollPage>
  );
}

/**
 * Looked up by the code as a string, so 0 and '0' both give 商电 商水. A missing code becomes the key
 * 'undefined' and, like an unknown one, finds no text.
 */
const utilities: Record<string, string> = { 0: '商电 商水', 1: '民电 民水' };
/**
 * Code 0 has a text of its own, 暂无, and so differs from a missing code, which gives undefined.
 */
const heating: Record<string, string> = { 0: '暂无', 1: '自采暖', 2: '集中供暖' };

const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  content: { gap: scaleSize(16), paddingVertical: scaleSize(16) },
});
