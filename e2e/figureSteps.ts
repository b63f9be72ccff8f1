import type { Records } from '../backend/records.ts';
import type { App } from './app.ts';

/** Makes the homes that were sold before cheap: from 100 million on, the board rounds away what one more home adds. */
export function keepSumsSmall({ subscriptions }: Records) {
  for (const subscription of subscriptions) subscription.money /= 10;
}

/** What the first chart of the data board tells; amounts in units of 10,000 yuan. */
export async function readBoard({ page }: App, captions: string[]) {
  const block = page.getByRole('heading', { name: '销售套数指标达成情况' }).locator('../..');
  const figure = async (caption: string) => {
    const text = await block.getByText(caption, { exact: true }).locator('..').textContent();
    return Number.parseFloat(text ?? '');
  };
  return Promise.all(captions.map(figure));
}
