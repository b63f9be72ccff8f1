import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/utils/ScreenUtil';
import { Icon } from '../Icon';
import { AppImages } from '../images';
import { Touchable } from '../Touchable';
import { FormRow, type RowProps } from './FormRow';

interface StarRatingCellProps extends RowProps {
  /** How many stars are lit. */
  value: number | null | undefined;
  onChange: (stars: number) => void;
}

/** A row that rates with up to three stars. Pressing the last lit star turns it off. */
export const StarRatingCell = ({ value, onChange, ...row }: StarRatingCellProps) => (
  <FormRow {...row}>
    <View style={styles.stars}>
      {[1, 2, 3].map((star) => {
        const isLit = star <= (value ?? 0);
        return (
          <Touchable
            key={star}
            style={styles.press}
            role="checkbox"
            aria-checked={isLit}
            aria-label={`${star}星`}
            disabled={row.isReadOnly}
            onPress={() => onChange(star === value ? star - 1 : star)}
          >
            <Icon
              source={isLit ? AppImages.customerSelectedStarImg : AppImages.customerDefaultStarImg}
              size={scaleSize(44)}
            />
          </Touchable>
        );
      })}
    </View>
  </FormRow>
);

const styles = StyleSheet.create({
  // Aligns the first star with the texts of other rows.
  stars: { flex: 1, flexDirection: 'row', marginLeft: scaleSize(-22) },
  press: { width: scaleSize(88), height: scaleSize(88), alignItems: 'center', justifyContent: 'center' },
});
