type Value = string | number | null | undefined;

export const NO_PRICE = '价格待定';

export const isPriced = (price: Value): price is string | number =>
  !!price && Number(price) !== 0 && !String(price).includes('暂无');

/** The price of a square metre, without its unit. */
export const unitPrice = (price: Value) => (isPriced(price) ? String(price) : NO_PRICE);

/** The price of a house type. The backend's value may already contain "约" or "万". */
export const typePrice = (price: Value) =>
  isPriced(price) ? `约${String(price).replace('约', '').replace('万', '')}万` : NO_PRICE;

export const distanceText = (metres: Value) =>
  Number(metres) >= 1000 ? `${(Number(metres) / 1000).toFixed(2)}km` : `${metres ?? 0}m`;
