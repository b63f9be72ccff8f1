/*
 * Turns the state of developer statements, store statements, returned homes and sale changes into
 * messages. The functions for statements and sale changes first delete the record's task messages,
 * then choose recipients and text by its status, so a repeated call replaces a request. Statuses
 * without an entry in the lookup tables end the function with the old tasks removed and nothing
 * sent. A returned home leads back into the store statement function, which then asks the auditors
 * to offset it.
 */
import { roleMap } from '../src/utils/authority.ts';
import type { Account } from './accounts.ts';
import { holdersOf } from './grants.ts';
import { deleteTaskMessages, type News, notify } from './records/messages.ts';
import type { Signing } from './records/orders.ts';
import {
  type HouseStatement,
  houseStatus,
  type SellingChange,
  type Settlements,
  type ShopStatement,
  shopStatus,
} from './records/settlements.ts';
import type { Records } from './records.ts';
import {
  changeAuditors,
  confirmGrants,
  editorsOf,
  remainingTotal,
  unreclaimedIn,
} from './settlementRules.ts';

type Office = Pick<Records, 'accounts' | 'messages'>;

const tell = (office: Office, to: Account[], news: Omit<News, 'about'>, createdAt?: string) =>
  notify(office, to, { about: 'signing', ...news }, createdAt);

/**
 * A status without a text, such as pending, yields undefined, which ends `notifyOfHouseStatement`
 * early.
 */
const houseOutcomes: Partial<Record<HouseStatement['status'], string>> = {
  [houseStatus.invalid]: '已无效',
  [houseStatus.rejected]: '已驳回',
  [houseStatus.passed]: '审核通过',
  [houseStatus.invoiced]: '已开票',
  [houseStatus.booked]: '已入账',
};

/** Asks the auditors to audit a developer's pending statement, or tells its editors the outcome. */
export function notifyOfHouseStatement(office: Office, statement: HouseStatement, createdAt?: string) {
  const { id, number, estate, status, rejections } = statement;
  // Runs before the status is looked at, so a request to audit also disappears when no new message
  // follows.
  deleteTaskMessages(office, id);
  const subject = `${estate.name}的对账单${number}`;
  if (status === houseStatus.pending) {
    const auditors = holdersOf(office, 'stateMentHouseDetailPassBtn');
    const content = `${subject}已提交，请及时审核。`;
    return tell(office, auditors, { title: '对账单待审核', content, task: id }, createdAt);
  }
  const outcome = houseOutcomes[status];
  if (!outcome) return;
  const reason = status === houseStatus.rejected ? `，原因：${rejections[0]?.text}` : '';
  const news = { title: `对账单${outcome}`, content: `${subject}${outcome}${reason}。` };
  tell(office, editorsOf(office.accounts, statement), news, createdAt);
}

/**
 * Asks the next person to confirm a store's statement, or the auditors to offset a returned home. Tells the
 * store's owner of the payment.
 */
export function notifyOfShopStatement(
  office: Office & Settlements,
  statement: ShopStatement,
  createdAt?: string,
) {
  const { id, number, terms, status } = statement;
  deleteTaskMessages(office, id);
  const isDone = status === shopStatus.done;
  const subject = `${terms.store.name}的结佣单${number}`;
  // A finished statement skips this check: its money is paid, so the home has to be reclaimed
  // through a debt instead.
  const returned = !isDone && unreclaimedIn(office, statement);
  if (returned) {
    // Statements can be combined while they are with the auditor. Later ones must be withdrawn to
    // that step first.
    const step = status === shopStatus.audit ? '请组合抵扣' : '请撤回后组合抵扣';
    const content = `${subject}中成销单${returned.subscription.number}已退单，${step}。`;
    const auditors = holdersOf(office, 'stateMentShopDetailPassBtn');
    return tell(office, auditors, { title: '结佣单含已退单', content, task: id }, createdAt);
  }
  // A finished statement borrows the store's grant so that the filter below finds the owner.
  // `confirmGrants` has no entry for the invoice and finance steps, so they notify nobody here.
  const grant = isDone ? 'stateMentShopDetailSureBtn' : confirmGrants[status];
  if (!grant) return;
  const isStores = grant === 'stateMentShopDetailSureBtn';
  // The grant alone would also reach the owners of other companies. Owners are compared by
  // identity.
  const to = holdersOf(office, grant).filter(
    (holder) =>
      !isStores || holder === terms.store.company.owner || holder.roles.includes(roleMap.superManager),
  );
  const news = isDone
    ? { title: '结佣单已完成', content: `${subject}财务已确认。` }
    : { title: '结佣单待确认', content: `${subject}等待您确认，请及时处理。`, task: id };
  tell(office, to, news, createdAt);
}

/**
 * Tells those who create statements how much to reclaim for a returned home. Renews the messages about unpaid
 * store statements that include the home.
 */
export function notifyOfReturnedHome(office: Office & Settlements, sale: Signing) {
  // The home is worth 0 after its return, so 5000 already settled gives -5000, and the message
  // names 5000.
  const debt = remainingTotal(office, sale);
  if (debt < 0) {
    const content = `成销单${sale.subscription.number}已退单，已结算${-debt}元，请生成应退的对账单。`;
    tell(office, holdersOf(office, 'stateMentAddBtn'), { title: '已退单待追回', content });
  }
  // Runs even without a debt. Sales are matched by identity.
  for (const statement of office.shopStatements)
    if (statement.status !== shopStatus.done && statement.parts.some(({ line }) => line.sale === sale))
      notifyOfShopStatement(office, statement);
}

/** Notifies a sale change's next auditors or, after the audit, all who may enter such changes. */
export function notifyOfSellingChange(
  office: Office,
  { id, sale, status }: SellingChange,
  createdAt?: string,
) {
  deleteTaskMessages(office, id);
  const subject = `成销单${sale.subscription.number}的变更`;
  const auditor = changeAuditors[status];
  if (auditor) {
    // Super managers are asked at each of the three steps, in addition to the step's own roles.
    const to = office.accounts.filter(({ roles }) =>
      roles.some((role) => role === roleMap.superManager || auditor.roles.includes(role)),
    );
    const content = `${subject}等待您审核，请及时处理。`;
    return tell(office, to, { title: '成销变更待审核', content, task: id }, createdAt);
  }
  // Status 5 has neither an auditor nor a text, so it sends nothing.
  const outcome = { 4: '已驳回', 6: '审核通过' }[status as number];
  if (!outcome) return;
  const news = { title: `成销变更${outcome}`, content: `${subject}${outcome}。` };
  tell(office, holdersOf(office, 'sellingChangeBtn'), news, createdAt);
}
