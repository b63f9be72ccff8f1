/*
 * Lists the steps that are taken outside the app and carries them out, behind a plain HTML page.
 * `officeTasks` derives the steps from the current records each time, and each step holds a
 * function that changes its record. The page renders every step as a form that posts only an id
 * and a name. `takeOfficeStep` builds the list again and looks for that pair, so a step is open
 * exactly as long as the records call for it.
 */
import { randomUUID } from 'node:crypto';
import { roleMap } from '../src/utils/authority.ts';
import { notifyOfAward } from './awardNotifications.ts';
import { releaseAgent } from './departures.ts';
import { notifyOfOrder } from './orderNotifications.ts';
import { draftOf, saleOf } from './orderRules.ts';
import { escapeText } from './pictures/svg.ts';
import { picture } from './pictures.ts';
import { partnerStatus, payeeAccount } from './records/companies.ts';
import { sellSubscription, signSubscription } from './records/orders.ts';
import { awardStatus } from './records/projectAwards.ts';
import { type HouseStatement, houseStatus, type ShopStatus, shopStatus } from './records/settlements.ts';
import type { Records } from './records.ts';
import { notifyOfHouseStatement, notifyOfShopStatement } from './settlementNotifications.ts';
import { estatesOf } from './settlementResponses.ts';
import { requireBillable, requirePayable } from './settlementRules.ts';
import { DAY, dateTime, day } from './time.ts';

const BANK_ACCOUNT = 3;

interface OfficeStep {
  /**
   * Identifies the step together with `name`, so the pair has to be unique over all tasks. That is
   * why some ids get a prefix such as `award-`.
   */
  id: string;
  /** The button's text, such as "打款". */
  name: string;
  /**
   * The main text of the form. Despite its name it can also hold an amount or the name of a person
   * or company.
   */
  number: string;
  note: string;
  /**
   * Changes the records when called; building the list leaves them as they are.
   */
  take: () => void;
}

interface OfficeTask {
  title: string;
  steps: OfficeStep[];
}

/** What the page `/office` lists, by kind: steps to be taken outside the app, such as payments. */
export function officeTasks(records: Records): OfficeTask[] {
  const deals = records.subscriptions.flatMap((subscription): OfficeStep[] => {
    const draft = draftOf(records, subscription);
    // A passed subscription without a draft offers "草网签". Once that draft has passed too, it
    // offers "成销". While the draft is in any other status, or as soon as there is a sale, it
    // offers nothing.
    const isWaiting = subscription.status === 'passed' && (!draft || draft.status === 'passed');
    if (!isWaiting || saleOf(records, subscription)) return [];
    const { estate, buyer } = subscription.takeLook.report;
    return [
      {
        id: subscription.id,
        name: draft ? '成销' : '草网签',
        number: subscription.number,
        note: `${estate.name} ${buyer.name}`,
        // The chosen function creates the signing and returns it, and its result goes on to the
        // notification.
        take: () =>
          notifyOfOrder(records, (draft ? sellSubscription : signSubscription)(records, subscription)),
      },
    ];
  });

  const fromDevelopers = records.houseStatements.flatMap((statement): OfficeStep[] => {
    const { id, number, lines, status } = statement;
    const step = { id, number, note: estatesOf(lines.map(({ sale }) => sale)) };
    // The check comes before the assignment, so if it throws, the statement keeps its status and
    // nobody is notified.
    const move = (change: Partial<HouseStatement>) => {
      requireBillable(records, statement);
      notifyOfHouseStatement(records, Object.assign(statement, change));
    };
    // A statement has at most one open step. Passed leads to invoiced and invoiced to booked;
    // other statuses have none.
    if (status === houseStatus.passed)
      return [{ ...step, name: '开票', take: () => move({ status: houseStatus.invoiced }) }];
    if (status !== houseStatus.invoiced) return [];
    // The time is read inside the function, so it is when the step is taken and not when the list
    // was built.
    const take = () => move({ status: houseStatus.booked, bookedAt: dateTime(Date.now()) });
    return [{ ...step, name: '入账', take }];
  });

  const toStores = records.shopStatements.flatMap((statement): OfficeStep[] => {
    const { id, number, terms, parts, status } = statement;
    const step = { id, number, note: `${terms.store.name} ${estatesOf(parts.map(({ line }) => line.sale))}` };
    // Works like `move` for the developers' statements, with the check before the change. The
    // steps lead from `invoice` to `finance` and from there to `done`.
    const move = (next: ShopStatus) => {
      requirePayable(records, statement);
      notifyOfShopStatement(records, Object.assign(statement, { status: next }));
    };
    if (status === shopStatus.invoice)
      return [{ ...step, name: '店东开票', take: () => move(shopStatus.finance) }];
    if (status !== shopStatus.finance) return [];
    return [{ ...step, name: '财务确认', take: () => move(shopStatus.done) }];
  });

  const contracts = records.invoiceCompanies.flatMap((invoice): OfficeStep[] => {
    const { company, contractTo } = invoice;
    const now = Date.now();
    // A contract that ends today still counts as running. The step appears the day after, and only
    // for companies that have passed.
    if (company.status !== partnerStatus.passed || contractTo >= day(now)) return [];
    // The new contract starts today and ends 365 days later, which closes the step because
    // `contractTo` is no longer in the past.
    const take = () => {
      Object.assign(invoice, {
        agreementPhotos: [picture('paper', 4, 1)],
        contractFrom: day(now),
        contractTo: day(now + 365 * DAY),
      });
    };
    return [{ id: company.id, name: '补录合同', number: company.name, note: company.legalPerson, take }];
  });

  const withdrawals = records.withdrawals.flatMap((withdrawal): OfficeStep[] => {
    const { id, account, cents, status } = withdrawal;
    if (status !== 'pending') return [];
    // The amount is kept in cents: 1250 is shown as "12.50元".
    const step = { id, number: `${(cents / 100).toFixed(2)}元`, note: account.name };
    // Both steps have the same id and are told apart by name. Either one ends the pending status,
    // so the other disappears with it.
    return [
      { ...step, name: '打款', take: () => Object.assign(withdrawal, { status: 'paid' }) },
      { ...step, name: '退回', take: () => Object.assign(withdrawal, { status: 'refused' }) },
    ];
  });

  const awards = records.awardApplications.flatMap((application): OfficeStep[] => {
    const { takeLook, prize, status } = application;
    if (status !== awardStatus.passed) return [];
    const { agent, report } = takeLook;
    // `Object.assign` returns the application itself, so the notification sees the new status and
    // time.
    const take = () =>
      notifyOfAward(
        records,
        Object.assign(application, { status: awardStatus.paid, paidAt: dateTime(Date.now()) }),
      );
    return [
      {
        id: `award-${takeLook.id}`,
        name: '打款',
        number: `${prize}元`,
        note: `${agent.name} ${report.estate.name}`,
        take,
      },
    ];
  });

  const bankAccounts = records.invoiceCompanies.flatMap((invoice): OfficeStep[] => {
    const { company, bankAccount } = invoice;
    if (bankAccount) return [];
    // Adds the account to the company and copies its details to the invoice record. The copied
    // `bankAccount` is what closes the step. The account number ends in the current milliseconds,
    // so accounts added at different moments differ.
    const take = () => {
      const added = payeeAccount(randomUUID(), BANK_ACCOUNT, company.name, `6228${Date.now()}`);
      company.accounts.push(added);
      const { bank, account, provinceName, cityName } = added;
      Object.assign(invoice, { bankName: bank, bankAccount: account, provinceName, cityName });
    };
    return [{ id: `bank-${company.id}`, name: '补录对公账户', number: company.name, note: '', take }];
  });

  const agents = records.accounts.flatMap((account): OfficeStep[] => {
    // An account whose store isn't found has nothing to be released from and gets no step.
    const store = records.stores.find(({ id }) => id === account.storeId);
    if (!store || account.role !== roleMap.agent) return [];
    const take = () => releaseAgent(records, account);
    return [{ id: account.userId, name: '解绑门店', number: account.name, note: store.name, take }];
  });

  return [
    { title: '认购单', steps: deals.reverse() },
    { title: '楼盘对账单', steps: fromDevelopers },
    { title: '店东结佣单', steps: toStores },
    { title: '红包提现', steps: withdrawals },
    { title: '项目奖', steps: awards },
    { title: '合作公司', steps: [...contracts, ...bankAccounts] },
    { title: '经纪人', steps: agents },
  ];
}

/** Takes a step of `officeTasks`. Does nothing if the step is no longer open. */
export const takeOfficeStep = (records: Records, id: string | null, name: string | null) =>
  officeTasks(records)
    .flatMap(({ steps }) => steps)
    .find((step) => step.id === id && step.name === name)
    ?.take();

/**
 * The pair is first encoded as a query string and then escaped for the attribute. Both are needed:
 * the encoding keeps the values apart, and the escaping covers the `&` between them.
 */
const stepForm = ({ id, name, number, note }: OfficeStep) =>
  `<form method="post" action="/office?${escapeText(new URLSearchParams({ id, name }).toString())}">
<span>${escapeText(number)}<small>${escapeText(note)}</small></span><button>${name}</button></form>`;

/**
 * `refusal` is the text shown in the alert, empty by default. A task without steps joins to an
 * empty string, which is falsy and so gives "暂无待办".
 */
export const officeDesk = (records: Records, refusal = '') =>
  `<style>h2{font-size:17px;margin:20px 0 8px}form{display:flex;align-items:center;gap:12px;padding:10px 12px;background:#fff;border-bottom:1px solid #eee}
[role=alert]{color:#e64340}span{flex:1}small{display:block;color:#888}button{min-width:88px;height:44px;border:0;border-radius:8px;color:#fff;background:#ff6010;font-size:15px}</style>
<main><h1>后台办理</h1><b role="alert">${escapeText(refusal)}</b>${officeTasks(records)
    .map(({ title, steps }) => `<h2>${title}</h2>${steps.map(stepForm).join('') || '暂无待办'}`)
    .join('')}</main>`;
