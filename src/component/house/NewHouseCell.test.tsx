/*
 * Renders the estate card with little more than an id and checks three things by visible text:
 * which tags survive, how a price reads, and how the type is looked up.
 */
import { render, screen } from '@testing-library/react-native';
import { AppStorage } from '@/core/AppStorage';
import { NewHouseCell } from './NewHouseCell';

const award = (name: string) => ({ name });

// In the second case "校" goes because of the limit of three, although all the tags together have
// just 8 characters.
test.each([
  ['short tags', [], ['湖景', '现房'], ['DAdu', '湖景', '现房']],
  ['no more than three of the estate', [], ['湖', '园', '铁', '校'], ['DAdu', '湖', '园', '铁']],
  [
    'none after the first that is too long',
    [award('成交大奖'), award('带看奖')],
    ['近地铁', '精装交付', '三个字', '短'],
    ['DAdu', '成交大奖', '带看奖', '近地铁', '精装交付'],
  ],
])('the tags of a card: %s', async (_, prizeTags, operatingTags, shown) => {
  await render(<NewHouseCell item={{ houseId: '1', prizeTags, operatingTags }} />);
  // Gathers every candidate once. Filtering keeps this order, so the comparison proves which tags
  // are shown, not their order on screen.
  const tags = [...new Set(['DAdu', ...prizeTags.map(({ name }) => name), ...operatingTags])];
  expect(tags.filter((tag) => screen.queryByText(tag))).toEqual(shown);
});

// The unit follows single positive numbers, with or without a comma, but not ranges or words.
test.each([
  [undefined, '价格待定'],
  [0, '价格待定'],
  ['0', '价格待定'],
  ['34000', '34000 元/m²'],
  ['34,000', '34,000 元/m²'],
  ['15000-18000', '15000-18000'],
  ['售价面议', '售价面议'],
])('the price %p reads %p', async (price, text) => {
  await render(<NewHouseCell item={{ houseId: '1', price }} />);
  expect(screen.getByText(text)).toBeOnTheScreen();
});

test('the type of an estate is found by its key, whether a number or a text', async () => {
  // Saved before rendering, so that the card finds the entry. The key is the text '2', while the
  // estate's type is the number 2.
  AppStorage.save('enumsJson', { houseKeeperType: [{ key: '2', value: '别墅' }] });
  await render(<NewHouseCell item={{ houseId: '1', type: 2 }} />);
  expect(screen.getByText('别墅')).toBeOnTheScreen();
});
