/** The texts that name the product. */
export const brand = {
  name: 'Zelvo新房',
  slogan: '让买房卖房更高效',
};
