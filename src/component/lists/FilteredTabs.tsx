import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { withoutChoices } from '@/core/lists/filters/choices';
import type { ListFamily } from '@/core/lists/listsDefinition';
import { createListPlace, type ListPlace, usePagedList, usePlace } from '@/core/lists/usePagedList';
import { isAnswered } from '@/utils/RefreshState';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { FilterBar } from '../filterMenu/FilterBar';
import { FilterPanels } from '../filterMenu/FilterPanels';
import { useFilterMenu } from '../filterMenu/useFilterMenu';
import { SearchLayer, type SearchLayerHandle } from '../SearchLayer';
import { RefreshListView } from '../zvComponent/lists/RefreshListView';
import type { SkeletonType } from '../zvComponent/lists/SkeletonLoader';
import { SeparatorLine } from '../zvComponent/SeparatorLine';
import { WatermarkView } from '../zvComponent/WatermarkView';
import { SwitchedLists } from './SwitchedLists';
import { type HeaderAction, TabHeader } from './TabHeader';
import { TabPages } from './TabPages';

interface ListView<Kind extends string, Choices, Row> {
  kind: Kind;
  renderCard: (row: Row) => ReactElement | null;
  skeleton?: SkeletonType;
  /** Stands above the rows, and scrolls with them. */
  header?: ReactElement;
  /** Stands in an empty list. */
  empty?: (list: Choices & { word: string }) => ReactElement | undefined;
}

/** What a tab's note may tell of the list in sight, or do with it. */
export interface NotedList<Row> {
  rows: Row[];
  /** How many records there are, once that is known. */
  total: number | undefined;
  closePanel: () => void;
}

/** A tab shows one list, or one of several that stand behind a switch. */
export type ListTab<Kind extends string, Choices, Row> = {
  title: string;
  /** Stands beside the search. */
  action?: HeaderAction;
  /** Stands at the left of the filter bar. */
  note?: (list: NotedList<Row>) => ReactNode;
  bottomBar?: ReactNode;
} & (
  | ListView<Kind, Choices, Row>
  | { lists: readonly (ListView<Kind, Choices, Row> & { label: string })[] }
  /** The tab draws its list itself. */
  | { content: ReactNode }
);

export interface FilteredTabsHandle<Choices> {
  /**
   * Opens that tab with its list narrowed, whatever was searched for. A search and a pull-down look through everything
   * again, and so does the user who comes back to the tab himself.
   */
  open: (index: number, narrowedTo: Partial<Choices>) => void;
}

interface FilteredTabsProps<Kind extends string, Choices, Row> {
  ref?: Ref<FilteredTabsHandle<Choices>>;
  family: ListFamily<Kind, Choices, Row>;
  /** The same ones as long as the page is open. */
  tabs: readonly ListTab<Kind, Choices, Row>[];
  /** The tab that is open at first. */
  firstTab?: number;
  /** Takes the place of the tabs' titles. */
  title?: string;
  underlined?: boolean;
  /** Names what can be searched for. Without it there is no search. */
  placeholder?: string;
  /** "取消" puts back the word that narrows the list, instead of leaving what was typed. */
  forgetsCancelled?: boolean;
  /** Emptying the search, by its button or by "取消", shows the whole list again at once. */
  emptiesAtOnce?: boolean;
  /** What the filters offer beside their fixed tables. */
  offers?: Partial<Choices>;
  /** Fetches what a filter panel offers. The panel shows after it. */
  beforeOpen?: (panel: string) => Promise<unknown> | undefined;
}

/** What the user has set for a list. */
interface Settings<Choices> {
  choices: Choices;
  /** The text with which the search opens. Applied when the list restarts. */
  word: string;
  /** Goes before the choices. */
  narrowedTo?: Partial<Choices>;
}

interface FamilyListHandle {
  restart: () => void;
}

/** Lists of one family as tabs. Search, days and filters are those of the list in sight. */
export function FilteredTabs<Kind extends string, Choices extends object, Row>(
  props: FilteredTabsProps<Kind, Choices, Row>,
) {
  const { family, tabs, placeholder, offers } = props;
  const [selected, setSelected] = useState(props.firstTab ?? 0);
  /** The place of the list in sight, for tabs with several. */
  const [shown, setShown] = useState<Record<string, number>>({});
  /** The open panel of the filter menu. */
  const [open, setOpen] = useState<string>();
  const closePanel = () => setOpen(undefined);
  const search = useRef<SearchLayerHandle>(null);
  const [places] = useState(() => ofEach(family, () => createListPlace<Row>(family)));
  const builtLists = useRef<Partial<Record<Kind, FamilyListHandle | null>>>({});
  const [settings, setSettings] = useState(() => ofEach(family, firstSettings));

  const tab = tabs[selected];
  const lists = tab ? listsOf(tab) : [];
  const view = lists[shown[tab?.title ?? ''] ?? 0] ?? lists[0];
  const kind = view?.kind ?? (Object.keys(family.lists)[0] as Kind);
  const { choices, word, narrowedTo } = settings[kind];
  const wordInForce = usePlace(places[kind], (list) => list.wordInForce);

  const set = (change: (former: Settings<Choices>) => Partial<Settings<Choices>>, of = kind) =>
    setSettings((former) => ({ ...former, [of]: { ...former[of], ...change(former[of]) } }));
  const restart = (of = kind, change?: Partial<Settings<Choices>>) => {
    set(() => ({ narrowedTo: undefined, ...change }), of);
    // The others load when they are built.
    builtLists.current[of]?.restart();
  };
  const openTab = (index: number, narrowedTo?: Partial<Choices>) => {
    closePanel();
    setSelected(index);
    for (const list of listsOf(tabs[index]))
      if (narrowedTo || settings[list.kind].narrowedTo) restart(list.kind, { word: '', narrowedTo });
  };
  useImperativeHandle(props.ref, () => ({ open: openTab }));
  const select = (index: number) => {
    if (index === selected) closePanel();
    else openTab(index);
  };

  const menu = useFilterMenu<Choices>(family.lists[kind].filters, {
    state: { ...choices, ...offers },
    change: (name: string, value: unknown) =>
      set((former) => ({ choices: { ...former.choices, [name]: value } })),
    open,
    onOpenChange: (panel, isOpen) => setOpen(isOpen ? panel : undefined),
    beforeOpen: props.beforeOpen,
    onApply: () => restart(kind, { narrowedTo }),
  });

  return (
    <View style={styles.page}>
      <TabHeader
        title={props.title}
        underlined={props.underlined}
        tabs={tabs}
        selected={selected}
        onSelect={select}
        onSearch={
          view && placeholder
            ? () => {
                closePanel();
                return search.current?.open();
              }
            : undefined
        }
        wordInForce={wordInForce}
        action={tab?.action}
      />
      <SearchLayer
        ref={search}
        word={word}
        wordInForce={props.forgetsCancelled ? wordInForce : undefined}
        placeholder={placeholder ?? ''}
        onChangeWord={(typed) => set(() => ({ word: typed }))}
        onSearch={() => restart()}
        {...(props.emptiesAtOnce && {
          onClear: () => restart(),
          onCancel: () => restart(kind, { word: '' }),
        })}
      />
      {view && (menu.definition.panels.length > 0 || tab?.note) && (
        <>
          <FilterBar menu={menu}>
            {tab?.note && <Note place={places[kind]} note={tab.note} closePanel={closePanel} />}
          </FilterBar>
          <SeparatorLine style={styles.line} />
        </>
      )}
      <WatermarkView style={styles.lists}>
        <FilterPanels menu={menu}>
          <TabPages
            selected={selected}
            onSelect={select}
            buildAll
            pages={tabs.map((page) => ({
              title: page.title,
              content:
                'content' in page ? (
                  page.content
                ) : (
                  <>
                    <SwitchedLists
                      lists={listsOf(page).map((list) => ({
                        ...list,
                        content: (
                          <FamilyList
                            ref={(built) => {
                              builtLists.current[list.kind] = built;
                            }}
                            family={family}
                            place={places[list.kind]}
                            settings={settings[list.kind]}
                            view={list}
                            onWiden={() => restart(list.kind)}
                          />
                        ),
                      }))}
                      shown={shown[page.title] ?? 0}
                      onShow={(index) => {
                        closePanel();
                        setShown({ ...shown, [page.title]: index });
                      }}
                    />
                    {page.bottomBar}
                  </>
                ),
            }))}
          />
        </FilterPanels>
      </WatermarkView>
    </View>
  );
}

const ofEach = <Kind extends string, Choices, Row, Value>(
  { lists }: ListFamily<Kind, Choices, Row>,
  make: (list: ListFamily<Kind, Choices, Row>['lists'][Kind]) => Value,
) =>
  Object.fromEntries(Object.keys(lists).map((kind) => [kind, make(lists[kind as Kind])])) as Record<
    Kind,
    Value
  >;

const firstSettings = <Choices,>({
  filters,
  initial,
}: ListFamily<string, Choices, unknown>['lists'][string]): Settings<Choices> => ({
  choices: { ...withoutChoices(filters), ...initial } as Choices,
  word: '',
});

const listsOf = <Kind extends string, Choices, Row>(
  tab: ListTab<Kind, Choices, Row> | undefined,
): readonly (ListView<Kind, Choices, Row> & { label?: string })[] => {
  if (!tab || 'content' in tab) return [];
  return 'lists' in tab ? tab.lists : [tab];
};

interface NoteProps<Row> {
  place: ListPlace<Row>;
  note: (list: NotedList<Row>) => ReactNode;
  closePanel: () => void;
}

function Note<Row>({ place, note, closePanel }: NoteProps<Row>) {
  const { rows, total, loading } = usePlace(place, (list) => list);
  return note({ rows, total: isAnswered(loading, rows) ? total : undefined, closePanel });
}

interface FamilyListProps<Kind extends string, Choices, Row> {
  ref: Ref<FamilyListHandle>;
  family: ListFamily<Kind, Choices, Row>;
  place: ListPlace<Row>;
  settings: Settings<Choices>;
  view: ListView<Kind, Choices, Row>;
  /** Shows the whole list again. */
  onWiden: () => void;
}

/** Loads its first page when it is built. */
function FamilyList<Kind extends string, Choices, Row>(props: FamilyListProps<Kind, Choices, Row>) {
  const { family, place, settings, view, onWiden } = props;
  const { word, narrowedTo } = settings;
  const choices = { ...settings.choices, ...narrowedTo };
  const { list, wordInForce, restart } = usePagedList({
    place,
    query: {},
    word,
    request: ({ page, size }, searched) =>
      family.request({ ...choices, word: searched }, view.kind, { page, size }),
    keyOf: family.keyOf,
    shows: family.shows,
    keepRows: family.keepRows,
  });
  useImperativeHandle(props.ref, () => ({ restart }));
  return (
    <RefreshListView
      {...list}
      renderItem={({ item }) => view.renderCard(item)}
      loaderSkeletonType={view.skeleton}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={view.header}
      footerEmptyDataComponent={view.empty?.({ ...choices, word: wordInForce })}
      onHeaderRefresh={narrowedTo ? onWiden : list.onHeaderRefresh}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  lists: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  /** Above the panels, which slide in from behind the bar. */
  line: { zIndex: 3 },
});
