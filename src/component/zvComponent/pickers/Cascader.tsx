import { type Ref, useImperativeHandle, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppImages } from '../images';
import {
  anyItem,
  CascadeColumn,
  type CascadeColumnHandle,
  cascadeStyles,
  isSameValue,
} from './CascadeColumn';

export interface CascaderHandle {
  /** Scrolls the left column to the top, without changing the choice. */
  scrollToTop(): void;
}

interface CascaderProps<Item> {
  ref?: Ref<CascaderHandle>;
  data?: readonly Item[];
  textName?: string;
  valueName?: string;
  childrenName?: string;
  /** The value chosen in the left column; `rightActive` is the one chosen in the right column. */
  leftActive?: string | number | null;
  rightActive?: string | number | null;
  clickNav?: (item: Item, index: number) => void;
  clickItem?: (item: Item, index: number) => void;
  style?: StyleProp<ViewStyle>;
  leftStyle?: StyleProp<ViewStyle>;
}

/** A picker with two levels, such as districts and their areas. The caller controls the choice. */
export function Cascader<Item extends object>(props: CascaderProps<Item>) {
  const { data = [], textName = 'label', valueName = 'value', childrenName = 'children' } = props;
  const left = useRef<CascadeColumnHandle>(null);
  const right = useRef<CascadeColumnHandle>(null);
  useImperativeHandle(props.ref, () => ({ scrollToTop: () => left.current?.scrollToTop() }), []);

  const field = (item: Item, name: string) => (item as Record<string, unknown>)[name];
  const withAny = (items: readonly Item[]) => [
    { [valueName]: anyItem.value, [textName]: anyItem.label } as Item,
    ...items,
  ];
  /** The index of the row with this value, or else of "不限". */
  const rowOf = (items: readonly Item[], value: unknown) =>
    Math.max(
      0,
      items.findLastIndex((item) => isSameValue(field(item, valueName), value)),
    );

  const parents = withAny(data);
  const chosenParent = rowOf(parents, props.leftActive);
  const chosen = parents[chosenParent];
  const children = withAny((chosen && (field(chosen, childrenName) as Item[] | null)) || []);

  return (
    <View style={[cascadeStyles.columns, styles.picker, props.style]}>
      <CascadeColumn
        ref={left}
        texts={parents.map((item) => String(field(item, textName) ?? ''))}
        chosen={chosenParent}
        onPress={(index) => {
          right.current?.scrollToTop();
          if (parents[index]) props.clickNav?.(parents[index], index);
        }}
        style={props.leftStyle}
      />
      <CascadeColumn
        ref={right}
        texts={children.map((item) => String(field(item, textName) ?? ''))}
        chosen={rowOf(children, props.rightActive)}
        onPress={(index) => children[index] && props.clickItem?.(children[index], index)}
        check={AppImages.themeChecked}
      />
    </View>
  );
}

const styles = StyleSheet.create({ picker: { flex: 1 } });
