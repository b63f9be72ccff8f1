/** Values of a viewing's `takeLookAgain`. 2 means that it has revisits, but no more can be recorded. */
export const revisitCodes = { possible: 1, none: 3 } as const;

/** The kind of an order for cards and pages. Revisits count as viewings, deals as subscriptions. */
export const OrderKind = { report: 0, takeLook: 1, subscribe: 2, draft: 3, finishedSale: 4 } as const;
export type OrderKind = (typeof OrderKind)[keyof typeof OrderKind];
