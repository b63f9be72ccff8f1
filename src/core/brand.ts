/** The texts that name the product. */
export const brand = {
  name: 'Zelvo新房',
  /** The label on every estate's card. */
  mark: 'DAdu',
  slogan: '让买房卖房更高效',
};
