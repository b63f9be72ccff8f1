/*
 * Shows a company's name and tax data, its legal person, its location and its store owner, taken
 * from `companyInfo`. The last block also lets a user with the right grant bind or replace the
 * owner. That choice is handed to `openOwnerChoice`; nothing is saved here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { RecordRows } from '@/component/records/RecordRows';
import { Button } from '@/component/zvComponent/Button';
import { Line } from '@/component/zvComponent/Line';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { useGrants } from '@/core/grants';
import type { CompanyDetail } from '@/data/partner/company/types';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { openOwnerChoice } from '../people/openOwnerChoice';
import { tabStyles } from './tabStyles';

/** A company's basic data and its store owner. */
export function CompanyInfoTab({ company }: { company: CompanyDetail }) {
  // `useGrants` is a hook and has to run on each render, so the grant is read here and not inside
  // the condition around the button.
  const mayBind = useGrants()('companyBindExecutiveBtn');
  // Without `companyInfo` the rows are still drawn, with undefined values. `id` is then undefined
  // as well, which hides the owner button.
  const companyInfo = company.companyInfo ?? {};
  const { id, examinerList } = companyInfo;
  // The first examiner counts as the owner, but only with an `id`. An entry with empty fields
  // therefore gives undefined: the text says 暂无 and the button says 绑定店东 instead of 更新店东.
  // `openOwnerChoice` gets the whole list, not this value. In the text, `join` turns a missing
  // part into an empty one: name "A", no code and phone "1" give "A--1".
  const owner = examinerList?.[0]?.id ? examinerList[0] : undefined;
  return (
    <ScrollPage style={tabStyles.page} contentContainerStyle={tabStyles.blocks}>
      <View style={tabStyles.block}>
        <RecordRows
          rows={[
            { label: '公司名称', value: companyInfo.name, lines: 10 },
            { label: '发票抬头', value: companyInfo.invoiceHead, lines: 100 },
            { label: '纳税人识别号', value: companyInfo.taxpayersNo },
          ]}
        />
      </View>
      <View style={tabStyles.block}>
        <RecordRows
          rows={[
            { label: '公司法人', value: companyInfo.legalPersonName },
            { label: '联系电话', value: companyInfo.legalPersonMobile },
            { label: '证件类型', value: '身份证' },
            { label: '身份证号', value: companyInfo.idCardSn },
          ]}
        />
        <Line />
        <RecordRows
          rows={[
            { label: '运营城市', value: companyInfo.cityName },
            { label: '区', value: companyInfo.areaName },
            { label: '商圈', value: companyInfo.tradeAreaName },
            { label: '具体地址', value: companyInfo.address, lines: 100 },
          ]}
        />
      </View>
      <View style={[tabStyles.block, styles.owner]}>
        <Text style={styles.ownerText}>
          当前店东：{owner ? [owner.name, owner.userCode, owner.phone].join('-') : '暂无'}
        </Text>
        {mayBind && id && (
          <Button
            type="success"
            line
            size="small"
            text={owner ? '更新店东' : '绑定店东'}
            style={styles.button}
            onPress={() => openOwnerChoice(id, examinerList)}
          />
        )}
      </View>
    </ScrollPage>
  );
}

/**
 * `flex: 1` gives the owner's text the width that the button leaves, so a long text wraps beside
 * it.
 */
const styles = StyleSheet.create({
  owner: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(24), padding: scaleSize(24) },
  ownerText: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  button: { width: scaleSize(160), borderRadius: scaleSize(48) },
});
