/** Codes of a viewing's `takeLookAgain`. The one left out, 2, means that its revisits can only be read. */
export const revisitCodes = { possible: 1, none: 3 } as const;

/** The kinds of orders. Revisits count as viewings, deals as subscriptions. */
export const OrderKind = { report: 0, takeLook: 1, subscribe: 2, draft: 3, finishedSale: 4 } as const;
export type OrderKind = (typeof OrderKind)[keyof typeof OrderKind];
