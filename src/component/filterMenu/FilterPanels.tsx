/*
 * Builds one modal panel for each panel in the menu's definition and fills it with a calendar,
 * region picker or option list per group. The pickers get their values from the pending fields of
 * menu.state and send changes back through menu.choose as a partial state. Nothing here writes an
 * applied field; reset, confirm and closing are handed to the menu.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isCalendar, isRegion, noChoice, optionsOf } from '@/core/lists/filters/choices';
import type { ChoiceGroup, DayGroup, FilterPanel, RegionGroup } from '@/core/lists/filters/definition';
import { hiddenFromScreenReader } from '@/platform/screenReader';
import type { CascadeItem } from '@/utils/cascade';
import { scaleSize } from '@/utils/ScreenUtil';
import { ZVModalBox } from '../zvComponent/overlays/ZVModalBox';
import { Cascader } from '../zvComponent/pickers/Cascader';
import { CascadeSelector } from '../zvComponent/pickers/CascadeSelector';
import { CheckBox, type ItemKey } from '../zvComponent/pickers/CheckBox';
import { RangeCalendar } from '../zvComponent/pickers/RangeCalendar';
import type { FilterMenu } from './useFilterMenu';

interface FilterPanelsProps<State> {
  menu: FilterMenu<State>;
  /** The panels' distance from the top of their parent view, in points. */
  modalPosition?: number;
}

/**
 * The panels of a filter menu. An open panel covers its parent view below `modalPosition`, and hides
 * `children` from screen readers.
 */
export const FilterPanels = <State,>({
  children,
  ...props
}: FilterPanelsProps<State> & { children?: ReactNode }) => (
  <>
    {props.menu.definition.panels.map((panel) => (
      <Panel key={panel.name} {...props} panel={panel} />
    ))}
    {children && (
      <View style={styles.below} {...hiddenFromScreenReader(!!props.menu.open)}>
        {children}
      </View>
    )}
  </>
);

function Panel<State>({
  menu,
  panel,
  modalPosition,
}: FilterPanelsProps<State> & { panel: FilterPanel<State> }) {
  /** Counts presses on "重置". Each one clears the region picker by remounting it. */
  const [resets, setResets] = useState(0);
  // Calendars and regions are sorted out first, so what is left for Choices is a plain group of
  // options.
  const groups = panel.groups.map((group, index) => {
    const props = { menu, panel };
    // biome-ignore lint/suspicious/noArrayIndexKey: the groups of a panel are fixed
    if (isCalendar(group)) return <Days key={index} {...props} group={group} />;
    return isRegion(group) ? (
      // biome-ignore lint/suspicious/noArrayIndexKey: the groups of a panel are fixed
      <Region key={`${index}.${resets}`} {...props} group={group} />
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: the groups of a panel are fixed
      <Choices key={index} {...props} group={group} />
    );
  });
  // While the menu is loading the box stays closed, even though menu.open already names the panel.
  // Lists and region pickers fill a plain view; the other groups share one ScrollView.
  return (
    <ZVModalBox
      isOpen={menu.open === panel.name && !menu.isLoading}
      onClosed={() => menu.closed(panel)}
      modalPosition={modalPosition}
      label={panel.caption}
      style={[styles.fitted, { height: panel.height }]}
      hasFooter={!panel.list}
      onReset={() => {
        setResets(resets + 1);
        menu.reset(panel);
      }}
      onConfirm={() => menu.confirm(panel)}
      contentView={
        panel.list || panel.groups.some(isRegion) ? (
          <View style={styles.fill}>{groups}</View>
        ) : (
          <ScrollView contentContainerStyle={panel.groups.some(isCalendar) ? styles.calendar : styles.grids}>
            {groups}
          </ScrollView>
        )
      }
    />
  );
}

interface GroupProps<State, Group> {
  menu: FilterMenu<State>;
  panel: FilterPanel<State>;
  group: Group;
}

/**
 * Translates between the form a group's choice has in the state and the one CheckBox works with.
 * Options are identified by valueField where the group names one, otherwise through keyValue.
 */
function Choices<State>({ menu, panel, group }: GroupProps<State, ChoiceGroup<State>>) {
  const options = optionsOf(group, menu.state);
  // Drops the group's title along with its options.
  if (options.length === 0) return null;
  const none = noChoice(group);
  const pending = menu.state[group.pending] as ItemKey | ItemKey[] | undefined;
  // Such a group keeps its single choice in an array: [3] becomes 3 and [] becomes null. It fits
  // single choice only, as just the first element is read.
  const held = group.pendingIsArray && Array.isArray(pending) ? (pending[0] ?? null) : pending;
  // A held 0 is a real choice and survives the ?? here. Only null or undefined falls back, to an
  // empty selection or to the option that is marked while nothing is chosen.
  const chosen = held ?? (group.multiple ? [] : (group.markedWithoutChoice ?? null));
  return (
    <CheckBox<object, boolean>
      type={panel.list ? 'list' : 'grid'}
      title={group.title}
      titleStyle={styles.title}
      listData={options}
      fieldNames={{ text: group.text, valueName: group.valueField }}
      multiple={group.multiple}
      column={group.column}
      {...(group.valueField ? { value: chosen } : { keyValue: chosen })}
      itemStyle={panel.list && styles.row}
      handleChange={(selection) => {
        // Tests for null and an empty array instead of falsiness, so that choosing 0 isn't taken
        // for clearing.
        const isNone = selection === null || (Array.isArray(selection) && selection.length === 0);
        // The reverse of the unwrapping above: 3 is stored as [3].
        const choice = group.pendingIsArray ? [selection] : selection;
        menu.choose(panel, { [group.pending]: isNone ? none : choice } as Partial<State>);
      }}
    />
  );
}

/**
 * A pending value of null or undefined is passed on as an empty range.
 */
const Days = <State,>({ menu, panel, group }: GroupProps<State, DayGroup<State>>) => (
  <RangeCalendar
    range={(menu.state[group.pending] ?? []) as string[]}
    sameDayTwice={group.sameDayTwice}
    onChange={(days) => menu.choose(panel, { [group.pending]: days } as Partial<State>)}
  />
);

/**
 * Edits two fields of the state, district and trade area, with one of two pickers. Missing regions
 * give the picker an empty list.
 */
function Region<State>({ menu, panel, group }: GroupProps<State, RegionGroup<State>>) {
  const regions = group.regions(menu.state) ?? [];
  const district = menu.state[group.district.pending] as Partial<CascadeItem> | null;
  const tradeArea = menu.state[group.tradeArea.pending] as Partial<CascadeItem> | null;
  // Both fields go into one patch, so a new district never stands beside the trade area of the old
  // one.
  const choose = (nextDistrict: object | null, nextTradeArea: object) =>
    menu.choose(panel, {
      [group.district.pending]: nextDistrict,
      [group.tradeArea.pending]: nextTradeArea,
    } as Partial<State>);

  // This picker reports both levels at once and needs a number for each, so a missing choice is
  // given as 0.
  if (group.picker === 'selector') {
    return (
      <CascadeSelector
        data={regions}
        value={[district?.value ?? 0, tradeArea?.value ?? 0]}
        onConfirm={(_, [parent, child]) => choose(parent, child)}
        style={styles.fill}
      />
    );
  }
  // Here the levels are tapped one by one. A tap on a district stores it with {} as the trade
  // area; a tap on an area keeps the district, and an area with value 0 is stored as {} too, which
  // leaves the district alone in force.
  return (
    <Cascader
      data={regions}
      leftActive={district?.value}
      rightActive={tradeArea?.value}
      clickNav={(item) => choose(item, {})}
      clickItem={(item) => choose(district, item.value === 0 ? {} : item)}
    />
  );
}

const styles = StyleSheet.create({
  /** On phones, `flex: 1` would have no height in a panel that is as high as its content. */
  fill: { flexGrow: 1, flexShrink: 1 },
  below: { flex: 1 },
  fitted: { maxHeight: '85%' },
  /** Reserves the month's height while the calendar loads. */
  calendar: { minHeight: scaleSize(700) },
  grids: { paddingBottom: scaleSize(24) },
  title: { paddingTop: scaleSize(32) },
  row: { height: scaleSize(80) },
});
