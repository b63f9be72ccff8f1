/** Lays out the visible page and reports the sizes to its views, as a phone does. */
import { mkdirSync, writeFileSync } from 'node:fs';
import { act, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { settle } from '../app';
import { type Box, boxOf } from './boxes.ts';
import { faultsOf } from './faults.ts';
import { type Phone, phoneOf } from './phones.ts';
import { trapsOf } from './traps.ts';
import { layOut, type Yoga } from './yoga.ts';

declare global {
  /** The phones' layout engine. */
  var yoga: Yoga;
}

/** The most layout rounds, in case a page's sizes keep changing. */
const MOST_ROUNDS = 8;
/** The layout and picture last reported to each view. */
const reported = new WeakMap<object, string>();
const photo = { source: { width: 800, height: 600, url: '' } };

/** The pending `onLayout` and `onLoad` calls of a view and its children. */
function pendingCalls(box: Box, parent = box): (() => void)[] {
  const { view, width, height, shift } = box;
  const others = box.children.flatMap((child) => pendingCalls(child, box));
  const { onLayout, onLoad, source } = view?.props ?? {};
  if (!view || !(onLayout || onLoad)) return others;
  const layout = { x: box.x - shift[0] - parent.x, y: box.y - shift[1] - parent.y, width, height };
  const news = JSON.stringify([layout, source]);
  if (reported.get(view) === news) return others;
  reported.set(view, news);
  const tell = () => {
    onLayout?.({ nativeEvent: { layout }, persist: () => undefined });
    if (source) onLoad?.({ nativeEvent: { ...photo } });
  };
  return [tell, ...others];
}

/** Saves the page for `picture.ts`, in the folder that the variable PAGES names. */
function keep(folder: string, name: string, page: Box, phone: Phone) {
  const text = JSON.stringify({ phone, page }, (key, value) => {
    if (key !== 'view') return value;
    const { source, contentFit, resizeMode, colors, startPoint, endPoint } = value.props;
    return { props: { source, contentFit, resizeMode, colors, startPoint, endPoint } };
  });
  const file = name.replace(/[^\p{L}\p{N}]+/gu, '-').slice(0, 60);
  mkdirSync(folder, { recursive: true });
  writeFileSync(`${folder}/${file}.${phone.os}.json`, text);
}

/** Returns the layout faults of the visible page, once it no longer changes. */
export async function layoutFaults(name: string) {
  const phone = phoneOf(Platform.OS);
  let isSettled = true;
  for (let round = 1; ; round++) {
    const page = boxOf(screen.container);
    const refused = layOut(yoga, page, phone);
    const news = pendingCalls(page);
    if (round < MOST_ROUNDS && (news.length > 0 || !isSettled)) {
      isSettled = news.length === 0;
      if (isSettled) await settle();
      else
        await act(async () => {
          for (const tell of news) tell();
        });
      continue;
    }
    if (process.env.PAGES) keep(process.env.PAGES, name, page, phone);
    return [
      ...refused.map((style) => `phones don't take ${style}`),
      ...faultsOf(page, phone),
      ...trapsOf(page, phone),
    ];
  }
}
