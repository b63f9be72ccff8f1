import { Fragment, isValidElement, type ReactElement, type ReactNode, use } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { offerCall } from '@/component/useCall';
import { InfoRow, NO_VALUE_TEXT, valueText } from '@/component/zvComponent/forms/InfoRow';
import { AppImages } from '@/component/zvComponent/images';
import { InList } from '@/component/zvComponent/lists/InList';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { useGrants } from '@/core/grants';
import { Image } from '@/platform/Image';
import type { AuthorityKey } from '@/utils/authority';
import { scaleSize, scaleTextHeight } from '@/utils/ScreenUtil';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { Tag, type TagLook } from './Tag';

export interface RecordRow {
  label: string;
  /** A text, number or view. The number 0 and empty values are shown as "暂无数据". */
  value?: ReactNode;
  /** Maximum lines of the value in lists. On the record's own page, it is shown in full. */
  lines?: number;
  /** Colour of the value, but not of "暂无数据". */
  color?: string;
  copy?: boolean;
  /**
   * Adds a phone icon that calls the value (`true`) or another number, or runs a function. Only the icon of
   * another number is also shown without a value.
   */
  call?: boolean | string | (() => void);
  /** A text button after the value. */
  link?: { text: string; onPress: () => void };
  tag?: TagLook;
  /** Number of stars after the value. */
  stars?: number | null;
  /** Shows the row only to users with this grant. */
  grant?: AuthorityKey;
  onPress?: () => void;
}

type Entry = RecordRow | [RecordRow, RecordRow] | ReactElement;

export interface RecordRowsProps {
  /**
   * Rows and views. An array puts two rows side by side, with only their `label` and `value`. Falsy entries
   * are skipped.
   */
  rows: (Entry | false | null | undefined | '')[];
  /** Greys the rows, for example of a rejected record. `struck` also strikes them out. */
  muted?: boolean | 'struck';
}

/** A record as lines of label and value. */
export function RecordRows({ rows, muted }: RecordRowsProps) {
  const granted = useGrants();
  const draw = (entry: Entry) => {
    if (isValidElement(entry)) return <View style={styles.between}>{entry}</View>;
    if (Array.isArray(entry)) return <PairRow pair={entry} muted={muted} />;
    return (!entry.grant || granted(entry.grant)) && <Row row={entry} muted={muted} />;
  };
  return (
    <View style={styles.rows}>
      {[...rows.entries()].map(
        ([position, entry]) => entry && <Fragment key={position}>{draw(entry)}</Fragment>,
      )}
    </View>
  );
}

/** Shows a missing value in a paler colour. */
const shown = (value: ReactNode) =>
  isValidElement(value) || valueText(value) ? value : <Text style={styles.missing}>{NO_VALUE_TEXT}</Text>;

const PairRow = ({ pair, muted }: { pair: [RecordRow, RecordRow]; muted?: RecordRowsProps['muted'] }) => (
  <InfoRow
    title={pair.map(({ label }) => label)}
    content={pair.map(({ value }) => shown(value))}
    numberofLine={use(InList) ? undefined : 0}
    addStyle={styles.pair}
    {...mutedLook(muted)}
  />
);

function Row({ row, muted }: { row: RecordRow; muted?: RecordRowsProps['muted'] }) {
  const { label, value, lines, color, copy, call, link, tag, stars, onPress } = row;
  const text = valueText(value);
  const line = (
    <View style={styles.line}>
      <View style={styles.info}>
        <InfoRow
          title={[label]}
          content={[shown(value)]}
          numberofLine={use(InList) ? lines : 0}
          showCopyIcon={copy}
          isShowStar={!!stars}
          customerWishes={stars}
          addStyle={styles.pair}
          contentsStyle1={!!color && { color }}
          {...mutedLook(muted)}
        />
      </View>
      {tag && (
        <View style={styles.end}>
          <Tag {...tag} />
        </View>
      )}
      {link && !!text && (
        <Touchable
          onPress={link.onPress}
          accessibilityRole="button"
          hitSlop={scaleSize(24)}
          style={styles.end}
        >
          <Text style={styles.link}>{link.text}</Text>
        </Touchable>
      )}
      {!!call && (!!text || typeof call === 'string') && (
        <PressableIcon
          icon={AppImages.phoneIcon}
          label={`拨打${label}`}
          size={scaleSize(40)}
          style={styles.end}
          onPress={typeof call === 'function' ? call : () => offerCall(call === true ? text : call)}
        />
      )}
      {onPress && <Image source={AppImages.arrowRightIcon} style={styles.arrow} />}
    </View>
  );
  if (!onPress) return line;
  return (
    <Touchable onPress={onPress} accessibilityRole="button">
      {line}
    </Touchable>
  );
}

/** The palest legible grey, because users still read rejected records to correct them. */
const grey = { color: TEXT_COLOR.TEXT_VVV_COLOR };
const struckOut = { textDecorationLine: 'line-through' } as const;

function mutedLook(muted: RecordRowsProps['muted']) {
  if (!muted) return undefined;
  const line = muted === 'struck' && struckOut;
  return {
    titleStyle: [grey, line],
    contentsStyle: [grey, line],
  };
}

const styles = StyleSheet.create({
  rows: { paddingBottom: scaleSize(24) },
  between: { marginTop: scaleSize(24) },
  line: { flexDirection: 'row' },
  info: { flex: 1 },
  pair: { marginRight: scaleSize(24) },
  missing: {
    flexShrink: 1,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(42),
    color: TEXT_COLOR.TEXT_X_COLOR,
  },
  end: {
    height: scaleTextHeight(42),
    marginTop: scaleSize(24),
    marginRight: scaleSize(24),
    justifyContent: 'center',
  },
  arrow: {
    width: scaleSize(32),
    height: scaleSize(32),
    marginTop: scaleSize(29),
    marginRight: scaleSize(16),
  },
  link: {
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.TEXT_BLUE_VII_COLOR,
    textDecorationLine: 'underline',
  },
});
