/** Uses a page as a finger does: presses its buttons, types into its fields. */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import type { TestInstance } from 'test-renderer';
import type { RouteName } from '@/core/routes';
import { login, logout, settle } from '../app';
import type { Watch } from '../testPages';
import { allIn, type Box, boxOf, isIn, placeOf, sourcesOf } from './boxes.ts';
import { textOf } from './faults.ts';

/** Buttons that leave the page are pressed last. */
const LEAVING = /退出|返回|注销|登出/;
/** Never pressed, because it takes apart the combined statements that later pages show. */
const DELETING = '取消组合';
/** More new views than this mean that something has opened. */
const OPENED = 4;
/** The most buttons to press per place in the code. All rows of a list share one place. */
const MOST_ALIKE = 4;
/** The most buttons to press per page. */
const MOST_PRESSES = 20;

const drawn = () => allIn(boxOf(screen.container));
const looksOf = (boxes: Box[]) => JSON.stringify(boxes.map(({ type, style, runs }) => [type, style, runs]));
const placesOf = (view: TestInstance) => Array.from(sourcesOf(view));

/** The labels of the controls tried so far, by their place in the code. */
const tried = new Map<string, Set<string>>();

const labelsTriedAt = (view: TestInstance) => tried.get(placesOf(view).join()) ?? new Set();

function isNew(view: TestInstance, label: string) {
  const labels = labelsTriedAt(view);
  return !labels.has(label) && labels.size < MOST_ALIKE;
}

const noteTry = (view: TestInstance, label: string) =>
  tried.set(placesOf(view).join(), labelsTriedAt(view).add(label));

const labelOf = (button: Box) => button.press?.label ?? textOf(button);
const isLeaving = (button: Box) => LEAVING.test(labelOf(button));

/** Reports photos that expo-image shows in a captured view. Android can't capture them. */
function noteCaptures({ note }: Watch) {
  const { captureRef } = jest.requireMock('react-native-view-shot');
  for (const [captured] of captureRef.mock.calls)
    for (const { type, view, source } of drawn()) {
      const [{ uri = '' } = {}] = [view?.props.source].flat();
      const isPhoto = type.includes('ExpoImage') && !/^data:image\/svg|\.svg(\?|$)/.test(uri);
      if (Platform.OS === 'android' && isPhoto && view && isIn(view, captured.current))
        note(`${source}: this picture can't be captured`);
    }
  captureRef.mockClear();
}

/** Types into each field once. Reports fields that briefly regain their old text: the caret would jump. */
async function typeIntoFields({ note }: Watch) {
  const { Commands } = jest.requireMock(
    'react-native/Libraries/Components/TextInput/AndroidTextInputNativeComponent',
  );
  for (const { type, view } of drawn()) {
    if (type !== 'TextInput' || !view || view.props.editable === false || !isNew(view, '')) continue;
    noteTry(view, '');
    const before: string = view.props.text ?? '';
    const middle = before.length >> 1;
    const text = before ? before.slice(0, middle) + before.slice(middle + 1) : '1';
    Commands.setTextAndSelection.mockClear();
    const nativeEvent = { text, eventCount: 1, target: 1 };
    try {
      await act(async () => view.props.onChange({ nativeEvent }));
    } catch (error) {
      note(`${placeOf(view)}: typing into the field fails: ${error}`);
      continue;
    }
    const written = Commands.setTextAndSelection.mock.calls.map(([, , written]: unknown[]) => written);
    if (written.includes(before) && written.at(-1) === text)
      note(`${placeOf(view)}: a field is given its older text while one types`);
  }
}

/** Opens a page, tries its controls, and checks what opens above it. */
export async function lookAround(account: string, name: RouteName, params: object, watch: Watch) {
  const { NavigationService, navigationRef } = require('@/core/NavigationService');
  const { emit } = require('@/core/events');
  const pages = () => navigationRef.getRootState().routes.length;
  const below = pages();
  let page: { key: string; boxes: Box[] } | undefined;
  for (let presses = 0; presses < MOST_PRESSES; presses++) {
    if (!page) {
      if (navigationRef.getRootState().routes[0].name === 'Login') {
        // Closes the dialogs that may cover the login page.
        await logout();
        await login(account);
      }
      await act(async () => NavigationService.pushPage(params, name));
      await settle();
      await watch.look(name);
      const route = navigationRef.getCurrentRoute();
      if (route.name !== name) watch.note("doesn't open");
      page = { key: route.key, boxes: drawn() };
    }
    const { key, boxes } = page;
    const untried = boxes.filter(
      (box) =>
        box.press &&
        !box.isHidden &&
        labelOf(box) !== DELETING &&
        isNew(box.view as TestInstance, labelOf(box)),
    );
    const button = untried.find((box) => !isLeaving(box)) ?? untried[0];
    const isLast = untried.length === 1 && isLeaving(untried[0] as Box);
    if (button) {
      const label = labelOf(button);
      noteTry(button.view as TestInstance, label);
      // Makes changes first, since some pages then ask before they close.
      if (isLeaving(button)) await typeIntoFields(watch);
      await fireEvent
        .press(button.view as TestInstance)
        .catch((error) => watch.note(`${button.source}: pressing "${label}" fails: ${error}`));
      await settle();
      noteCaptures(watch);
      const after = drawn();
      const isSamePage = navigationRef.getCurrentRoute().key === key;
      if (isSamePage && after.length > boxes.length + OPENED) await watch.look(`${name}, ${label}`);
      else if (isSamePage && looksOf(boxes) === looksOf(after)) {
        page.boxes = after;
        continue;
      }
    }
    if (navigationRef.getCurrentRoute().key === key) await typeIntoFields(watch);
    page = undefined;
    for (let tries = 0; pages() > below && tries < 5; tries++)
      await act(async () => NavigationService.goBack());
    // Closes overlays that would cover the next page.
    await act(async () => emit('notificationOpened'));
    if (!button || isLast || pages() !== below) return;
  }
}
