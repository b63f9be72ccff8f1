/** What a viewing's `takeLookAgain` tells of its revisits. */
export const revisitCodes = { possible: 1, none: 3 } as const;

/** The kind of an order, as cards and pages take it. Revisits are viewings, deals are subscriptions. */
export const OrderKind = { report: 0, takeLook: 1, subscribe: 2, draft: 3, finishedSale: 4 } as const;
export type OrderKind = (typeof OrderKind)[keyof typeof OrderKind];
