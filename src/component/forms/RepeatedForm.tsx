/*
 * Renders a list that the caller owns as a stack of forms with one schema, and reports each edit,
 * addition or deletion as a complete new list through `onChange`. Its only own state is a list of
 * React keys, matched to the items by position. A deletion therefore has to update both, so that
 * the remaining forms stay attached to their items. An edit goes through `change`, which can also
 * reset fields in the other items.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AppImages } from '@/component/zvComponent/images';
import { shieldTaps } from '@/component/zvComponent/overlays/Overlay';
import { PressableIcon } from '@/component/zvComponent/PressableIcon';
import { Touchable } from '@/component/zvComponent/Touchable';
import { Image } from '@/platform/Image';
import { scaleSize } from '@/utils/ScreenUtil';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE, THEME_COLOR } from '@/utils/ThemeTokens';
import { FormFields } from './FormFields';
import type { FormSchema } from './fields';

interface RepeatedFormProps<Item> {
  /** At least one. */
  items: readonly Item[];
  onChange: (items: Item[]) => void;
  schema: FormSchema<Item>;
  /** Initial values of an added item. */
  blank: Item;
  /** Noun for an item, as in "人员1" and "增加其他人员". */
  word: string;
  /** Maximum items, including the first. */
  most: number;
  /** Whether the count beside the add button includes the first item. */
  countsFirst?: boolean;
  /** With `{ isDefault: 0 }`, setting `isDefault` in one item resets it to 0 in all others. */
  exclusiveDefaults?: Partial<Item>;
}

/** Shows a form for each item. The first can't be deleted; others can be added below. */
export function RepeatedForm<Item extends object>(props: RepeatedFormProps<Item>) {
  const { items, onChange, schema, blank, word, most, countsFirst, exclusiveDefaults = {} } = props;
  /** The items' React keys. Each form keeps its key when another item is deleted. */
  const [forms, setForms] = useState(() => Array.from({ length: most }, (_, form) => form));
  // Subtracted from both figures of the count: two items of at most three show as 1/2, or as 2/3
  // with `countsFirst`.
  const first = countsFirst ? 0 : 1;

  const change = (position: number, changes: Partial<Item>) => {
    const given = Object.entries(exclusiveDefaults) as [keyof Item, unknown][];
    // Without the `in` test, an edit of another field would reset the others too, because the
    // absent value, undefined, differs from the default. Setting a field to its default resets
    // nothing.
    const taken = given.filter(([key, value]) => key in changes && changes[key] !== value);
    const others = Object.fromEntries(taken) as Partial<Item>;
    // With `{ isDefault: 0 }` as defaults, the change `{ isDefault: 1 }` gives the edited item 1
    // and the others 0.
    onChange(items.map((item, other) => ({ ...item, ...(other === position ? changes : others) })));
  };
  const remove = (position: number) => {
    shieldTaps();
    // The deleted form's key moves to the end for a later item: deleting position 1 turns [0, 1,
    // 2] into [0, 2, 1], so the item that moves up from position 2 keeps key 2. The fallback
    // covers positions beyond `most`, which have no key in the list.
    setForms([...forms.filter((_, other) => other !== position), forms[position] ?? position]);
    onChange(items.filter((_, other) => other !== position));
  };

  // Without a heading, the first item has no delete button, and numbering starts with the second
  // item as 1. Each added item is a copy of `blank`, so that they don't share one object.
  return (
    <>
      {items.map((item, position) => (
        <View key={forms[position] ?? position} style={styles.item}>
          {position > 0 && (
            <View style={styles.heading}>
              <View style={styles.bar} />
              <Text style={styles.title} role="heading">
                {word + position}
              </Text>
              <PressableIcon
                icon={AppImages.customerDeleteImg}
                label={`删除${word}${position}`}
                size={scaleSize(40)}
                onPress={() => remove(position)}
              />
            </View>
          )}
          <FormFields schema={schema} values={item} onChange={(changes) => change(position, changes)} />
        </View>
      ))}
      {items.length < most && (
        <Touchable
          accessibilityRole="button"
          style={styles.add}
          onPress={() => onChange([...items, { ...blank }])}
        >
          <Image source={AppImages.customerAddImg} style={styles.icon} />
          <Text style={styles.addText}>增加其他{word}</Text>
          <Text style={styles.count}>
            {items.length - first}/{most - first}
          </Text>
        </Touchable>
      )}
    </>
  );
}

/**
 * `flex: 1` on `title` and `addText` pushes the delete icon and the count to the right.
 */
const styles = StyleSheet.create({
  item: { marginBottom: scaleSize(16) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(88),
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  bar: {
    width: scaleSize(6),
    height: scaleSize(28),
    marginRight: scaleSize(12),
    borderRadius: scaleSize(3),
    backgroundColor: THEME_COLOR,
  },
  title: {
    flex: 1,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TEXT_VVI_COLOR,
  },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: scaleSize(96),
    marginBottom: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  icon: { width: scaleSize(36), height: scaleSize(36), marginRight: scaleSize(12) },
  addText: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: THEME_COLOR },
  count: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
