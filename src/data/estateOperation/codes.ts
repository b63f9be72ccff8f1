/** A viewing's `takeLookAgain` says what the user can do: 1 add revisits, 2 only read them, 3 neither. */
export const revisitCodes = { possible: 1, none: 3 } as const;

/** The kinds of orders. Revisits count as viewings, deals as subscriptions. */
export const OrderKind = { report: 0, takeLook: 1, subscribe: 2, draft: 3, finishedSale: 4 } as const;
export type OrderKind = (typeof OrderKind)[keyof typeof OrderKind];
