/*
 * Presses a `PressableThrottle` twice within its default pause and counts the handler's calls: one
 * that returns `undefined` runs once, one that returns `false` runs twice.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { PressableThrottle } from './PressableThrottle';

test.each([
  ['drops the second press', undefined, 1],
  ['takes another press where the first one opened nothing', false, 2],
])('%s', async (_name, answer, presses) => {
  const press = jest.fn(() => answer);
  await render(
    <PressableThrottle onPress={press}>
      <Text>打开</Text>
    </PressableThrottle>,
  );
  for (let time = 0; time < 2; time += 1) await fireEvent.press(screen.getByText('打开'));
  expect(press).toHaveBeenCalledTimes(presses);
});
