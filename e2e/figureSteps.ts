import type { App } from './app.ts';

/** What the first chart of the data board tells; amounts in units of 10,000 yuan. */
export async function readBoard({ page }: App, captions: string[]) {
  const block = page.getByRole('heading', { name: '销售套数指标达成情况' }).locator('../..');
  const figure = async (caption: string) => {
    const text = await block.getByText(caption, { exact: true }).locator('..').textContent();
    return Number.parseFloat(text ?? '');
  };
  return Promise.all(captions.map(figure));
}
