import { useLayoutEffect, useRef } from 'react';

/**
 * Returns a function that edits a list kept by the parent. Each edit builds on the one before, even if several
 * uploads end at the same moment, before the next render.
 */
export function useListEdit<Entry>(list: Entry[], onChange: ((list: Entry[]) => void) | undefined) {
  const newest = useRef({ list, onChange });
  useLayoutEffect(() => {
    newest.current = { list, onChange };
  });
  return (edit: (list: Entry[]) => Entry[]) => {
    newest.current.list = edit(newest.current.list);
    newest.current.onChange?.(newest.current.list);
  };
}
