import { type ReactElement, type ReactNode, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { initialChoices } from '@/core/lists/filters/choices';
import type { ListsDefinition } from '@/core/lists/listsDefinition';
import {
  createListController,
  type ListController,
  useListSelector,
  usePagedList,
} from '@/core/lists/usePagedList';
import { hasListResult } from '@/utils/RefreshState';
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
  /** Shown above the rows; scrolls with them. */
  header?: ReactElement;
  empty?: (list: Choices & { keyword: string }) => ReactElement | undefined;
  /** Leaves room for the phone's home indicator. */
  isShowProView?: boolean;
}

/** The visible list's data, passed to a tab's `note`. */
export interface NotedList<Row> {
  rows: Row[];
  /** Number of records; undefined until known. */
  total: number | undefined;
  closePanel: () => void;
}

/** A tab with one list, several behind a switch, or other content. */
export type ListTab<Kind extends string, Choices, Row> = {
  title: string;
  /** Shown beside the search button. */
  action?: HeaderAction;
  /** Shown at the left of the filter bar. */
  note?: (list: NotedList<Row>) => ReactNode;
  bottomBar?: ReactNode;
} & (
  | ListView<Kind, Choices, Row>
  | { lists: readonly (ListView<Kind, Choices, Row> & { label: string })[] }
  | { content: ReactNode }
);

export interface FilteredTabsHandle<Choices> {
  /**
   * Opens the tab, clears its search and filters its lists by `narrowedTo`. This filter ends when the user
   * searches, pulls to refresh, or leaves the tab and returns.
   */
  open: (index: number, narrowedTo: Partial<Choices>) => void;
}

interface FilteredTabsProps<Kind extends string, Choices, Row> {
  ref?: Ref<FilteredTabsHandle<Choices>>;
  definition: ListsDefinition<Kind, Choices, Row>;
  /** The page must not add, remove or reorder tabs. */
  tabs: readonly ListTab<Kind, Choices, Row>[];
  firstTab?: number;
  /** Shown instead of the tabs' titles. */
  title?: string;
  underlined?: boolean;
  /** Shown in the empty search field. If undefined, the page has no search. */
  placeholder?: string;
  /** "取消" restores the applied keyword instead of keeping the typed text. A cleared field stays empty. */
  restoresOnCancel?: boolean;
  /** Makes the clear button and "取消" clear the search and reload the list at once. */
  reloadsOnClear?: boolean;
  /** Filter options that the page loads, such as agencies. */
  offers?: Partial<Choices>;
  /** Runs when a filter panel opens, to load its options. A returned promise delays the panel. */
  beforeOpen?: (panel: string) => Promise<unknown> | undefined;
}

/** The user's settings for a list. */
interface Settings<Choices> {
  choices: Choices;
  /** The text in the search field. Applied when the list restarts. */
  keyword: string;
  /** Temporary filters, set by `FilteredTabsHandle.open`. They override `choices`. */
  narrowedTo?: Partial<Choices>;
}

interface TabListHandle {
  restart: () => void;
}

/** Tabs with the lists of one `definition`. Each list has its own search, date range and filters. */
export function FilteredTabs<Kind extends string, Choices extends object, Row>(
  props: FilteredTabsProps<Kind, Choices, Row>,
) {
  const { definition, tabs, placeholder, offers } = props;
  const [selected, setSelected] = useState(props.firstTab ?? 0);
  /** The index of each tab's visible list, by tab title. */
  const [shown, setShown] = useState<Record<string, number>>({});
  /** The open panel of the filter menu. */
  const [open, setOpen] = useState<string>();
  const closePanel = () => setOpen(undefined);
  const search = useRef<SearchLayerHandle>(null);
  const [controllers] = useState(() => ofEach(definition, () => createListController<Row>(definition)));
  const builtLists = useRef<Partial<Record<Kind, TabListHandle | null>>>({});
  const [settings, setSettings] = useState(() => ofEach(definition, firstSettings));

  const tab = tabs[selected];
  const lists = tab ? listsOf(tab) : [];
  const view = lists[shown[tab?.title ?? ''] ?? 0] ?? lists[0];
  const kind = view?.kind ?? (Object.keys(definition.lists)[0] as Kind);
  const { choices, keyword, narrowedTo } = settings[kind];
  const appliedKeyword = useListSelector(controllers[kind], (list) => list.appliedKeyword);

  const set = (change: (former: Settings<Choices>) => Partial<Settings<Choices>>, of = kind) =>
    setSettings((former) => ({ ...former, [of]: { ...former[of], ...change(former[of]) } }));
  const restart = (of = kind, change?: Partial<Settings<Choices>>) => {
    set(() => ({ narrowedTo: undefined, ...change }), of);
    // A list that isn't mounted yet loads when it mounts.
    builtLists.current[of]?.restart();
  };
  const openTab = (index: number, narrowedTo?: Partial<Choices>) => {
    closePanel();
    setSelected(index);
    for (const list of listsOf(tabs[index]))
      if (narrowedTo || settings[list.kind].narrowedTo) restart(list.kind, { keyword: '', narrowedTo });
  };
  useImperativeHandle(props.ref, () => ({ open: openTab }));
  const select = (index: number) => {
    if (index === selected) closePanel();
    else openTab(index);
  };

  const menu = useFilterMenu<Choices>(definition.lists[kind].filters, {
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
        appliedKeyword={appliedKeyword}
        action={tab?.action}
      />
      <SearchLayer
        ref={search}
        keyword={keyword}
        appliedKeyword={props.restoresOnCancel ? appliedKeyword : undefined}
        placeholder={placeholder ?? ''}
        onChangeKeyword={(typed) => set(() => ({ keyword: typed }))}
        onSearch={() => restart()}
        {...(props.reloadsOnClear && {
          onClear: () => restart(),
          onCancel: () => restart(kind, { keyword: '' }),
        })}
      />
      {view && (menu.definition.panels.length > 0 || tab?.note) && (
        <>
          <FilterBar menu={menu}>
            {tab?.note && <Note controller={controllers[kind]} note={tab.note} closePanel={closePanel} />}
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
                          <TabList
                            ref={(built) => {
                              builtLists.current[list.kind] = built;
                            }}
                            definition={definition}
                            controller={controllers[list.kind]}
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
  { lists }: ListsDefinition<Kind, Choices, Row>,
  make: (list: ListsDefinition<Kind, Choices, Row>['lists'][Kind]) => Value,
) =>
  Object.fromEntries(Object.keys(lists).map((kind) => [kind, make(lists[kind as Kind])])) as Record<
    Kind,
    Value
  >;

const firstSettings = <Choices,>({
  filters,
  initial,
}: ListsDefinition<string, Choices, unknown>['lists'][string]): Settings<Choices> => ({
  choices: { ...initialChoices(filters), ...initial } as Choices,
  keyword: '',
});

const listsOf = <Kind extends string, Choices, Row>(
  tab: ListTab<Kind, Choices, Row> | undefined,
): readonly (ListView<Kind, Choices, Row> & { label?: string })[] => {
  if (!tab || 'content' in tab) return [];
  return 'lists' in tab ? tab.lists : [tab];
};

interface NoteProps<Row> {
  controller: ListController<Row>;
  note: (list: NotedList<Row>) => ReactNode;
  closePanel: () => void;
}

function Note<Row>({ controller, note, closePanel }: NoteProps<Row>) {
  const { rows, total, loading } = useListSelector(controller, (list) => list);
  return note({ rows, total: hasListResult(loading, rows) ? total : undefined, closePanel });
}

interface TabListProps<Kind extends string, Choices, Row> {
  ref: Ref<TabListHandle>;
  definition: ListsDefinition<Kind, Choices, Row>;
  controller: ListController<Row>;
  settings: Settings<Choices>;
  view: ListView<Kind, Choices, Row>;
  /** Ends the temporary filter `narrowedTo` and reloads the list. */
  onWiden: () => void;
}

/** One list of a tab. Loads its first rows when mounted. */
function TabList<Kind extends string, Choices, Row>(props: TabListProps<Kind, Choices, Row>) {
  const { definition, controller, settings, view, onWiden } = props;
  const { keyword, narrowedTo } = settings;
  const choices = { ...settings.choices, ...narrowedTo };
  const { list, appliedKeyword, restart } = usePagedList({
    controller,
    query: {},
    keyword,
    request: ({ page, size }, searched) =>
      definition.request({ ...choices, keyword: searched }, view.kind, { page, size }),
    keyOf: definition.keyOf,
    reloadOn: definition.reloadOn,
    keepPreviousRows: definition.keepPreviousRows,
  });
  useImperativeHandle(props.ref, () => ({ restart }));
  return (
    <RefreshListView
      {...list}
      renderItem={({ item }) => view.renderCard(item)}
      loaderSkeletonType={view.skeleton}
      isShowProView={view.isShowProView}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={view.header}
      footerEmptyDataComponent={view.empty?.({ ...choices, keyword: appliedKeyword })}
      onHeaderRefresh={narrowedTo ? onWiden : list.onHeaderRefresh}
    />
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  lists: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  /** The filter panels slide in behind this line. */
  line: { zIndex: 3 },
});
