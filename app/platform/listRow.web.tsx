import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';

import type { ListRowProps } from './listRow';

const REST_MS = 300;

/**
 * A row that has left the screen is used for another item and stays where it is in the page. Screen
 * readers and the Tab key would go criss-cross: once a list is at rest, its rows are put in order.
 */
export function ListRow({ ref, index, ...view }: ListRowProps) {
  const row = useRef<View>(null);
  useImperativeHandle(ref, () => row.current!, []);
  useEffect(() => {
    const list = (row.current as unknown as HTMLElement).parentElement;
    if (list) sortAtRest(list);
  }, [index]);
  return <View {...view} {...{ dataSet: { index } }} ref={row} />;
}

const timers = new WeakMap<Element, ReturnType<typeof setTimeout>>();

function sortAtRest(list: Element): void {
  clearTimeout(timers.get(list));
  timers.set(
    list,
    setTimeout(() => sort(list), REST_MS),
  );
}

/** The row with the focus would lose it if it was moved: the others go around it. */
function sort(list: Element): void {
  const rows = ([...list.children] as HTMLElement[]).sort((a, b) => placeOf(a) - placeOf(b));
  const fixed = Math.max(
    0,
    rows.findIndex((row) => row.contains(document.activeElement)),
  );
  for (let i = fixed - 1; i >= 0; i--) {
    if (rows[i + 1]!.previousSibling !== rows[i]) rows[i + 1]!.before(rows[i]!);
  }
  for (let i = fixed + 1; i < rows.length; i++) {
    if (rows[i - 1]!.nextSibling !== rows[i]) rows[i - 1]!.after(rows[i]!);
  }
}

const placeOf = (row: HTMLElement) => Number(row.dataset.index);
