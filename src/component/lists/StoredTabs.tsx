import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { appStore, usePart } from '@/store/appStore';
import type { FamilyCreators } from '@/store/familyCreators';
import type { FamilyList, RowOf } from '@/store/storedFamily';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { FilterBar } from '../filterMenu/FilterBar';
import { FilterPanels } from '../filterMenu/FilterPanels';
import { useFilterMenu } from '../filterMenu/useFilterMenu';
import { SearchLayer, type SearchLayerHandle } from '../SearchLayer';
import { SeparatorLine } from '../zvComponent/SeparatorLine';
import { WatermarkView } from '../zvComponent/WatermarkView';
import { type ListView, SwitchedLists } from './StoredLists';
import { type HeaderAction, TabHeader } from './TabHeader';
import { TabPages } from './TabPages';

/** A list of the family that its tab draws itself. */
interface OwnContent<Kind extends string> {
  kind: Kind;
  content: ReactNode;
}

/** A tab shows one list, or one of several that stand behind a switch. */
export type ListTab<Kind extends string, Row> = {
  title: string;
  /** What the slice's `tabIndex` holds for the tab. By default its place. */
  code?: number;
  /** Stands beside the search. */
  action?: HeaderAction;
  /** Stands at the left of the filter bar. What it does may close the open panel. */
  note?: ReactNode | ((closePanel: () => void) => ReactNode);
  bottomBar?: ReactNode;
} & (
  | ListView<Kind, Row>
  | { lists: readonly (ListView<Kind, Row> & { label: string })[] }
  | OwnContent<Kind>
);

interface FilteredTabsProps<Kind extends string, List extends FamilyList, Params> {
  creators: FamilyCreators<Kind, List, Params>;
  /** The same ones as long as the page is open. */
  tabs: readonly ListTab<Kind, RowOf<List>>[];
  /** The tab that is open at first. */
  firstTab?: number;
  /** Goes into every request. */
  params?: Params;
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
  offers?: Partial<List>;
  /** Fetches what a filter panel offers. The panel shows after it. */
  beforeOpen?: (panel: string) => Promise<unknown> | undefined;
}

/** Lists of one family as tabs. Search, days and filters are those of the list in sight. */
export function FilteredTabs<Kind extends string, List extends FamilyList, Params>(
  props: FilteredTabsProps<Kind, List, Params>,
) {
  const { creators, tabs, offers, placeholder } = props;
  const params = props.params as Params;
  const { family } = creators;
  const tabIndex = usePart(creators.slice, (slice) => (slice as { tabIndex?: number }).tabIndex);
  const search = useRef<SearchLayerHandle>(null);
  /** The open panel of the filter menu. */
  const [open, setOpen] = useState<string>();
  /** The place of the list in sight, for tabs with several. */
  const [shown, setShown] = useState<Record<string, number>>({});

  const codeOf = (index: number) => tabs[index]?.code ?? index;
  const selected = Math.max(
    0,
    tabs.findIndex((_, index) => codeOf(index) === tabIndex),
  );
  const tab = tabs[selected];
  const select = (index: number) => {
    setOpen(undefined);
    if (creators.selectTab) appStore.dispatch(creators.selectTab(codeOf(index)));
  };
  const start = useEffectEvent(() => select(props.firstTab ?? 0));
  const { reset } = creators;
  useEffect(() => {
    start();
    return () => {
      appStore.dispatch(reset());
    };
  }, [reset]);

  const lists = tab ? listsOf(tab) : [];
  const view = lists[shown[tab?.title ?? ''] ?? 0] ?? lists[0];
  const own = tab && 'content' in tab ? tab : undefined;
  const kind = own?.kind ?? view?.kind ?? (Object.keys(family.lists)[0] as Kind);
  const choices = usePart(creators.slice, (slice) => family.readWithoutRows(slice, kind));
  const list = { ...choices, ...offers };
  const change = (name: string, value: unknown) =>
    appStore.dispatch(creators.change(`${kind}${name}` as never, value as never) as never);
  const wordInForce = usePart(creators.slice, (slice) => family.wordInForce(slice, kind));
  const restart = () => appStore.dispatch(creators.restart(kind, params));

  const menu = useFilterMenu<List>(family.filtersOf(kind), {
    state: list,
    change,
    open,
    onOpenChange: (panel, isOpen) => setOpen(isOpen ? panel : undefined),
    beforeOpen: props.beforeOpen,
    reset: () => appStore.dispatch(creators.resetFilter(kind)),
    restore: () => appStore.dispatch(creators.proofFilterIndex(kind)),
    onApply: restart,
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
          placeholder
            ? () => {
                setOpen(undefined);
                return search.current?.open();
              }
            : undefined
        }
        wordInForce={wordInForce}
        action={tab?.action}
      />
      <SearchLayer
        ref={search}
        word={list[family.search as keyof List] as string}
        wordInForce={props.forgetsCancelled ? wordInForce : undefined}
        placeholder={placeholder ?? ''}
        onChangeWord={(word) => {
          change(family.search, word);
        }}
        onSearch={() => {
          view?.widen?.();
          restart();
        }}
        {...(props.emptiesAtOnce && {
          onClear: restart,
          onCancel: () => {
            change(family.search, '');
            restart();
          },
        })}
      />
      {(menu.definition.panels.length > 0 || tab?.note) && (
        <>
          <FilterBar menu={menu}>
            {typeof tab?.note === 'function' ? tab.note(() => setOpen(undefined)) : tab?.note}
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
                      creators={creators}
                      params={params}
                      lists={listsOf(page)}
                      shown={shown[page.title] ?? 0}
                      onShow={(index) => {
                        setOpen(undefined);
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

const listsOf = <Kind extends string, Row>(
  tab: ListTab<Kind, Row>,
): readonly (ListView<Kind, Row> & { label?: string })[] => {
  if ('content' in tab) return [];
  return 'lists' in tab ? tab.lists : [tab];
};

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  lists: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  /** Above the panels, which slide in from behind the bar. */
  line: { zIndex: 3 },
});
