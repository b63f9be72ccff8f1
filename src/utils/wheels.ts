/**
 * An entry of a picker's wheel: its text, or `{ [text]: entries of the next wheel }`.
 */
export type WheelOption = string | number | { [text: string]: WheelOption[] };

/** The entries of a picker's first wheel. The other wheels are nested in them. */
export type WheelPickerData = WheelOption[];

export interface WheelChoice {
  texts: string[];
  position: number;
}

export type WheelText = string | number | null | undefined;

const textOf = (option: WheelOption) =>
  typeof option === 'object' ? (Object.keys(option)[0] ?? '') : String(option);

const nextOf = (option: WheelOption | undefined) =>
  typeof option === 'object' ? Object.values(option)[0] : undefined;

/** "01" and 1 stand for the same month. */
const isSame = (text: string, wanted: WheelText) =>
  text === String(wanted ?? '') || (!!wanted && Number(text) === Number(wanted));

/**
 * Returns the wheels with the `wanted` texts selected. Each selected entry determines what the next wheel
 * offers. A wheel that lacks its wanted text keeps its position, or selects its last entry if it has become
 * too short.
 */
export function alignWheels(data: WheelPickerData, wanted: readonly WheelText[], positions: number[] = []) {
  const wheels: WheelChoice[] = [];
  for (let options: WheelOption[] | undefined = data; options?.length; ) {
    const level = wheels.length;
    const texts = options.map(textOf);
    const before = Math.min(positions[level] ?? 0, texts.length - 1);
    const found = texts.findIndex((text) => isSame(text, wanted[level]));
    // If several entries match, the selected one stays selected.
    const position = found < 0 || isSame(texts[before] ?? '', wanted[level]) ? before : found;
    wheels.push({ texts, position });
    options = nextOf(options[position]);
  }
  return wheels;
}

export const chosenTexts = (wheels: WheelChoice[]) =>
  wheels.map(({ texts, position }) => texts[position] ?? '');
