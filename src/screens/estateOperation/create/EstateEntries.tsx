/*
 * Draws the picked estates as rows that can be deleted. It holds no list of its own: a deletion
 * filters by position and passes the shorter array to `onChange`, so that deleting position 1 of
 * three keeps 0 and 2. The form stores that array and passes it back in.
 */
import { StyleSheet, View } from 'react-native';
import { DeletableRows } from '@/component/forms/DeletableRows';
import { RecordRows } from '@/component/records/RecordRows';
import type { ReportEstate } from '@/data/estateOperation/types';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR } from '@/utils/ThemeTokens';
import { EstateName } from './EstateName';

interface EstateEntriesProps {
  /**
   * `houseId` is the key of a row, so an estate should occur just once.
   */
  estates: ReportEstate[];
  /**
   * Receives a new array, as `filter` leaves `estates` unchanged.
   */
  onChange: (estates: ReportEstate[]) => void;
}

/** The estates to which a customer is reported. */
export const EstateEntries = ({ estates, onChange }: EstateEntriesProps) => (
  <DeletableRows
    items={estates}
    keyOf={({ houseId }) => houseId}
    onDelete={(position) => onChange(estates.filter((_, other) => other !== position))}
    renderItem={(estate) => (
      <View style={styles.entry}>
        <RecordRows
          rows={[
            { label: '楼盘', value: <EstateName estate={estate} /> },
            { label: '地址', value: estate.address },
            {
              label: '代理商渠道',
              value: estate.cooperativeCompanyName,
              color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
              grant: 'stateMentShowCompanyName',
            },
          ]}
        />
      </View>
    )}
  />
);

const styles = StyleSheet.create({
  entry: {
    paddingLeft: scaleSize(64),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
    borderBottomWidth: pixelRatio(1),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
});
