/*
 * Tests who is told of what, and who may find whom, through the endpoints of a backend made anew
 * for each test. `as(login)` returns a function that calls an endpoint as that account, while
 * `records` gives direct access to the data behind it. The first test follows one report from
 * submission to its decision. The table of tasks then runs one shared check over many kinds of
 * requests: a request appears when asked and is gone once settled. The last test covers the
 * address book.
 */
import { grantsOf } from './grants.ts';
import { isOver } from './orderRules.ts';
import { applyUntil, openAwards } from './records/projectAwards.ts';
import type { Records } from './records.ts';
import { PLATFORM } from './roles.ts';
import { testBackend } from './testBackend.ts';

/**
 * An entry has two ids that aren't interchangeable: `messageId` opens the detail, while `id` is
 * what `getRead` takes to mark it as read.
 */
interface Row {
  id: string;
  messageId: string;
  title: string;
  isRead: boolean;
}
interface Detail {
  content: string;
  canJump: boolean;
  path?: { para: Record<string, unknown> };
  params: { reportNum?: string };
}

test('the auditors of an order are notified of it, and its agent of their decision', () => {
  const { records, as } = testBackend();
  const unread = (login: string) => as(login)<{ number: number }>('GET /message/getUnreadCountAll').number;
  const newest = (login: string) => {
    // With a page size of one, the test relies on the list starting with the newest message.
    const list = { typeId: '3', page: 1, size: 1 };
    return as(login)<{ data: Row[] }>('POST /message/getMessageList', list).data[0] as Row;
  };
  const open = (login: string, id: string) => as(login)<Detail>('POST /message/getMessageDetail', { id });
  // The accounts may have unread messages from the start, so later counts are compared with these
  // instead of with fixed numbers.
  const before = { agent: unread('agent'), auditor: unread('auditor') };

  const estate = records.estates.find(({ isShown, takesReports }) => isShown && takesReports);
  const customId = as('agent')<string>('POST /custom/add', {
    custom: { name: '顾行舟', sex: '男', customerWishes: 2, customerTels: [{ tel: '13877776666' }] },
    customNewHouseDetail: {},
  });
  const report = { newHouseIdList: [estate?.id], customId, expectArriveTime: '2024-05-01 10:00' };
  as('agent')('POST /estateOperation/addReport', report);
  // The new report is expected at the end of `records.reports`. With no report at all, the empty
  // object leaves `id` and `number` undefined instead of throwing here.
  const { id, number } = records.reports.at(-1) ?? {};
  expect(newest('auditor')).toMatchObject({ title: '报备单待审核', isRead: false });
  // Submitting tells the auditor alone: the agent's count must stay as it was.
  expect([unread('agent'), unread('auditor')]).toEqual([before.agent, before.auditor + 1]);

  // The remark must reach the agent, which is checked below in the message's content.
  as('auditor')('POST /estateOperation/checkReport', { id, status: 2, checkRemark: '客户已到访' });
  const told = newest('agent');
  const detail = open('agent', told.messageId);
  expect(detail).toMatchObject({
    canJump: true,
    path: { para: { type: 1, reportId: id } },
    params: { reportNum: number },
  });
  expect(detail.content).toContain('客户已到访');
  // Knowing the id of somebody else's message isn't enough to open it. The error is the same as
  // for a message that doesn't exist.
  expect(() => open('auditor', told.messageId)).toThrow('该消息不存在');

  // The auditor sends the id of the agent's entry, which must leave that entry unread. The agent's
  // own call with the same id then brings the count back.
  as('auditor')('POST /message/getRead', { messageUserIdList: [told.id] });
  expect(unread('agent')).toBe(before.agent + 1);
  as('agent')('POST /message/getRead', { messageUserIdList: [told.id] });
  expect(unread('agent')).toBe(before.agent);
  as('agent')('GET /message/getReadAll');
  // Reading all is limited to the caller. The auditor is back at the starting count although they
  // opened nothing, because the decision removed the request to audit the report.
  expect([unread('agent'), unread('auditor')]).toEqual([0, before.auditor]);
});

type Calls = ReturnType<typeof testBackend>['as'];

/**
 * Throws with the login as its message, so a missing account shows up by name instead of as a
 * failure further on.
 */
const accountOf = ({ accounts }: Records, login: string) => {
  const account = accounts.find((entry) => entry.login === login);
  if (!account) throw new Error(login);
  return account;
};

/**
 * Includes messages already read, in the order in which the records hold them.
 */
const toldOf = ({ messages }: Records, login: string) =>
  messages.filter(({ account }) => account.login === login).map(({ content }) => content);

const inSuzhou = ({ cityCode }: { cityCode: string }) => cityCode === '320500';

/**
 * One kind of request for the shared test. `ask` runs first, and the id it returns is handed to
 * `settle`.
 */
interface Task {
  /**
   * The login of the account that must receive the request.
   */
  asked: string;
  /** Submits a record that somebody must check, such as a report, and returns its id. */
  ask: (as: Calls, records: Records) => string | undefined;
  /**
   * Ends the request, not necessarily as the account that was asked: an agent can take back a
   * report that the auditor was to check.
   */
  settle: (as: Calls, id: string) => void;
}

/**
 * The keys are the names of the tests, filled in for `%s`.
 */
const tasks: Record<string, Task> = {
  'a report that its agent takes back': {
    asked: 'auditor',
    ask(as, records) {
      const customId = as('agent')('POST /custom/add', {
        custom: { name: '顾行舟', sex: '男', customerWishes: 2, customerTels: [{ tel: '13877776666' }] },
        customNewHouseDetail: {},
      });
      // `addReport` is sent an estate that is shown and takes reports.
      const estate = records.estates.find(({ isShown, takesReports }) => isShown && takesReports);
      const report = { newHouseIdList: [estate?.id], customId, expectArriveTime: '2024-05-01 10:00' };
      as('agent')('POST /estateOperation/addReport', report);
      return records.reports.at(-1)?.id;
    },
    settle: (as, reportId) => as('agent')('POST /estateOperation/invalidReport', { reportId }),
  },
  'a contract': {
    asked: 'auditor',
    ask(as, { estates }) {
      // A contract has no id of its own here; the upload, the check and the result all use that of
      // the estate.
      const id = estates.find((estate) => inSuzhou(estate) && estate.contract.status === 0)?.id;
      const pdfFiles = [{ name: '合同.pdf', imgType: 4, imgUrl: '/1.pdf' }];
      as('manager')('POST /buildingManage/uploadPact', { id, pdfFiles });
      return id;
    },
    settle: (as, houseId) => as('manager')('POST /buildingManage/check', { houseId, type: 1, status: 2 }),
  },
  'a contract that passes with the facts of its estate': {
    asked: 'auditor',
    ask(as, { estates }) {
      const estate = estates.find((entry) => inSuzhou(entry) && entry.contract.status === 0);
      const pdfFiles = [{ name: '合同.pdf', imgType: 4, imgUrl: '/1.pdf' }];
      as('manager')('POST /buildingManage/uploadPact', { id: estate?.id, pdfFiles });
      // Written straight to the record after the upload, as a precondition of the check below.
      // That check sends type 0, unlike the type 1 of the previous task, and must also clear the
      // request about the contract.
      if (estate) estate.release.status = 1;
      return estate?.id;
    },
    settle: (as, houseId) => as('manager')('POST /buildingManage/check', { houseId, type: 0, status: 2 }),
  },
  'a correction': {
    asked: 'operator',
    ask(as, { corrections, estates }) {
      as('agent')('POST /correct/addHouseCorrect', {
        houseId: estates.find(inSuzhou)?.id,
        correctOptionsList: [{ correctContent: '比例有误', correctAttachmentList: [] }],
      });
      // New corrections are expected at the front of the list, unlike reports, whose newest entry
      // is last.
      return corrections[0]?.id;
    },
    settle: (as, correctId) =>
      as('manager')('POST /correct/handleCorrectResult', { correctId, correctResult: '已更新' }),
  },
  'an award': {
    asked: 'operator',
    ask(as, records) {
      const agent = accountOf(records, 'agent');
      // Applying needs an award whose deadline hasn't passed. The id is that of the take-look, and
      // it serves for applying and for confirming.
      const id = openAwards(records, agent).find((takeLook) => !isOver(applyUntil(takeLook)))?.id;
      // Gives the agent a payment account directly in the records, so that the application doesn't
      // depend on one being there already.
      records.payAccounts.set(agent.userId, { id: '', accountName: '', accountId: '', accountType: 1 });
      as('agent')('POST /projectAward/applyApplication', [id]);
      return id;
    },
    settle: (as, id) => as('manager')('POST /projectAward/confirmApplication', { lookIds: [id] }),
  },
  'a company': {
    asked: 'auditor',
    ask(as, records) {
      const company = records.companies.find(({ status }) => status === -1);
      const city = records.cities.find(inSuzhou);
      // The listed text fields are all filled with '1', as their contents don't matter to this
      // test; they only have to be present.
      const param = {
        id: company?.id,
        name: company?.name,
        operateCityId: city?.id,
        areaCode: '320506',
        tradeAreaId: '32050601',
        accountList: [],
        userList: [],
        ...Object.fromEntries(
          [
            'legalPersonName',
            'invoiceHead',
            'taxpayersNo',
            'legalPersonMobile',
            'idCardSn',
            'address',
            'businessLicense',
            'corporateAccountImg',
          ].map((key) => [key, '1']),
        ),
      };
      as('manager')('PUT /management/updateCompany/v2', { param });
      return company?.id;
    },
    settle: (as, companyId) => as('manager')('POST /management/reviewCompany/v2', { companyId, status: 1 }),
  },
  "a developer's statement that its author gives up": {
    asked: 'finance',
    ask(as, { houseStatements }) {
      // Takes the first sale on offer and bills its current settlement price as the total
      // commission. The statement made from it is expected at the front of `houseStatements`.
      const [sale] = as('manager')<{ data: Record<string, unknown>[] }>('POST /settlement/getSell').data;
      const list = [{ ...sale, totalCommission: sale?.currentSettlementPrice }];
      as('manager')('POST /settlement/addSettlement', { param: [{ list }] });
      return houseStatements[0]?.id;
    },
    settle: (as, id) => as('manager')('GET /settlement/invalid', { id }),
  },
  'a change of a sale that is called off': {
    asked: 'operator',
    ask(as, { sales, sellingChanges }) {
      // Picks a passed sale that no change refers to yet, so that the request below is the first
      // for it.
      const sellId = sales.find(
        (sale) => sale.status === 'passed' && !sellingChanges.some((change) => change.sale === sale),
      )?.id;
      as('manager')('POST /selling/change/add', { commissionChangeDTOS: [{ sellId, type: 3 }] });
      return sellingChanges[0]?.id;
    },
    settle: (as, id) => as('manager')('POST /selling/change/invalid', { id }),
  },
};

test.each(Object.entries(tasks))(
  '%s is shown to those who can settle it, in any of their roles, until it is settled',
  (_, { asked, ask, settle }) => {
    const { records, as } = testBackend();
    const account = accountOf(records, asked);
    // Makes the platform role the current one and keeps the former roles beside it. The request
    // must therefore reach the account through a role that it isn't using at the moment.
    Object.assign(account, { role: PLATFORM, roles: [...account.roles, PLATFORM] });
    // Grants are stored on the account and don't follow the assignment above, so they have to be
    // worked out again.
    account.grants = grantsOf(account);
    // Counts only texts that ask for action, such as one with "请及时审核". News of a decision doesn't
    // match and can't disturb the comparison.
    const requests = () => toldOf(records, asked).filter((content) => /请及时|等待您/.test(content));
    const before = requests();
    const id = ask(as, records) ?? '';
    // Exactly one more: an account that qualifies through several roles must not be asked twice.
    expect(requests()).toHaveLength(before.length + 1);
    settle(as, id);
    // Compares the texts, not just their number, so settling one request must leave the earlier
    // ones untouched and in order.
    expect(requests()).toEqual(before);
  },
);

test('agents find the people of their own company only', () => {
  const { records, as } = testBackend();
  const search = (login: string, sent: object) =>
    as(login)<{ data: { userName: string }[] }>('POST /addressBook/contractSearchByName', {
      page: 1,
      size: 100,
      ...sent,
    }).data.map(({ userName }) => userName);
  expect(search('agent', { searchText: '店东' })).toEqual(['王建国']);
  // The manager's search below sends the same filters and finds this person, which shows that the
  // agent's empty result comes from who is asking.
  expect(search('agent', { searchText: '李静', roleCode: '320500' })).toEqual([]);
  expect(search('manager', { searchText: '李静', roleCode: '320500' })).toEqual(['李静']);
  // The detail endpoint must refuse too, as a user id can be sent without any search before it.
  const stranger = records.accounts.find(({ login }) => login === 'operator')?.userId;
  expect(() => as('agent')('POST /addressBook/getContactsUserDetail', { userId: stranger })).toThrow(
    '无权查看',
  );
});
