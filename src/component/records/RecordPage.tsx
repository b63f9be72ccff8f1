import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingFailed } from '@/component/LoadingFailed';
import { TabPages } from '@/component/lists/TabPages';
import { TabStrip } from '@/component/TabStrip';
import { RetryLine } from '@/component/zvComponent/lists/RetryLine';
import { SkeletonLoader, type SkeletonType } from '@/component/zvComponent/lists/SkeletonLoader';
import { PageHeader } from '@/component/zvComponent/PageHeader';
import { WatermarkView } from '@/component/zvComponent/WatermarkView';
import { useGrants } from '@/core/grants';
import type { RecordResult } from '@/core/useRecord';
import type { AuthorityKey } from '@/utils/authority';
import { BACKGROUND_COLOR } from '@/utils/ThemeTokens';
import { ActionBar, type BarAction } from './ActionBar';

export type RecordTab<Held> = {
  title: string;
  grant?: AuthorityKey;
} & (
  | { content: (record: Held) => ReactNode }
  /** A tab that loads its own data. It's shown even while the page's record is missing. */
  | { standalone: ReactNode }
);

interface HeaderAction
  extends Pick<
    Parameters<typeof PageHeader>[0],
    'rightTitle' | 'rightTitleColor' | 'rightIcon' | 'rightView' | 'rightLabel' | 'rightItem'
  > {
  /** Runs on a press at the header's right end. A `rightItem` must handle its own presses. */
  onPress?: () => void;
}

const noHeaderAction: Partial<HeaderAction> = {};

interface RecordPageProps<Held> {
  title: string;
  result: RecordResult<Held>;
  /** Runs instead of going back. */
  backClick?: () => void;
  skeleton?: SkeletonType;
  /** The page's content, above any tabs. */
  children?: (record: Held) => ReactNode;
  tabs?: (RecordTab<Held> | false | null | undefined)[];
  headerAction?: (record: Held) => HeaderAction | false | null | undefined;
  /** Shown above the buttons. */
  foot?: (record: Held) => ReactNode;
  /** The buttons at the bottom. Falsy entries are skipped, as are those whose `grant` the user lacks. */
  actions?: (record: Held) => (BarAction | false | null | undefined)[];
}

/** The page of one record, with a skeleton until it has loaded. */
export function RecordPage<Held>(props: RecordPageProps<Held>) {
  const { title, result, skeleton = 'estateOperationDetail', children, tabs } = props;
  const { record, hasFailed, isStale, reload } = result;
  const { onPress, ...look } = (record && props.headerAction?.(record)) || noHeaderAction;
  const missing = hasFailed ? <LoadingFailed onRetry={reload} /> : <SkeletonLoader _Type={skeleton} />;
  return (
    <View style={styles.page}>
      <PageHeader title={title} backClick={props.backClick} {...look} rightClick={onPress} />
      <WatermarkView>
        {isStale && <RetryLine what="最新数据" onRetry={reload} />}
        {record && children?.(record)}
        {tabs && (record || tabs.some((tab) => tab && 'standalone' in tab)) ? (
          <Tabs record={record} tabs={tabs} missing={missing} />
        ) : (
          !record && missing
        )}
      </WatermarkView>
      {record && props.foot?.(record)}
      {record && props.actions && <ActionBar actions={props.actions(record)} />}
    </View>
  );
}

interface TabsProps<Held> {
  record: Held | undefined;
  tabs: NonNullable<RecordPageProps<Held>['tabs']>;
  /** A skeleton while the record loads, or an error message if it couldn't be loaded. */
  missing: ReactNode;
}

/** The tabs scroll if their titles have more characters than this in total. */
const FITTING_TITLES = 20;

function Tabs<Held>({ record, tabs, missing }: TabsProps<Held>) {
  const granted = useGrants();
  const [selected, setSelected] = useState(0);
  const shown = tabs.filter((tab) => !!tab && (!tab.grant || granted(tab.grant))) as RecordTab<Held>[];
  return (
    <>
      <TabStrip
        items={shown}
        selected={selected}
        onSelect={setSelected}
        scrollable={shown.map((tab) => tab.title).join('').length > FITTING_TITLES}
      />
      <TabPages
        selected={selected}
        onSelect={setSelected}
        pages={shown.map((tab) => ({
          title: tab.title,
          content: 'standalone' in tab ? tab.standalone : record ? tab.content(record) : missing,
        }))}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
