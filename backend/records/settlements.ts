/*
 * Models how sales are settled in two stages: a house statement bills the developer for sales of
 * one estate, and once passed, each of its lines becomes a store statement that walks the steps
 * given by `stepsOf`. Store statements point to the same `HouseStatement` and `StatementLine`
 * objects and share their store's terms. `createSettlements` fills all this with sample data; it
 * has to make the terms and house statements first, as store statements and reconciliation changes
 * are built from them. Selling changes draw on sales outside the planned statements.
 */
import { randomUUID } from 'node:crypto';
import { differenceOf } from '../../src/utils/amounts.ts';
import type { Account } from '../accounts.ts';
import { picture } from '../pictures.ts';
import { DAY, dateTime, day } from '../time.ts';
import type { Company } from './companies.ts';
import type { Estate } from './estates.ts';
import { noteReturn } from './homeReturns.ts';
import { type DealAmounts, type OrderChain, orderNumber, type Signing } from './orders.ts';
import type { Store } from './stores.ts';

/**
 * How stores are paid. 1: normally, 2: early, 3 and 4: advanced by the platform, once the director has
 * confirmed.
 */
export type SettlementWay = 1 | 2 | 3 | 4;

const outerChannel = 102;
export const innerChannel = 100;
type Channel = typeof innerChannel | typeof outerChannel;

export interface StoreTerms {
  store: Store;
  way: SettlementWay;
  channel: Channel;
}

/** A company's invoice data and its contract with the platform. */
export interface InvoiceCompany {
  company: Company;
  invoiceHead: string;
  taxpayersNo: string;
  bankName: string;
  bankAccount: string;
  provinceName: string;
  cityName: string;
  agreementPhotos: string[];
  contractFrom: string;
  /** The contract's last day; '' without a contract. */
  contractTo: string;
  /** Whether the store owner has confirmed the invoice data. */
  isConfirmed: boolean;
}

export type SharedAmounts = Pick<DealAmounts, 'commission' | 'companyIncome' | 'dealPrize'>;

/** The amounts that a statement settles for a sale. */
export interface StatementLine extends SharedAmounts {
  sale: Signing;
  /**
   * The sum of the line's three amounts. It is stored, so whoever changes one of them must change
   * this too.
   */
  total: number;
}

export interface Rejection {
  time: string;
  text: string;
}

/**
 * The order of the numbers counts: `status >= passed` selects passed, invoiced and booked
 * statements, so a new status must be placed on the right side of 4.
 */
export const houseStatus = {
  invalid: -1,
  rejected: 2,
  pending: 3,
  passed: 4,
  invoiced: 7,
  booked: 8,
} as const;
export type HouseStatus = (typeof houseStatus)[keyof typeof houseStatus];

/** What a developer owes for some sales of an estate. */
export interface HouseStatement {
  id: string;
  number: string;
  estate: Estate;
  lines: StatementLine[];
  status: HouseStatus;
  /** Newest first. */
  rejections: Rejection[];
  createdAt: string;
  author: Account;
  bookedAt: string;
}

/** The step that a store's statement is waiting for. */
export const shopStatus = {
  audit: 9,
  director: 17,
  store: 11,
  invoice: 13,
  finance: 15,
  done: 16,
} as const;
export type ShopStatus = (typeof shopStatus)[keyof typeof shopStatus];

/** A sale in a store's statement. */
export interface ShopPart {
  id: string;
  number: string;
  statement: HouseStatement;
  line: StatementLine;
}

/** What the platform owes a store, for one sale or for several that were combined. */
export interface ShopStatement {
  id: string;
  number: string;
  /**
   * Shared with the store's entry in `storeTerms` if there is one, so replace it rather than edit
   * it when a single statement needs other terms.
   */
  terms: StoreTerms;
  parts: ShopPart[];
  isCombination: boolean;
  status: ShopStatus;
  createdAt: string;
}

export interface ReconciliationChange {
  id: string;
  /** 1 pending, 2 passed, 3 rejected. */
  status: 1 | 2 | 3;
  statements: { statement: HouseStatement; lines: StatementLine[] }[];
  reason: string;
  vouchers: string[];
  author: Account;
  createdAt: string;
  /** Newest first. */
  rejections: Rejection[];
}

export type ChangedAmounts = Pick<DealAmounts, 'payment' | 'commission' | 'companyIncome' | 'dealPrize'>;

export interface SellingChange {
  id: string;
  /** 1: higher amounts, 2: lower amounts, 3: return of the home. */
  type: 1 | 2 | 3;
  /** 1 to 3: pending with operations, director, finance; 4: rejected, 5: invalid, 6: passed. */
  status: 1 | 2 | 3 | 4 | 5 | 6;
  sale: Signing;
  before: ChangedAmounts;
  after: ChangedAmounts;
  createdAt: string;
}

export interface Settlements {
  storeTerms: StoreTerms[];
  invoiceCompanies: InvoiceCompany[];
  /** New statements are added at the front, as in `shopStatements` and `sellingChanges`. */
  houseStatements: HouseStatement[];
  shopStatements: ShopStatement[];
  /** How many combined statements were ever created, even if split again. The next one's number needs it. */
  combinationCount: number;
  reconciliationChanges: ReconciliationChange[];
  sellingChanges: SellingChange[];
}

export const needsDirector = ({ way }: StoreTerms) => way === 3 || way === 4;

/**
 * The director's step is present only for ways 3 and 4. The status numbers don't follow the order
 * of steps, as 17 comes before 11, so look up the position in this list instead of comparing
 * numbers.
 */
export const stepsOf = (terms: StoreTerms): ShopStatus[] => {
  const { audit, director, store, invoice, finance, done } = shopStatus;
  return [audit, ...(needsDirector(terms) ? [director] : []), store, invoice, finance, done];
};

export const houseStatementNumber = (createdAt: string, count: number) => orderNumber('JS', createdAt, count);

/**
 * Matches the store by identity. A store without an entry gets a fresh default object on each
 * call, so two defaults are never `===`.
 */
export const storeTermsOf = ({ storeTerms }: Pick<Settlements, 'storeTerms'>, store: Store): StoreTerms =>
  storeTerms.find((entry) => entry.store === store) ?? { store, way: 1, channel: outerChannel };

/** One store statement for each sale of a passed house statement. They can be combined later. */
export const shopStatementsOf = (
  settlements: Pick<Settlements, 'storeTerms'>,
  statement: HouseStatement,
  time: string,
): ShopStatement[] =>
  statement.lines.map((line, index) => {
    const { store } = line.sale.subscription.takeLook.report;
    // The suffix counts from 1 in the order of the lines, so the second line gets the statement's
    // number followed by -2. `singleOf` takes over this id and number.
    const part = { id: randomUUID(), number: `${statement.number}-${index + 1}`, statement, line };
    return singleOf(part, storeTermsOf(settlements, store), time);
  });

/**
 * Takes id and number from the part, so a part taken out of a combination gets the same identity
 * as before. It starts at the audit step, whatever status it had earlier.
 */
export const singleOf = (part: ShopPart, terms: StoreTerms, createdAt: string): ShopStatement => ({
  id: part.id,
  number: part.number,
  terms,
  parts: [part],
  isCombination: false,
  status: shopStatus.audit,
  createdAt,
});

/**
 * Needs at least one picked statement, as the terms come from the first; an empty list throws. The
 * terms of the others aren't compared, so the caller must pick statements with equal terms. The
 * parts are merged into one flat list, also if a picked statement is itself a combination.
 */
export const combinationOf = (picked: ShopStatement[], createdAt: string, count: number): ShopStatement => ({
  id: randomUUID(),
  number: orderNumber('ZH', createdAt, count),
  terms: (picked[0] as ShopStatement).terms,
  parts: picked.flatMap(({ parts }) => parts),
  isCombination: true,
  status: shopStatus.audit,
  createdAt,
});

const createTerms = (stores: Store[]): StoreTerms[] => {
  // Repeats after six stores: the seventh gets way 3 again. The channel doesn't repeat; only the
  // third and sixth stores are on the inner channel.
  const ways: SettlementWay[] = [3, 1, 2, 4, 1, 3];
  return stores.map((store, index) => ({
    store,
    way: ways[index % ways.length] ?? 1,
    channel: index === 2 || index === 5 ? innerChannel : outerChannel,
  }));
};

/** Creates the companies' invoice data. The last company has no contract yet. */
const createInvoiceCompanies = (companies: Company[], now: number): InvoiceCompany[] =>
  companies.map((company, index) => {
    const hasContract = index < companies.length - 1;
    return {
      company,
      invoiceHead: company.name,
      taxpayersNo: `91320500MA1X${String(index + 1).padStart(4, '0')}7K`,
      bankName: ['苏州银行湖西支行', '江南银行观前支行', '太湖银行越溪支行'][index] ?? '',
      bankAccount: `62280004${String(index + 1).padStart(11, '0')}`,
      provinceName: '江苏省',
      cityName: '苏州市',
      agreementPhotos: hasContract ? [picture('paper', 4, 1), picture('paper', 4, 2)] : [],
      contractFrom: hasContract ? day(now - 200 * DAY) : '',
      contractTo: hasContract ? day(now + 165 * DAY) : '',
      isConfirmed: index > 0,
    };
  });

const { invalid, rejected, pending, passed, invoiced, booked } = houseStatus;

/** Sample statements, one list for each estate. `places: [0, 1]` settles the estate's first two sales. */
const housePlans: { places: number[]; status: HouseStatus; rejections?: number }[][] = [
  [
    { places: [0, 1], status: booked },
    { places: [2, 3], status: invoiced },
  ],
  [
    { places: [0, 1, 2], status: booked },
    { places: [3], status: passed },
  ],
  [
    { places: [0, 1], status: passed },
    { places: [2], status: rejected, rejections: 1 },
    { places: [3], status: pending },
  ],
  [
    { places: [0, 1], status: invoiced },
    { places: [2], status: invalid },
    { places: [3], status: pending, rejections: 1 },
  ],
  [{ places: [0, 1, 2, 3], status: booked }],
  [{ places: [0, 1], status: rejected, rejections: 2 }],
  [{ places: [0, 1, 2, 3, 4, 5], status: booked }],
];

/** Number of completed steps for each statement of the first store. */
const ownSteps = [0, 0, 1, 2, 3, 4, 5, 0, 0, 0, 0];
/** Number of completed steps for each statement of the other stores. */
const otherSteps = [0, 1, 0, 2, 0, 3, 0, 4];

const rejectionTexts = ['本次成交佣金与合同不符，请核对后重新提交。', '缺少开发商盖章的结算确认函。'];

/**
 * The newest comes first and each further one is a day older; the two texts alternate, starting
 * with the first. A count of 0 gives an empty list.
 */
const rejectionsOf = (count: number, newest: number): Rejection[] =>
  Array.from({ length: count }, (_, index) => ({
    time: dateTime(newest - index * DAY),
    text: rejectionTexts[index % rejectionTexts.length] ?? '',
  }));

interface Surroundings {
  now: number;
  accounts: Account[];
  stores: Store[];
  companies: Company[];
  orders: OrderChain;
}

/** Passed sales by estate. Estates with fewer than six are left out. */
const salesByEstate = (sales: Signing[]) =>
  [
    ...Map.groupBy(
      sales.filter(({ status }) => status === 'passed'),
      ({ subscription }) => subscription.takeLook.report.estate,
    ),
  ].filter(([, ofEstate]) => ofEstate.length >= 6);

const wholeLine = (sale: Signing): StatementLine => {
  const { commission, companyIncome, dealPrize } = sale.subscription;
  return { sale, commission, companyIncome, dealPrize, total: commission + companyIncome + dealPrize };
};

/** A statement's line that settles half of the sale's commission, and its other amounts in full. */
const halfLine = (sale: Signing): StatementLine => {
  const { commission, total, ...line } = wholeLine(sale);
  // Half, rounded to cents: 1234.5 gives 61725 / 100 = 617.25. The total then drops by the part of
  // the commission left out; with 10000 + 500 + 300, it goes from 10800 to 5800.
  const half = Math.round(commission * 50) / 100;
  return { ...line, commission: half, total: differenceOf(total, differenceOf(commission, half)) };
};

function createHouseStatements({ orders, now }: Surroundings, author: Account): HouseStatement[] {
  const estates = salesByEstate(orders.sales);
  return housePlans.flatMap((plans, index) => {
    // Plans are matched to estates by position; if there are fewer estates than plans, the
    // remaining plans create nothing.
    const [estate, ofEstate = []] = estates[index] ?? [];
    if (!estate) return [];
    return plans.map(({ places, status, rejections = 0 }, position): HouseStatement => {
      // Each estate's first statement is two days older than that of the estate before, and each
      // further statement a day older. The extra hour and a half keeps even the newest statement's
      // rejection or booking, an hour after creation, in the past.
      const time = now - (index * 2 + position) * DAY - 5_400_000;
      const createdAt = dateTime(time);
      return {
        id: `settlement-${index + 1}-${position + 1}`,
        number: houseStatementNumber(createdAt, index * 4 + position + 1),
        estate,
        lines: places.flatMap((saleIndex) => {
          // Invoiced statements settle half of the commission, the others all of it. A place
          // without a sale is skipped.
          const sale = ofEstate[saleIndex];
          return sale ? [status === invoiced ? halfLine(sale) : wholeLine(sale)] : [];
        }),
        status,
        rejections: rejectionsOf(rejections, time + 3_600_000),
        createdAt,
        author,
        bookedAt: status === booked ? dateTime(time + 3_600_000) : '',
      };
    });
  });
}

function createShopStatements(statements: HouseStatement[], storeTerms: StoreTerms[]): ShopStatement[] {
  const all = statements
    .filter(({ status }) => status >= passed)
    .flatMap((statement) => shopStatementsOf({ storeTerms }, statement, statement.createdAt));
  const own = all.filter(({ terms }) => terms === storeTerms[0]);
  const others = all.filter(({ terms }) => terms !== storeTerms[0]);
  // The step count indexes `stepsOf`, so the same count means different statuses: 2 is `store` for
  // the first store, whose way 3 includes the director, but `invoice` for a store on way 1. A
  // count past the end becomes `done`.
  for (const [singles, done] of [
    [own, ownSteps],
    [others, otherSteps],
  ] as const)
    for (const [index, single] of singles.entries())
      single.status = stepsOf(single.terms)[done[index % done.length] ?? 0] ?? shopStatus.done;

  // Of the first store's statements in audit, the last is set aside and the next two from the end
  // are combined.
  const [last, ...waiting] = own.filter(({ status }) => status === shopStatus.audit).reverse();
  // Keeps one statement on the store's former way of payment (结佣方式), so that it can't be combined.
  if (last) last.terms = { ...last.terms, way: 1 };
  const combined = waiting.slice(0, 2);
  if (combined.length < 2) return all;
  // The combination replaces its two singles and goes to the front. Its count of 1 matches
  // `combinationCount` in `createSettlements`.
  const combination = combinationOf(combined, combined[0]?.createdAt ?? '', 1);
  return [combination, ...all.filter((single) => !combined.includes(single))];
}

function createReconciliationChanges(
  statements: HouseStatement[],
  authors: Account[],
  now: number,
): ReconciliationChange[] {
  const changeable = statements.filter(({ status }) => status >= passed);
  const statuses = [1, 3, 2, 1, 3, 2, 2] as const;
  return changeable.slice(0, statuses.length).map((statement, index) => {
    const status = statuses[index] ?? 1;
    const createdAt = now - (index * 3 + 1) * 7_200_000 - index * DAY;
    const others = index === 1 ? changeable.slice(4, 5) : [];
    return {
      id: `reconciliation-${index + 1}`,
      status,
      statements: [statement, ...others].map((entry) => ({
        statement: entry,
        lines: entry.lines.map((line) => {
          if (status === 2) return line;
          // A tenth of the commission, rounded to cents: 1234.5 gives 12345 / 100 = 123.45. The
          // reduced amounts go into a copy, so the statement's own line stays as it is.
          const less = Math.round(line.commission * 10) / 100;
          return { ...line, commission: line.commission - less, total: line.total - less };
        }),
      })),
      reason: '开发商按实际回款调整了本次结算金额。',
      vouchers: [1, 2, 3].slice(0, 1 + (index % 3)).map((view) => picture('permit', index + 3, view)),
      author: authors[index % authors.length] as Account,
      createdAt: dateTime(createdAt),
      rejections: status === 3 ? rejectionsOf(1 + (index % 3), createdAt + 3_600_000) : [],
    };
  });
}

const amountsOf = ({ subscription }: Signing): ChangedAmounts => {
  const { payment, commission, companyIncome, dealPrize } = subscription;
  return { payment, commission, companyIncome, dealPrize };
};

/**
 * This one object is the `after` of each returned home, so it must not be edited in place.
 */
const nothing: ChangedAmounts = { payment: 0, commission: 0, companyIncome: 0, dealPrize: 0 };

/** One change of each type in each status. */
function createSellingChanges({ orders, accounts, now }: Surroundings): SellingChange[] {
  // Sales without a statement. The first estates are left out, as `housePlans` gives them statements.
  const free = salesByEstate(orders.sales)
    .slice(housePlans.length)
    .flatMap(([, ofEstate]) => ofEstate);
  // The return waiting for finance uses a sale that is being withdrawn.
  const returning = orders.sales.find(({ status }) => status === 'withdrawing');
  // Each type has its own run of six sales, so type 1 with status 2 takes `free[1 * 6 + 1]`, the
  // eighth. A combination without a sale is left out.
  return ([3, 1, 2] as const).flatMap((type, kind) =>
    ([1, 2, 3, 4, 5, 6] as const).flatMap((status, index): SellingChange[] => {
      const sale = type === 3 && status === 3 ? returning : free[kind * 6 + index];
      if (!sale) return [];
      const isDone = status === 6;
      const present = amountsOf(sale);
      const step = type === 1 ? 1200.5 : -800.25;
      // A passed change is already in the sale's amounts, so the step is taken back to get the
      // earlier ones. For type 1 and a commission of 10000, a pending change goes from 10000 to
      // 11200.5, a passed one from 8799.5 to 10000.
      const other = { ...present, commission: present.commission + (isDone ? -step : step) };
      // Read before the call to `noteReturn`, so the passed return's own note can't supply the
      // creation time. Without an earlier return, that change dates from six days ago and its note
      // from five.
      const since = sale.subscription.returns[0]?.time;
      if (type === 3 && isDone)
        noteReturn(orders, sale.subscription, {
          outcome: 'withdrawn',
          account: accounts.find(({ login }) => login === 'finance') ?? null,
          time: dateTime(now - index * DAY),
        });
      return [
        {
          id: `selling-change-${type}-${status}`,
          type,
          status,
          sale,
          before: isDone && type !== 3 ? other : present,
          after: type === 3 ? nothing : isDone ? present : other,
          createdAt: since ?? dateTime(now - (index + 1) * DAY + kind * 3_600_000),
        },
      ];
    }),
  );
}

export function createSettlements(surroundings: Surroundings): Settlements {
  const { now, accounts, stores, companies } = surroundings;
  // The cast assumes that both accounts exist; a missing one would go unnoticed here and leave
  // statements without an author.
  const [operator, finance] = ['operator', 'finance'].map((name) =>
    accounts.find(({ login }) => login === name),
  ) as [Account, Account];
  const storeTerms = createTerms(stores);
  const houseStatements = createHouseStatements(surroundings, operator);
  return {
    storeTerms,
    invoiceCompanies: createInvoiceCompanies(companies, now),
    houseStatements,
    shopStatements: createShopStatements(houseStatements, storeTerms),
    combinationCount: 1,
    reconciliationChanges: createReconciliationChanges(houseStatements, [operator, finance], now),
    sellingChanges: createSellingChanges(surroundings),
  };
}
