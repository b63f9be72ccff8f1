import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { CascadeItem, CascadeParent } from '@/utils/cascade';
import { AppImages } from '../images';
import {
  anyItem,
  CascadeColumn,
  type CascadeColumnHandle,
  cascadeStyles,
  isSameValue,
} from './CascadeColumn';

type Value = CascadeItem['value'];

export interface CascadeSelectorHandle {
  /** Clears the choice without running `onConfirm`. */
  reset(): void;
}

interface CascadeSelectorProps {
  ref?: Ref<CascadeSelectorHandle>;
  data?: readonly CascadeParent[];
  /** The initial choice: the values of a parent and one of its children. */
  value?: readonly Value[] | '' | null;
  /** Starts both columns with "不限". */
  isShowLimit?: boolean;
  /** Runs on every press. For "不限", the left column passes `anyItem`, the right one an empty object. */
  onConfirm?: (values: [Value, Value], items: [Partial<CascadeParent>, Partial<CascadeItem>]) => void;
  style?: StyleProp<ViewStyle>;
}

/** A picker with two levels, such as districts and their areas. It keeps its own choice. */
export function CascadeSelector(props: CascadeSelectorProps) {
  const { ref, data = [], value, isShowLimit = true, onConfirm } = props;
  const [[parentValue, childValue], setChoice] = useState<[Value, Value]>([value?.[0] || 0, value?.[1] || 0]);
  const left = useRef<CascadeColumnHandle>(null);
  const right = useRef<CascadeColumnHandle>(null);
  useImperativeHandle(
    ref,
    () => ({
      reset() {
        left.current?.scrollToTop();
        setChoice([0, 0]);
      },
    }),
    [],
  );

  const any = isShowLimit ? [anyItem] : [];
  const parents: CascadeParent[] = [...any, ...data];
  const parent = data.find((item) => isSameValue(item.value, parentValue));
  const children: CascadeItem[] = [...any, ...(parent?.children ?? [])];

  const pressParent = (index: number) => {
    const item = parents[index];
    if (!item) return;
    setChoice([item.value, 0]);
    right.current?.scrollToTop();
    onConfirm?.([item.value, 0], [item, anyItem]);
  };
  const pressChild = (index: number) => {
    const item = children[index];
    if (!item) return;
    setChoice([parentValue, item.value]);
    const { children: known, ...bareParent } = parent ?? { children: [] };
    const child = known?.find((other) => isSameValue(other.value, item.value));
    onConfirm?.([parentValue, item.value], [bareParent, child ?? {}]);
  };

  return (
    <View style={[cascadeStyles.columns, styles.picker, props.style]}>
      <CascadeColumn
        ref={left}
        texts={parents.map(({ label }) => label)}
        chosen={parents.findIndex((item) => isSameValue(item.value, parentValue))}
        onPress={pressParent}
      />
      <CascadeColumn
        ref={right}
        texts={children.map(({ label }) => label)}
        chosen={children.findIndex((item) => isSameValue(item.value, childValue))}
        onPress={pressChild}
        check={AppImages.customerChooseSelectedImg}
      />
    </View>
  );
}

const styles = StyleSheet.create({ picker: { height: '50%' } });
