import type { Records } from '../backend/records.ts';
import type { App } from './app.ts';

/**
 * Divides the prices of all subscriptions by ten. Above 100 million yuan, the data board rounds so much that
 * one more home wouldn't show.
 */
export function keepSumsSmall({ subscriptions }: Records) {
  for (const subscription of subscriptions) subscription.money /= 10;
}

/** Reads the data board's first chart. Drops the units, such as 万 and 亿. */
export async function readBoard({ page }: App, captions: string[]) {
  const block = page.getByRole('heading', { name: '销售套数指标达成情况' }).locator('../..');
  const figure = async (caption: string) => {
    const text = await block.getByText(caption, { exact: true }).locator('..').textContent();
    return Number.parseFloat(text ?? '');
  };
  return Promise.all(captions.map(figure));
}
