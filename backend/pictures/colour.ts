/**
 * Mixes hex colours channel by channel, so that a drawing can derive its shades and tints from one
 * base colour.
 */
type Rgb = [number, number, number];

const parse = (colour: string) =>
  [1, 3, 5].map((start) => Number.parseInt(colour.slice(start, start + 2), 16)) as Rgb;

/** Mixes two "#rrggbb" colours. */
export function mix(from: string, to: string, share: number) {
  const target = parse(to);
  // Clamping `share` keeps every channel between the two given ones, and thus within two hex
  // digits.
  const channels = parse(from).map((value, index) =>
    Math.round(value + ((target[index] ?? 0) - value) * Math.min(1, Math.max(0, share))),
  );
  return `#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/**
 * Moves towards a dark blue instead of black: `darker('#ffffff', 0.5)` gives #888c94.
 */
export const darker = (colour: string, share: number) => mix(colour, '#101828', share);
export const lighter = (colour: string, share: number) => mix(colour, '#ffffff', share);
