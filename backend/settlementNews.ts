import type { Account } from './accounts.ts';
import { notify, takeBack } from './records/messages.ts';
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
  seesShopStatement,
} from './settlementRules.ts';

type Office = Pick<Records, 'accounts' | 'messages'>;

const tell = (office: Office, to: Account[], title: string, content: string, createdAt?: string) =>
  notify(office, to, { about: 'signing', title, content }, createdAt);

const confirmationOf = ({ id, status }: ShopStatement) => `${id} ${status}`;

const houseOutcomes: Partial<Record<HouseStatement['status'], string>> = {
  [houseStatus.invalid]: '已无效',
  [houseStatus.rejected]: '已驳回',
  [houseStatus.passed]: '审核通过',
  [houseStatus.invoiced]: '已开票',
  [houseStatus.booked]: '已入账',
};

/** Tells whoever audits a developer's statement that it waits, and its author what has become of it. */
export function tellOfHouseStatement(office: Office, statement: HouseStatement, createdAt?: string) {
  const { number, estate, status, rejections } = statement;
  const subject = `${estate.name}的对账单${number}`;
  if (status === houseStatus.pending) {
    const auditors = office.accounts.filter(({ grants }) => grants.has('stateMentHouseDetailPassBtn'));
    return tell(office, auditors, '对账单待审核', `${subject}已提交，请及时审核。`, createdAt);
  }
  const outcome = houseOutcomes[status];
  if (!outcome) return;
  const reason = status === houseStatus.rejected ? `，原因：${rejections[0]?.text}` : '';
  tell(
    office,
    editorsOf(office.accounts, statement),
    `对账单${outcome}`,
    `${subject}${outcome}${reason}。`,
    createdAt,
  );
}

/** Tells those whose turn it is. In the end the store's owner learns that the money is on its way. */
export function tellOfShopStatement(office: Office, statement: ShopStatement, createdAt?: string) {
  const { number, terms, status } = statement;
  const isDone = status === shopStatus.done;
  const grant = isDone ? 'stateMentShopDetailSureBtn' : confirmGrants[status];
  if (!grant) return;
  const to = office.accounts.filter(
    (account) => account.grants.has(grant) && seesShopStatement(account, statement),
  );
  const subject = `${terms.store.name}的结佣单${number}`;
  if (isDone) tell(office, to, '结佣单已完成', `${subject}财务已确认。`, createdAt);
  else {
    const content = `${subject}等待您确认，请及时处理。`;
    const task = confirmationOf(statement);
    notify(office, to, { about: 'signing', title: '结佣单待确认', content, task }, createdAt);
  }
}

/** Tells those who can take a store's statement back that its home was given back, and those who reclaim the money. */
export function tellOfReturnedHome(office: Office & Settlements, sale: Signing) {
  const debt = remainingTotal(office, sale);
  if (debt < 0) {
    const makers = office.accounts.filter(({ grants }) => grants.has('stateMentAddBtn'));
    const content = `成销单${sale.subscription.number}已退单，已结算${-debt}元，请生成应退的对账单。`;
    tell(office, makers, '已退单待追回', content);
  }
  const auditors = office.accounts.filter(({ grants }) => grants.has('stateMentShopDetailPassBtn'));
  for (const { status, parts, number, terms } of office.shopStatements)
    if (confirmGrants[status] && parts.some(({ line }) => line.sale === sale)) {
      const step = status === shopStatus.audit ? '请组合抵扣' : '请撤回后组合抵扣';
      const content = `${terms.store.name}的结佣单${number}中成销单${sale.subscription.number}已退单，${step}。`;
      tell(office, auditors, '结佣单含已退单', content);
    }
}

/** For a statement that goes back before anybody has confirmed it where it stands. */
export const takeBackConfirmation = (office: Office, statement: ShopStatement) =>
  takeBack(office, confirmationOf(statement));

/** Tells the next auditors of a change of a sale, or those who make such changes how it has ended. */
export function tellOfSellingChange(office: Office, { sale, status }: SellingChange, createdAt?: string) {
  const subject = `成销单${sale.subscription.number}的变更`;
  const auditor = changeAuditors[status];
  if (auditor) {
    const to = office.accounts.filter(
      ({ role, grants }) => grants.has('sellingChangeAuditBtn') && auditor.roles.includes(role),
    );
    return tell(office, to, '成销变更待审核', `${subject}等待您审核，请及时处理。`, createdAt);
  }
  const outcome = { 4: '已驳回', 6: '审核通过' }[status as number];
  if (!outcome) return;
  const makers = office.accounts.filter(({ grants }) => grants.has('sellingChangeBtn'));
  tell(office, makers, `成销变更${outcome}`, `${subject}${outcome}。`, createdAt);
}
