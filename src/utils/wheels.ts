/**
 * An entry of a wheel: its text, or an object whose only key is the text and whose value is the next wheel.
 */
export type WheelOption = string | number | { [text: string]: WheelOption[] };

/** The entries of a wheel picker's first wheel, with those of the following wheels inside. */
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
 * Returns the wheels for a choice. Each offers the entries that belong to the one selected in the wheel
 * before. It selects the wanted text or, if that is missing, the entry nearest to its last position.
 */
export function alignWheels(data: WheelPickerData, wanted: readonly WheelText[], positions: number[] = []) {
  const wheels: WheelChoice[] = [];
  for (let options: WheelOption[] | undefined = data; options?.length; ) {
    const level = wheels.length;
    const texts = options.map(textOf);
    const before = Math.min(positions[level] ?? 0, texts.length - 1);
    const found = texts.findIndex((text) => isSame(text, wanted[level]));
    // Several entries may match: keep the position.
    const position = found < 0 || isSame(texts[before] ?? '', wanted[level]) ? before : found;
    wheels.push({ texts, position });
    options = nextOf(options[position]);
  }
  return wheels;
}

export const chosenTexts = (wheels: WheelChoice[]) =>
  wheels.map(({ texts, position }) => texts[position] ?? '');
