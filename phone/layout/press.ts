/** Opens what lies behind the buttons of a page: panels, dialogs, pickers. */
import { act, fireEvent, screen } from '@testing-library/react-native';
import type { TestInstance } from 'test-renderer';
import type { RouteName } from '@/core/routes';
import { settle } from '../app';
import type { Watch } from '../drawPages';
import { type Box, boxOf } from './boxes.ts';
import { textOf } from './faults.ts';

/** They lead away from the page. */
const LEAVING = /退出|返回|注销|登出/;
/** A change of fewer views opens nothing. */
const OPENED = 4;
/** On one page. */
const MOST_PRESSES = 30;

const allIn = (box: Box): Box[] => [box, ...box.children.flatMap(allIn)];
const drawn = () => allIn(boxOf(screen.container));
/** Buttons that the same code draws are alike. */
const kindOf = (button: Box) =>
  allIn(button)
    .map(({ source }) => source)
    .join();
const looksOf = (boxes: Box[]) => JSON.stringify(boxes.map(({ type, style, runs }) => [type, style, runs]));

const pressed = new Set<string>();

/** Opens a page, presses each kind of button once, and looks at what comes up over the page. */
export async function lookAround(name: RouteName, params: object, { look, note }: Watch) {
  const { NavigationService, navigationRef } = require('@/core/NavigationService');
  const pages = () => navigationRef.getRootState().routes.length;
  const below = pages();
  let page: { key: string; boxes: Box[] } | undefined;
  for (let presses = 0; presses < MOST_PRESSES; presses++) {
    if (!page) {
      await look(name, () => act(async () => NavigationService.pushPage(params, name)));
      const route = navigationRef.getCurrentRoute();
      if (route.name !== name) note("doesn't open");
      page = { key: route.key, boxes: drawn() };
    }
    const { key, boxes } = page;
    const button = boxes.find((box) => box.press && !box.isHidden && !pressed.has(kindOf(box)));
    if (button) {
      pressed.add(kindOf(button));
      const label = button.press?.label ?? textOf(button);
      // What a press can't be tried with here is no fault of the layout.
      if (!LEAVING.test(label)) await fireEvent.press(button.view as TestInstance).catch(() => undefined);
      await settle();
      const after = drawn();
      const isSamePage = navigationRef.getCurrentRoute().key === key;
      if (isSamePage && after.length > boxes.length + OPENED) await look(`${name}, ${label}`, settle);
      else if (isSamePage && looksOf(boxes) === looksOf(after)) {
        page.boxes = after;
        continue;
      }
    }
    page = undefined;
    for (let tries = 0; pages() > below && tries < 5; tries++)
      await act(async () => NavigationService.goBack());
    if (!button || pages() !== below) return;
  }
}
