/*
 * Chooses what a paged list shows after its rows, or in their place, from `refreshState` and from
 * whether there are rows. Texts, styles and whole parts can be replaced through the props. The
 * failed and the empty state can be pressed anywhere; a press only calls back with the state to
 * enter. No state is kept here, so the display changes when the owner passes another
 * `refreshState`.
 */
import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { RefreshState } from '@/utils/RefreshState';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { BusyLine } from '../BusyLine';
import { Touchable } from '../Touchable';
import { EmptyState } from './EmptyState';
import { NothingFound } from './NothingFound';
import { SkeletonLoader, type SkeletonType } from './SkeletonLoader';

export interface ListFooterProps {
  refreshState: RefreshState;
  /** Loads the first page. Without it there is no pull-to-refresh. */
  onHeaderRefresh?: (state: RefreshState) => void;
  /** Loads the next page. If there are rows, also retries a failed load. */
  onFooterRefresh?: (state: RefreshState) => void;
  /** The applied keyword, shown when nothing is found. */
  searchedFor?: string;
  /** The skeleton shown while the first page loads. */
  loaderSkeletonType?: SkeletonType;
  footerRefreshingText?: string;
  footerFailureText?: string;
  footerNoMoreDataText?: string;
  /** Replaces the default footer while the next page loads. */
  footerRefreshingComponent?: ReactElement;
  /**
   * Replaces only what is shown, with or without rows: pressing it still retries.
   */
  footerFailureComponent?: ReactElement;
  footerNoMoreDataComponent?: ReactElement;
  /** Replaces the default empty state, unless a keyword was searched for. */
  footerEmptyDataComponent?: ReactElement;
  /**
   * Styles the default end line, and has no effect if `footerNoMoreDataComponent` is given.
   */
  footerNoMoreDataStyle?: {
    view?: StyleProp<ViewStyle>;
    line?: StyleProp<ViewStyle>;
    textView?: StyleProp<ViewStyle>;
    text?: StyleProp<TextStyle>;
  };
}

const { HeaderRefreshing, FooterRefreshing, NoMoreData, Failure, EmptyData } = RefreshState;

/** A paged list's state, shown below or instead of its rows. */
export function ListFooter({ hasRows, ...props }: ListFooterProps & { hasRows: boolean }) {
  const restart = () => props.onHeaderRefresh?.(HeaderRefreshing);
  const loadMore = () => props.onFooterRefresh?.(FooterRefreshing);
  switch (props.refreshState) {
    case HeaderRefreshing:
      // While the first page reloads, existing rows stay and get no skeleton below them.
      return hasRows ? null : <SkeletonLoader _Type={props.loaderSkeletonType ?? 'list'} />;
    case FooterRefreshing:
      return (
        props.footerRefreshingComponent ?? (
          <BusyLine text={props.footerRefreshingText ?? '数据加载中…'} textStyle={styles.text} />
        )
      );
    case NoMoreData:
      return props.footerNoMoreDataComponent ?? <EndLine {...props} />;
    // With rows, a press retries the next page and keeps them; without rows, it starts again from
    // the first page. The keys here and in the empty state make React mount anew when one follows
    // the other. Otherwise `EmptyState`, which holds on to its first `Type`, could go on showing
    // the old picture.
    case Failure:
      return (
        <Touchable key="failure" onPress={hasRows ? loadMore : restart} accessibilityRole="button">
          {props.footerFailureComponent ??
            (hasRows ? (
              <View style={styles.row}>
                <Text style={styles.text}>{props.footerFailureText ?? '点击重新加载'}</Text>
              </View>
            ) : (
              <EmptyState Type="loadingFailed" />
            ))}
        </Touchable>
      );
    // A keyword of blanks counts as no search, so the owner's component or the general empty state
    // appears. For a real keyword the text is passed as `StatesText`, which `EmptyState` does
    // update, so a new keyword shows without a new mount.
    case EmptyData:
      return (
        <Touchable key="empty" onPress={restart} accessibilityRole="button">
          {props.searchedFor?.trim() ? (
            <EmptyState
              Type="searchEmptyData"
              StatesText={<NothingFound of={props.searchedFor.trim()} />}
              TabBar
            />
          ) : (
            (props.footerEmptyDataComponent ?? <EmptyState Type="emptyData" TabBar />)
          )}
        </Touchable>
      );
    // Any other state keeps an empty row, as high as the one for a failed load, so that the rows
    // above don't jump between the two.
    default:
      return <View style={styles.row} />;
  }
}

/**
 * The owner's styles come after the defaults and override them; `line` applies to the hairlines on
 * both sides of the text.
 */
const EndLine = ({
  footerNoMoreDataText = '已加载全部数据',
  footerNoMoreDataStyle: own,
}: ListFooterProps) => (
  <View style={[styles.end, own?.view]}>
    <View style={[styles.hairline, own?.line]} />
    <View style={[styles.endTextBox, own?.textView]}>
      <Text style={[styles.endText, own?.text]}>{footerNoMoreDataText}</Text>
    </View>
    <View style={[styles.hairline, own?.line]} />
  </View>
);

const styles = StyleSheet.create({
  row: { height: 44, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, color: '#555555' },
  end: {
    height: scaleSize(96),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(24),
  },
  hairline: { flex: 1, borderTopWidth: pixelRatio(1), borderTopColor: LINE_COLOR.LINE_DDDDDD },
  endTextBox: { marginHorizontal: scaleSize(8) },
  endText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_X_COLOR },
});
