/*
 * Sends native events to a `TextField` and checks which text it shows after each one. The parents
 * differ in their answer: `Held` passes the text back at once, `Late` one render later, and a
 * fixed `value` not at all. The order of events matters, because the field judges each text by the
 * one before it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, useState } from 'react';
import { TextField, type TextFieldProps } from './TextField';

/**
 * Stores whatever it receives, so any correction seen in a test comes from `TextField`.
 */
function Held(rules: Pick<TextFieldProps, 'reads' | 'pattern' | 'maxLength'>) {
  const [text, setText] = useState('');
  return <TextField aria-label="field" value={text} onChangeText={setText} {...rules} />;
}

const field = () => screen.getByLabelText('field');
/**
 * Takes the whole new text of the field, not just the added characters.
 */
const type = (text: string) => fireEvent(field(), 'change', { nativeEvent: { text } });

test('a phone keeps pinyin in the field until it has become a character', async () => {
  await render(<Held pattern={/^[A-Za-z0-9]+$/} />);
  for (const text of ['3', '3d', '3do\u2006n', '3dong']) {
    await type(text);
    expect(field()).toHaveDisplayValue(text);
  }
  // Now the pattern applies: the finished character doesn't match and is dropped, which leaves
  // "3".
  await type('3栋');
  expect(field()).toHaveDisplayValue('3');
});

test('the last character of a full field can be typed in pinyin', async () => {
  await render(<Held maxLength={2} />);
  // The last two texts have 3 and 4 characters and so exceed the limit of 2 for a while.
  for (const text of ['一', '一d', '一da', '一dan']) {
    await type(text);
    expect(field()).toHaveDisplayValue(text);
  }
  await type('一单');
  expect(field()).toHaveDisplayValue('一单');
  await type('一单a');
  await fireEvent(field(), 'endEditing');
  expect(field()).toHaveDisplayValue('一单');
});

test('a name composed character by character may exceed the limit meanwhile', async () => {
  await render(<Held maxLength={10} />);
  // The first two texts have 13 and 11 characters, above the limit of 10.
  for (const text of ['li\u2006jian\u2006qiang', '李jian\u2006qiang', '李建qiang']) {
    await type(text);
    expect(field()).toHaveDisplayValue(text);
  }
  await type('李建强');
  expect(field()).toHaveDisplayValue('李建强');
  // Once the editing ends, "Tom" no longer counts as unfinished pinyin.
  await type('李建强Tom');
  await fireEvent(field(), 'endEditing');
  // The field held 6 characters, so only 4 of the 8 inserted digits fit. The excess is cut from
  // the insertion, and "Tom" behind it survives.
  await type('李建强12345678Tom');
  expect(field()).toHaveDisplayValue('李建强1234Tom');
});

/** A field whose parent passes the typed text back one render late. */
function Late({ start = '1234', onAnswer }: { start?: string; onAnswer: () => void }) {
  const [text, setText] = useState(start);
  const [drawn, setDrawn] = useState(text);
  useEffect(() => {
    // True only in the gap where the new text is known but the field still gets the old one.
    // `onAnswer` records what the field shows then.
    if (text !== drawn) onAnswer();
    setDrawn(text);
  }, [text, drawn, onAnswer]);
  return <TextField aria-label="field" value={drawn} onChangeText={setText} reads="amount" />;
}

test('a field never shows an older text while its parent has yet to re-render', async () => {
  const values: unknown[] = [];
  const { unmount } = await render(<Late onAnswer={() => values.push(field().props.value)} />);
  await type('134');
  expect(field()).toHaveDisplayValue('134');
  expect(values).toEqual(['134']);
  await unmount();

  values.length = 0;
  const amount = await render(<Late start="105" onAnswer={() => values.push(field().props.value)} />);
  // Deletes the 1 of "105", then types a 2 in its place. The leading zero must not vanish in
  // between.
  await type('05');
  await type('205');
  expect(values).toEqual(['05', '205']);
  await amount.unmount();

  // This parent keeps the old text, so the field returns to it.
  await render(<TextField aria-label="field" value="1234" onChangeText={() => undefined} />);
  await type('134');
  expect(field()).toHaveDisplayValue('1234');
});

test('a comma is dropped once three digits follow it; with fewer, leaving the field empties it', async () => {
  await render(<Held reads="amount" />);
  const typeOn = async (text: string) => {
    // Builds on the text shown at that moment, so a comma that the field has dropped doesn't come
    // back.
    for (const character of text) await type(field().props.value + character);
  };
  await typeOn('1，234.5');
  expect(field()).toHaveDisplayValue('1234.5');
  await type('');
  await typeOn('123，45');
  expect(field()).toHaveDisplayValue('123，45');
  await fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue('');
});

test.each([
  ['1050000', '050000', '50000', '2050000'],
  ['1.89', '.89', '0.89', '2.89'],
])('the first digit of %s can be replaced', async (amount, rest, read, replaced) => {
  // The pattern refuses both "050000" and ".89", so the field can show them only as unfinished
  // amounts.
  await render(<Held reads="amount" pattern={/^(0|[1-9]\d*)(\.\d{0,2})?$/} />);
  await type(amount);
  await type(rest);
  expect(field()).toHaveDisplayValue(rest);
  await type(replaced);
  expect(field()).toHaveDisplayValue(replaced);
  await type(rest);
  // Leaving the field ends the unfinished state, and the amount shows as it was read: "050000" as
  // "50000", ".89" as "0.89".
  await fireEvent(field(), 'blur');
  expect(field()).toHaveDisplayValue(read);
});
