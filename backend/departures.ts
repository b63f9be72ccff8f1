/*
 * Settles what happens to a person's responsibilities when they leave their store, close their
 * account or lose a company. `dutiesOf` collects these responsibilities by the links from the
 * records to the account. The functions that cut such links have to call it first, because
 * afterwards the lists would come back empty. `leaveStore` is the common step: `releaseAgent`,
 * `changeOwner` and `closeAccount` build on it and add their own changes. The records are changed
 * in place, and those concerned are told through `notify`.
 */
import type { AuthorityKey } from '../src/utils/authority.ts';
import { followerOf, isOwn, worksIn } from './access.ts';
import type { Account } from './accounts.ts';
import { grantsOf, holdersOf } from './grants.ts';
import { isOver, isUnderWay } from './orderRules.ts';
import { type Company, changeSpecialist, partnerStatus } from './records/companies.ts';
import type { Customer } from './records/customers.ts';
import { auditStatus } from './records/estateAudits.ts';
import type { Estate } from './records/estates.ts';
import { notify } from './records/messages.ts';
import type { Report } from './records/orders.ts';
import { centsOf, pointsOf } from './records/points.ts';
import { applyUntil, awardStatus, openAwards } from './records/projectAwards.ts';
import { shopStatus } from './records/settlements.ts';
import type { Records } from './records.ts';

// Finished orders keep the name and store of a person who has left. Open tasks pass to others.

/** Responsibilities that end when the person leaves. */
function dutiesOf(records: Records, account: Account) {
  const { customers, reports, companies, stores, storeCare, estates } = records;
  // Counts posts, not estates: a person with two posts in one estate appears twice. Posts already
  // marked as left are skipped.
  const postsIn = (some: Estate[]) =>
    some
      .flatMap(({ staff }) => staff.flatMap(({ people }) => people))
      .filter((post) => post.account === account && !post.hasLeft);
  // The lists are new arrays that hold the live records. Their lengths therefore stay correct
  // after the links are cut, while changes to the entries reach the records.
  return {
    customers: customers.filter(({ agent, invalidation }) => agent === account && !invalidation),
    underWay: reports.filter((report) => followerOf(report) === account && isUnderWay(records, report)),
    companies: companies.filter(({ owner }) => owner === account),
    partners: [...companies, ...stores].filter(({ specialist }) => specialist === account),
    cares: [...storeCare.values()].filter(({ operator }) => operator === account),
    posts: postsIn(estates),
    // Once an estate's data has passed the audit, its staff can't be replaced.
    vacancies: postsIn(estates.filter(({ release }) => release.status !== auditStatus.passed)),
  };
}

type Count = [count: number, text: (count: number) => string];

/**
 * Drops counts of 0, so [0, a] and [3, b] yield only the text that b builds from 3.
 */
const textsOf = (counts: Count[]) =>
  counts.filter(([count]) => count > 0).map(([count, text]) => text(count));

/** What a company's owner still has to do, such as confirming statements. */
function tasksOf(records: Records, owner: Account) {
  // Customers without an agent are in the pool. Invalid ones are left out, as in `dutiesOf`.
  const pooled = records.customers.filter(
    (customer) => !customer.agent && !customer.invalidation && isOwn(owner, customer),
  );
  const statements = records.shopStatements.filter(
    ({ terms, status }) => status === shopStatus.store && worksIn(owner, terms.store),
  );
  return textsOf([
    [pooled.length, (count) => `${count}位客源待分配`],
    [dutiesOf(records, owner).underWay.length, (count) => `${count}个进行中的报备待跟进`],
    [statements.length, (count) => `${count}个结佣单待确认`],
  ]);
}

/** Warnings before an account is closed: what the user loses, and what others take over. */
export function lossesOf(records: Records, account: Account) {
  const { customers, underWay, companies, partners, cares, vacancies } = dutiesOf(records, account);
  const isTheirs = (done: { account: Account }) => done.account === account;
  // Kept in cents and divided only for display: 12345 becomes 123.45. Its text below uses this
  // variable instead of the count passed to it.
  const cents = centsOf(records, account);
  const withdrawals = records.withdrawals.filter((done) => isTheirs(done) && done.status === 'pending');
  const exchanges = records.exchanges.filter((done) => isTheirs(done) && !done.verification);
  // Awards whose deadline has passed are left out, since closing the account no longer costs the
  // user anything there.
  const openLooks = openAwards(records, account).filter((takeLook) => !isOver(applyUntil(takeLook)));
  const awards = records.awardApplications.filter(
    ({ takeLook, status }) => takeLook.agent === account && status !== awardStatus.paid,
  );
  // The order is that of the warnings: the user's own losses, then one line for each company they
  // own, then posts to be filled again. Empty counts leave no line.
  return [
    ...textsOf([
      [cents, () => `您的账户余额${(cents / 100).toFixed(2)}元尚未提现，注销后将无法找回`],
      [withdrawals.length, (count) => `您有${count}笔提现正在处理`],
      [openLooks.length, (count) => `您有${count}个带看奖未申请，注销后将无法申请`],
      [awards.length, (count) => `您有${count}个项目奖尚未打款`],
      [exchanges.length, (count) => `您有${count}件兑换的商品未领取`],
      [pointsOf(records, account), (count) => `您还有${count}积分，注销后将清零`],
      [customers.length, (count) => `您名下有${count}位客源，注销后将转入门店客源池`],
      // Left out for owners of companies: `tasksOf` tells them about these reports.
      [
        companies.length > 0 ? 0 : underWay.length,
        (count) => `您有${count}个进行中的报备，注销后将由接手客源的人跟进`,
      ],
    ]),
    ...companies.map(({ name }) =>
      [`您是${name}的店东，注销后需重新绑定店东`, ...tasksOf(records, account)].join('，'),
    ),
    ...textsOf([
      [partners.length, (count) => `您是${count}家公司和门店的外渠，注销后需重新指定`],
      [cares.length, (count) => `您是${count}家门店的运营，注销后需重新指定`],
      [vacancies.length, (count) => `您是${count}个楼盘的负责人，注销后需重新指定`],
    ]),
  ];
}

/**
 * Drops null recipients, so callers can pass a vacant post or a company without an owner. Adds the
 * commas and the final full stop, so the texts come without them.
 */
const tell = (records: Records, to: (Account | null)[], title: string, texts: string[]) =>
  notify(
    records,
    to.filter((person) => person !== null),
    { about: 'system', title, content: `${texts.join('，')}。` },
  );

const tellHolders = (records: Records, grant: AuthorityKey, title: string, text: string) =>
  tell(records, holdersOf(records, grant), title, [text]);

interface Post {
  /** The company's or store's name. */
  name: string;
  /**
   * Null if the post was vacant.
   */
  former: Account | null;
}

/** Notifies the former holders of these posts, and `next`, the new holder. */
export function notifyOfPosts(
  records: Records,
  kind: '店东' | '外渠' | '运营',
  posts: Post[],
  next: Account,
  tasks: string[] = [],
) {
  const textOf = (some: Post[]) => `${some.map(({ name }) => name).join('、')}的${kind}`;
  // Grouping gives each former holder one message with all the posts they lost. If A and B
  // belonged to one person and C was vacant, that person reads of A and B, nobody is told about C,
  // and `next` reads of all three.
  for (const [former, own] of Map.groupBy(posts, (post) => post.former))
    tell(records, [former], `${kind}变更`, [`您已不再是${textOf(own)}`]);
  tell(records, [next], `${kind}变更`, [`您已成为${textOf(posts)}`, ...tasks]);
}

/** Removes an agent or owner from their store. Their customers go to the pool. */
export function leaveStore(records: Records, account: Account) {
  // Has to come before the loops below, which cut the links that these lists are found by. The
  // message at the end still needs their lengths.
  const { customers, underWay, companies } = dutiesOf(records, account);
  const store = records.stores.find(({ id }) => id === account.storeId);
  // Covers invalid customers too, although the message counts only valid ones.
  for (const customer of records.customers) if (customer.agent === account) customer.agent = null;
  // Marks the report instead of removing the agent, because finished orders still name them.
  for (const report of records.reports) if (report.agent === account) report.hasAgentLeft = true;
  for (const company of companies) company.owner = null;
  // Deletes messages about the account's tasks, which others take over.
  records.messages = records.messages.filter((message) => message.account !== account || !message.task);
  account.storeId = null;
  account.joinedStoreAt = '';
  // Without a store there is nobody to tell, but the links above are cut all the same.
  if (!store) return;
  // If the person leaving owns this company, the loop above has already set its owner to null, so
  // no message is sent.
  tell(records, [store.company.owner], '人员离店', [
    `${account.name}已离开${store.name}`,
    ...textsOf([
      [customers.length, (count) => `${count}位客源转入客源池，请及时分配`],
      [underWay.length, (count) => `其中有${count}个进行中的报备`],
    ]),
  ]);
}

/** Releases an agent from their store, so that they can join another one. */
export function releaseAgent(records: Records, account: Account) {
  leaveStore(records, account);
  account.certification.toBindStore = true;
  // Comes last, because the grants are derived from the account as it is now, without a store and
  // waiting to bind one.
  account.grants = grantsOf(account);
}

/** Puts the owner into the company's first passed store, unless they already belong to a passed one. */
export function joinFirstStore({ stores }: Records, company: Company) {
  const { owner } = company;
  const own = stores.filter((store) => store.company === company && store.status === partnerStatus.passed);
  // With passed stores 5 and 8, an owner in 8 stays there, and one in 3 or in none moves to 5. If
  // the company has no passed store, the owner ends up without one.
  if (owner && !own.some(({ id }) => id === owner.storeId)) owner.storeId = own[0]?.id ?? null;
}

/**
 * `leaveStore` clears the owner of the former owner's companies, so the new one is entered after
 * it. The tasks are counted last, when the company already belongs to the new owner.
 */
export function changeOwner(records: Records, company: Company, owner: Account) {
  const former = company.owner;
  if (former) leaveStore(records, former);
  company.owner = owner;
  joinFirstStore(records, company);
  notifyOfPosts(records, '店东', [{ name: company.name, former }], owner, tasksOf(records, owner));
}

/** Hands customers and their orders in progress to an agent. */
export function handCustomersTo(records: Records, customers: Customer[], agent: Account, by: Account) {
  // Has to come first, so that `dutiesOf` below works with the new assignment.
  for (const customer of customers) customer.agent = agent;
  const numbersOf = (reports: Report[]) => reports.map(({ number }) => number).join('、');
  // Limits the list to the customers handed over now. The agent's earlier reports aren't news to
  // them.
  const underWay = dutiesOf(records, agent).underWay.filter(({ customer }) => customers.includes(customer));
  notify(records, [agent], {
    about: 'customer',
    title: '新分配客源',
    content: [
      `${by.name}给您分配了客源：${customers.map(({ name }) => name).join('、')}。`,
      underWay.length > 0 ? `进行中的报备由您继续跟进：${numbersOf(underWay)}。` : '',
    ].join(''),
  });
}

/** Deletes the account and notifies those who can fill its vacant posts. */
export function closeAccount(records: Records, account: Account) {
  // Read before `leaveStore`, which sets the owner of these companies to null.
  const { companies, partners, cares, posts, vacancies } = dutiesOf(records, account);
  leaveStore(records, account);
  for (const partner of partners) changeSpecialist(partner, null, account);
  for (const care of cares) care.operator = null;
  // Marks all posts, including those in estates that passed the audit. Only `vacancies` are
  // announced below, because the others can't be filled again.
  for (const post of posts) post.hasLeft = true;
  // The account has to be in the list: for a missing one `indexOf` gives -1, and `splice` would
  // remove the last account. This runs before the messages, so their recipients are looked up
  // without the closed account in the list.
  records.accounts.splice(records.accounts.indexOf(account), 1);

  const { name } = account;
  for (const company of companies)
    tellHolders(
      records,
      'companyBindExecutiveBtn',
      '店东离职',
      `${company.name}的店东${name}已注销账号，请重新绑定`,
    );
  // Each kind of post goes to the holders of the grant needed to fill it. With 2 partners, no
  // stores in care and 1 vacancy, two of these three texts are sent.
  const freed: [unknown[], AuthorityKey, string][] = [
    [
      partners,
      'companyChangeOutCanal',
      `外渠${name}已注销账号，${partners.length}家公司和门店需重新指定外渠`,
    ],
    [cares, 'innerCanalStoreChangeOperateBtn', `运营${name}已注销账号，${cares.length}家门店需重新指定运营`],
    [vacancies, 'estateEditFullDetailBtn', `${name}已注销账号，${vacancies.length}个楼盘需重新指定负责人`],
  ];
  for (const [entries, grant, text] of freed)
    if (entries.length > 0) tellHolders(records, grant, '人员离职', text);
}
