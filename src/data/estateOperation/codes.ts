/** Codes of a viewing's `takeLookAgain`. 2, left out here, means that revisits can only be read. */
export const revisitCodes = { possible: 1, none: 3 } as const;

/** The kinds of orders. Revisits count as viewings, deals as subscriptions. */
export const OrderKind = { report: 0, takeLook: 1, subscribe: 2, draft: 3, finishedSale: 4 } as const;
export type OrderKind = (typeof OrderKind)[keyof typeof OrderKind];
