/*
 * Renders `OverlayHost` with a plain page and drives layers through `overlaySlot`, checking which
 * ones stay on screen after a render error and after the `sessionEnd` event.
 */
import { render, screen } from '@testing-library/react-native';
import { act } from 'react';
import { Text } from 'react-native';
import { emit } from '@/core/events';
import { reportError } from '@/platform/uncaughtErrors';
import { OverlayHost, overlaySlot } from './Overlay';

jest.mock('@/platform/uncaughtErrors', () => ({ reportError: jest.fn() }));

const failure = new Error('odd record');

const Broken = () => {
  throw failure;
};

test('a layer that fails to render is removed alone and reported', async () => {
  // React logs errors caught by a boundary to the console, which would clutter the test output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const [broken, sound] = [overlaySlot(), overlaySlot()];
  await render(
    <OverlayHost>
      <Text>page</Text>
    </OverlayHost>,
  );
  await act(async () => {
    sound.show(<Text>sound</Text>);
    broken.show(<Broken />);
  });
  expect(screen.getByText('page')).toBeTruthy();
  expect(screen.getByText('sound')).toBeTruthy();
  expect(reportError).toHaveBeenCalledWith(failure);
  expect(broken.isShown()).toBe(false);

  // The failed layer has already left the list, so `show` has nothing to remove. It puts the text
  // under a fresh key, ending in `.2` instead of `.1`, which mounts a new boundary.
  await act(async () => broken.show(<Text>mended</Text>));
  expect(screen.getByText('mended')).toBeTruthy();
});

test('the end of a session closes a dialog, but not a toast', async () => {
  // Only `question` subscribes its `hide` to `sessionEnd`.
  const [question, message] = [overlaySlot({ isModal: true }), overlaySlot({ outlivesSession: true })];
  await render(
    <OverlayHost>
      <Text>page</Text>
    </OverlayHost>,
  );
  await act(async () => {
    question.show(<Text>question</Text>);
    message.show(<Text>message</Text>);
  });
  await act(async () => emit('sessionEnd'));
  expect(screen.queryByText('question')).toBeNull();
  expect(screen.getByText('message')).toBeTruthy();
});
