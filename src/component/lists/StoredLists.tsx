/*
 * Shows lists whose rows and loading state live in the app store, with a switch above them when
 * there are several. All lists are mounted at once, stacked on each other, and only the one at
 * `shown` is visible; the parent owns that index. Each list reads its part of the slice by its
 * `kind` and changes it only by dispatching what `creators` makes: a restart when it mounts or is
 * pulled down, a load at its end, and a reload through `useFollowing`.
 */
import { type ReactElement, useEffect, useEffectEvent } from 'react';
import { Platform, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Sight, useFollowing } from '@/core/sight';
import { appStore, usePart } from '@/store/appStore';
import type { FamilyCreators } from '@/store/familyCreators';
import type { FamilyList, RowOf } from '@/store/storedFamily';
import type { RefreshState } from '@/utils/RefreshState';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/utils/ThemeTokens';
import { RefreshListView } from '../zvComponent/lists/RefreshListView';
import type { SkeletonType } from '../zvComponent/lists/SkeletonLoader';
import { SeparatorLine } from '../zvComponent/SeparatorLine';

export interface ListView<Kind extends string, Row> {
  /**
   * Serves as the React key, so it must be unique among the lists of one switch, and forms the
   * names of the slice's fields.
   */
  kind: Kind;
  renderCard: (row: Row, index: number) => ReactElement | null;
  skeleton?: SkeletonType;
  /** Stands above the rows, and scrolls with them. */
  header?: ReactElement;
  /** Stands in an empty list. */
  empty?: ReactElement;
  /** Drops what narrows the list beside its filters: a search and a pull-down look through everything again. */
  widen?: () => void;
}

interface FamilyListsProps<Kind extends string, List extends FamilyList, Params> {
  creators: FamilyCreators<Kind, List, Params>;
  /**
   * Goes with a restart and a reload. Loading a further page passes only the kind.
   */
  params: Params;
}

interface SwitchedListsProps<Kind extends string, List extends FamilyList, Params>
  extends FamilyListsProps<Kind, List, Params> {
  /**
   * The labels are read only when there are at least two lists, since a single one has no switch.
   */
  lists: readonly (ListView<Kind, RowOf<List>> & { label?: string })[];
  /**
   * An index into `lists`. One outside the range hides every list.
   */
  shown: number;
  onShow: (index: number) => void;
}

/** One list of a family, or several of which a switch shows one. The others keep their rows and their place. */
export const SwitchedLists = <Kind extends string, List extends FamilyList, Params>({
  lists,
  shown,
  onShow,
  ...family
}: SwitchedListsProps<Kind, List, Params>) => (
  <>
    {lists.length > 1 && (
      <>
        <SeparatorLine />
        <View style={styles.switch} role="tablist">
          {lists.map(({ kind, label }, index) => (
            <Touchable
              key={kind}
              role="tab"
              aria-selected={index === shown}
              onPress={() => onShow(index)}
              hitSlop={6}
              style={[styles.choice, index === shown && styles.chosen]}
            >
              <Text style={[styles.text, index === shown && styles.chosenText]}>{label}</Text>
            </Touchable>
          ))}
        </View>
      </>
    )}
    <View style={styles.lists}>
      {lists.map((view, index) => (
        <View key={view.kind} style={[StyleSheet.absoluteFill, index !== shown && styles.hidden]}>
          <Sight isShown={index === shown}>
            <FamilyListView {...family} {...view} />
          </Sight>
        </View>
      ))}
    </View>
  </>
);

/** Loads its first page when it is built. */
function FamilyListView<Kind extends string, List extends FamilyList, Params>(
  props: FamilyListsProps<Kind, List, Params> & ListView<Kind, RowOf<List>>,
) {
  const { creators, params, kind, renderCard, skeleton, header, empty, widen } = props;
  const { dispatch } = appStore;
  // The field names are put together from the kind: for a kind `done`, the rows come from
  // `doneListData` and the state from `doneListLoading`. The casts hide this from the type
  // checker, so renaming a field in the slice breaks the list without a type error.
  const { rows, refreshState, searchedFor } = usePart(creators.slice, (slice) => {
    const list = slice as Record<string, unknown>;
    return {
      rows: list[`${kind}ListData`] as RowOf<List>[],
      refreshState: list[`${kind}ListLoading`] as RefreshState,
      searchedFor: creators.family.wordInForce(slice, kind),
    };
  });

  const restart = () => {
    dispatch(creators.restart(kind, params));
  };
  // The effect runs once per mount, with the params of that time. Later params don't restart the
  // list by themselves; they count from the next restart or reload.
  const start = useEffectEvent(restart);
  useEffect(() => start(), []);
  // Sends a reload, not the restart used on mounting and pulling down, and takes the params of the
  // latest render.
  useFollowing(creators.shows, () => dispatch(creators.reload(kind, params)));

  // A row without a key falls back to its place in the list. Only null and undefined do so; a key
  // of 0 stays "0".
  return (
    <RefreshListView
      data={rows}
      refreshState={refreshState}
      searchedFor={searchedFor}
      keyExtractor={(row, place) => String(creators.family.keyOf(row) ?? place)}
      renderItem={({ item, index }) => renderCard(item, index)}
      loaderSkeletonType={skeleton}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={header}
      footerEmptyDataComponent={empty}
      onHeaderRefresh={() => {
        // Has to come before the restart, which would otherwise ask for the list while it is still
        // narrowed. The restart takes `params` from the last render, so `widen` must take effect
        // elsewhere, such as in the store.
        widen?.();
        restart();
      }}
      onFooterRefresh={() => dispatch(creators.load(kind))}
    />
  );
}

/**
 * Each list fills the whole area absolutely, so one that is merely invisible in a browser keeps
 * its size without pushing the shown list aside.
 */
const styles = StyleSheet.create({
  lists: { flex: 1 },
  hidden: Platform.select<ViewStyle>({
    // In a browser a list without a display forgets how far it was scrolled.
    web: { visibility: 'hidden' } as ViewStyle,
    default: { display: 'none' },
  }),
  switch: {
    flexDirection: 'row',
    gap: scaleSize(24),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  choice: {
    flex: 1,
    height: scaleSize(64),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(4),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  chosen: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_FFECE3 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  chosenText: { fontWeight: '500', color: TEXT_COLOR.TEXT_ORANGE_COLOR },
});
