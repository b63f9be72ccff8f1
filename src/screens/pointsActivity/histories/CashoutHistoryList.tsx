/*
 * Lists the user's withdrawals, with the amount above the status at the right end of each row.
 * `HistoryPage` does the loading and paging, and this code supplies the request and turns each
 * record into a `HistoryRow`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { PointsActivityApi } from '@/data/pointsActivity/PointsActivityApi';
import { Image } from '@/platform/Image';
import { priceToFixedAndThousandCut } from '@/utils/format';
import { scaleSize } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { known } from '../exchangeTexts';
import { HistoryPage } from './HistoryPage';
import { Amount, HistoryRow } from './HistoryRow';

/** Indexed by `withdrawalStatus`: 0 refused, 1 paid. Any other status is pending. */
const colours = [TEXT_COLOR.TEXT_RED_VI_COLOR, TEXT_COLOR.TEXT_VVII_COLOR];

/**
 * A missing status is looked up at index -1, which holds nothing, so it gets the same grey as a
 * status beyond the end of `colours`, such as 2. The title is built only if there is a
 * description. Otherwise the empty value reaches `HistoryRow`, which shows its placeholder instead
 * of a prefix followed by "undefined".
 */
export default function CashoutHistoryList() {
  return (
    <HistoryPage
      title="提现记录"
      request={PointsActivityApi.pointActivityEnvelopesWithdrawalList}
      skeleton="messageNotice"
      emptyText="您还没有提现记录"
      renderRow={(record) => (
        <HistoryRow
          leading={<Image source={AppImages.alipayIcon} style={styles.icon} />}
          title={record.withdrawalTypeDes && `提现方式-${record.withdrawalTypeDes}`}
          time={record.withdrawalTime}
        >
          <View style={styles.end}>
            <Amount
              text={priceToFixedAndThousandCut(record.balance, '')}
              colour={TEXT_COLOR.TEXT_VVI_COLOR}
            />
            <Text
              style={[
                styles.status,
                { color: colours[record.withdrawalStatus ?? -1] ?? TEXT_COLOR.TEXT_VVIII_COLOR },
              ]}
            >
              {known(record.withdrawalStatusDes)}
            </Text>
          </View>
        </HistoryRow>
      )}
    />
  );
}

const styles = StyleSheet.create({
  icon: { width: scaleSize(64), height: scaleSize(64) },
  end: { alignItems: 'flex-end', gap: scaleSize(8) },
  status: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});
