import { type RefObject, useLayoutEffect } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';

interface ListRowProps extends ViewProps {
  ref: RefObject<ViewInstance | null>;
  index: number;
}

const unsorted = new Set<Element>();

function sortRows() {
  for (const rows of unsorted) {
    const sorted = ([...rows.children] as HTMLElement[]).sort(
      (a, b) => Number(a.dataset.index) - Number(b.dataset.index),
    );
    let next: Element | null = null;
    for (const row of sorted.reverse()) {
      // The row with the focus stays, and the others go around it: moving it would blur it or scroll to it.
      if (row.nextElementSibling !== next && !row.contains(document.activeElement))
        // `moveBefore` keeps the scroll positions inside the row, but not every browser has it.
        (rows.moveBefore ?? rows.insertBefore).call(rows, row, next);
      next = row;
    }
  }
  unsorted.clear();
}

/**
 * Sorts the rows' DOM elements whenever a row gets another index. Otherwise the Tab key and screen readers
 * would follow the order in which the list recycles the elements.
 */
export function ListRow({ index, ...view }: ListRowProps) {
  const { ref } = view;
  useLayoutEffect(() => {
    const row = ref.current as unknown as HTMLElement;
    row.dataset.index = String(index);
    if (!row.parentElement) return;
    if (unsorted.size === 0) queueMicrotask(sortRows);
    unsorted.add(row.parentElement);
  }, [ref, index]);
  return <View {...view} ref={ref} />;
}
