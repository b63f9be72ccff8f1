/** An option: a text that is also its value, or a value and its text. */
export type Choice<Value extends string | number = string | number> =
  Extract<Value, string> | { value: Value; text: string };

export const choiceValue = <Value extends string | number>(choice: Choice<Value>): Value =>
  typeof choice === 'object' ? choice.value : choice;

export const choiceText = (choice: Choice) => (typeof choice === 'object' ? choice.text : choice);
