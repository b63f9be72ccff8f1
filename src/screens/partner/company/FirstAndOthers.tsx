/*
 * Splits a list into its first item, which stays visible, and the others, of which one at a time
 * is shown below a tab strip. The caller's `render` draws both places.
 */
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { TabStrip } from '@/component/TabStrip';
import { ScrollPage } from '@/component/zvComponent/lists/ScrollPage';
import { tabStyles } from './tabStyles';

interface FirstAndOthersProps<Item> {
  items: readonly Item[];
  /** Labels the tabs: "人员" gives "人员1", "人员2". */
  word: string;
  /** Gets `{}` if `items` is empty. */
  render: (item: Partial<Item>) => ReactNode;
}

/** Shows the first item, and below it the others in tabs. */
export function FirstAndOthers<Item>({ items, word, render }: FirstAndOthersProps<Item>) {
  // Counts within `others`, not `items`: 0 stands for `items[1]`, whose tab is numbered 1.
  const [selected, setSelected] = useState(0);
  const [first = {}, ...others] = items;
  // If the list has become shorter and `selected` is past its end, the first of the others is
  // shown. With one item or none, this is undefined and the strip disappears.
  const shown = others[selected] ?? others[0];
  return (
    <ScrollPage style={tabStyles.page} contentContainerStyle={tabStyles.blocks}>
      <View style={tabStyles.block}>{render(first)}</View>
      {shown && (
        <View style={tabStyles.block}>
          <TabStrip
            items={others.map((_, position) => ({ title: `${word}${position + 1}` }))}
            selected={others.indexOf(shown)}
            onSelect={setSelected}
            variant="chip"
            scrollable
          />
          {render(shown)}
        </View>
      )}
    </ScrollPage>
  );
}
