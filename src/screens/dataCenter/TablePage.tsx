/*
 * Separates what the user is editing from what is applied: the text, the search type and the open
 * panel live here, while `query` belongs to the caller and changes through `onQuery`. Periods,
 * filters, column heads and submitted searches all go through `apply`, which closes the panel and
 * adds the current text and type. Sorting or filtering therefore also submits text still waiting
 * in the field. Typing with a `debounced` type skips `apply` and calls `onQuery` directly. Props
 * not taken out here go on to `StickyTable`.
 */
import { type ReactNode, useState } from 'react';
import { Keyboard, StyleSheet, Text, View } from 'react-native';
import { LandscapePage } from '@/component/landscape/LandscapePage';
import { StickyTable } from '@/component/landscape/StickyTable';
import type { StickyTableProps } from '@/component/landscape/TableRow';
import { useTimeRange } from '@/component/useTimeRange';
import { AppImages } from '@/component/zvComponent/images';
import { EmptyState } from '@/component/zvComponent/lists/EmptyState';
import { NothingFound } from '@/component/zvComponent/lists/NothingFound';
import { ZVModalBox } from '@/component/zvComponent/overlays/ZVModalBox';
import { CheckBox } from '@/component/zvComponent/pickers/CheckBox';
import { TimeRangeButtons } from '@/component/zvComponent/pickers/TimeRangeButtons';
import { SearchInput } from '@/component/zvComponent/search/SearchInput';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import type { TimeRange } from '@/utils/dayRange';
import { normalizeKeyword } from '@/utils/normalizeInput';
import { pixelRatio, scaleSize } from '@/utils/ScreenUtil';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { FilterSwitch } from './FilterSwitch';

export interface TableQuery {
  range: TimeRange;
  searchType: number;
  search: string;
  /** Incremented to force a reload. */
  reloadCount: number;
}

interface SearchType {
  label: string;
  /**
   * The value that `searchType` holds for this entry. It is looked up by comparison, not by
   * position in the list. With 0, the field's placeholder leaves out the label.
   */
  status: number;
}

type TablePageProps<Row, Query extends TableQuery> = Omit<StickyTableProps<Row>, 'columns'> & {
  /** Returns the columns. A column's head can call `apply` to change the query, for example to sort. */
  columns: (apply: (changes: Partial<Query>) => void) => StickyTableProps<Row>['columns'];
  query: Query;
  onQuery: (query: Query) => void;
  isFiltered: boolean;
  /**
   * Called on every render, open or not. `closed` clears the open state once the panel has closed;
   * `apply` takes the picked values and closes the panel by itself.
   */
  filter: (isOpen: boolean, closed: () => void, apply: (changes: Partial<Query>) => void) => ReactNode;
  searchTypes: SearchType[];
  /**
   * Returns false to reject typed text. Without this function, all text is accepted.
   */
  accepts?: (text: string) => boolean;
  /** Whether the table reloads while the user types, by search type. */
  debounced?: (searchType: number) => boolean;
  /** Suggested search texts. Not shown if the search type is `debounced`. */
  suggestions?: (text: string, choose: (text: string) => void) => ReactNode;
};

/** A wide table below a bar with its period, filter and search. */
export function TablePage<Row, Query extends TableQuery>(props: TablePageProps<Row, Query>) {
  const {
    query,
    onQuery,
    isFiltered,
    filter,
    searchTypes,
    accepts,
    debounced,
    suggestions,
    columns,
    ...schema
  } = props;
  // Starts from the applied search but does not follow later changes of `query.search`; the
  // functions below keep the two in step.
  const [text, setText] = useState(query.search);
  /** The chosen search type. Applied with the next change of `query`. */
  const [searchType, setSearchType] = useState(query.searchType);
  // One value for all three panels, so at most one can be open and opening another replaces it.
  const [open, setOpen] = useState<'filter' | 'types' | 'suggestions'>();
  const close = () => setOpen(undefined);
  /** Returns a panel's `onClosed`. If another panel has opened meanwhile, that one stays open. */
  const closed = (panel: typeof open) => () =>
    setOpen((current) => (current === panel ? undefined : current));
  // A tap on the button of the open panel closes it. A tap on the other button swaps the panels in
  // one step.
  const toggle = (panel: typeof open) => {
    Keyboard.dismiss();
    setOpen(open === panel ? undefined : panel);
  };

  // The order of the spreads matters. `changes` comes after the text and type, so a caller can
  // override them, and `reloadCount` comes last, so it rises even if nothing else differs:
  // applying the same search at count 3 gives a query with count 4, which is what forces the
  // reload.
  const apply = (changes: Partial<Query>) => {
    close();
    onQuery({
      ...query,
      searchType,
      search: normalizeKeyword(text),
      ...changes,
      reloadCount: query.reloadCount + 1,
    });
  };
  // `setText` takes effect only with the next render, so `apply` would still read the former
  // `text`. The wanted text is therefore passed as a change too.
  const search = (wanted: string) => {
    setText(wanted);
    apply({ search: normalizeKeyword(wanted) } as Partial<Query>);
  };
  // Returns false for rejected text, before the field's state or the query is touched.
  const type = (typed: string) => {
    if (accepts?.(typed) === false) return false;
    setText(typed);
    // Uses `typed`, as `text` is still the former value in this render. `reloadCount` stays the
    // same here, because the new search text already makes the query differ.
    if (debounced?.(searchType)) onQuery({ ...query, searchType, search: normalizeKeyword(typed) });
    else if (suggestions) setOpen('suggestions');
  };
  // Text typed for one type is not kept for another, so the field is emptied.
  const chooseType = (chosen: number) => {
    close();
    setSearchType(chosen);
    setText('');
    // With text "ab" in the field, the table reloads at once with the new type and no search. With
    // an empty field nothing reloads, and the type waits for the next change. Both values are
    // passed on because the state set above is not yet visible to `apply`.
    if (text) apply({ searchType: chosen, search: '' } as Partial<Query>);
  };

  const time = useTimeRange({
    value: query.range,
    secondTap: 'ignore',
    // Goes through `apply`, so a new period also submits the text and type chosen so far.
    onChange: (range) => apply({ range } as Partial<Query>),
  });
  // If no entry has this status, both are undefined and the button shows no label.
  const { label, status } = searchTypes.find((entry) => entry.status === searchType) ?? {};
  const [from, to] = query.range.usedListDateRange;
  return (
    <LandscapePage
      bar={
        <>
          <TimeRangeButtons
            {...time.buttons}
            titleArr={time.buttons.titleArr.slice(0, 3)}
            buttonClickFunc={(index) => {
              // A tap on a period need not lead to `onChange`, so the open panel is closed here
              // rather than left to `apply`.
              close();
              time.buttons.buttonClickFunc(index);
            }}
            isShowBorder={false}
            addStyle={styles.periods}
            selectedStyle={styles.selected}
          />
          {from && (
            <Text style={styles.range}>
              {from}—{to}
            </Text>
          )}
          <FilterSwitch isFiltered={isFiltered} isOpen={open === 'filter'} onPress={() => toggle('filter')} />
          <View style={styles.search}>
            <Touchable
              accessibilityRole="button"
              accessibilityLabel={`搜索类型：${label ?? ''}`}
              aria-expanded={open === 'types'}
              onPress={() => toggle('types')}
              style={styles.type}
            >
              <Text style={styles.typeText}>{label}</Text>
              <Image
                source={open === 'types' ? AppImages.arrowUpIcon : AppImages.arrowDownIcon}
                style={styles.icon}
              />
            </Touchable>
            <View style={styles.field}>
              <Image source={AppImages.searchIconImage} style={[styles.icon, styles.magnifier]} />
              <SearchInput
                updataProps
                searchText={text}
                maxLength={undefined}
                placeholder={`搜索${status ? label : ''}`}
                autoFocus={false}
                clearable
                returnKeyType="search"
                // In landscape, the Android keyboard would cover the page with its own text field.
                disableFullscreenUI
                onFocus={() => setOpen(suggestions && !debounced?.(searchType) ? 'suggestions' : undefined)}
                onChangeText={type}
                clearCallBack={() => {
                  // The keyboard covers a part of the table.
                  Keyboard.dismiss();
                  // Clearing applies at once, without waiting for a submit. The empty text is
                  // passed on because `text` still holds the old one.
                  search('');
                }}
                onSubmitEditing={() => search(text)}
                inputStyle={styles.input}
              />
            </View>
          </View>
        </>
      }
    >
      <StickyTable
        footerNoMoreDataText="暂无更多数据"
        footerEmptyDataComponent={
          <EmptyState
            Type="searchEmptyData"
            StatesText={query.search ? <NothingFound of={query.search} /> : undefined}
            _Height={scaleSize(500)}
            reduceHeight={0}
          />
        }
        {...schema}
        columns={columns(apply)}
      />
      {filter(open === 'filter', closed('filter'), apply)}
      <ZVModalBox
        isOpen={open === 'types'}
        onClosed={closed('types')}
        style={styles.types}
        contentView={
          <CheckBox
            type="list"
            isCancel={false}
            listData={searchTypes}
            fieldNames={{ valueName: 'status' }}
            value={searchType}
            handleChange={(choice) => chooseType(Number(choice))}
            itemStyle={styles.typeRow}
          />
        }
      />
      {suggestions && (
        <ZVModalBox
          isOpen={open === 'suggestions'}
          onClosed={closed('suggestions')}
          style={styles.suggestions}
          contentView={suggestions(text.trim(), search)}
        />
      )}
    </LandscapePage>
  );
}

const styles = StyleSheet.create({
  periods: { width: scaleSize(300), borderWidth: 0 },
  selected: { fontWeight: FONT_WEIGHT },
  range: {
    paddingHorizontal: scaleSize(12),
    lineHeight: scaleSize(48),
    borderWidth: pixelRatio(1),
    borderColor: THEME_COLOR,
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: THEME_COLOR,
  },
  search: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
  type: {
    minHeight: scaleSize(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(12),
  },
  typeText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  icon: { width: scaleSize(32), height: scaleSize(32) },
  field: {
    width: scaleSize(400),
    height: scaleSize(64),
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: scaleSize(8),
    backgroundColor: '#FFFFFF',
  },
  magnifier: { position: 'absolute', left: scaleSize(16) },
  /** Reaches below the magnifier, so that a tap on that begins typing. */
  input: { height: scaleSize(64), paddingLeft: scaleSize(56) },
  types: { width: scaleSize(304), alignSelf: 'flex-end', maxHeight: '100%' },
  typeRow: { height: scaleSize(80) },
  suggestions: { width: scaleSize(440), height: scaleSize(400), alignSelf: 'flex-end' },
});
