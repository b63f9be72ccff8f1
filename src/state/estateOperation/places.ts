// A subscription reads differently where its deal is followed, and draft signings share their place in the slice with
// sales. The ids kept there say which is which, so that a page never takes the one for the other.

export const DEAL = 'deal.';
export const SALE = 'sale.';

export const subscribePlace = (id: string, isDeal = false) => (isDeal ? DEAL + id : id);
export const signSalePlace = (id: string, isSale: boolean) => (isSale ? SALE + id : id);
