import { testBackend } from './testBackend.ts';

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

test('who audits an order and who made it are told, each of his own part', () => {
  const { records, as } = testBackend();
  const unread = (login: string) => as(login)<{ number: number }>('GET /message/getUnreadCountAll').number;
  const newest = (login: string) => {
    const list = { typeId: '3', page: 1, size: 1 };
    return as(login)<{ data: Row[] }>('POST /message/getMessageList', list).data[0] as Row;
  };
  const open = (login: string, id: string) => as(login)<Detail>('POST /message/getMessageDetail', { id });
  const before = { agent: unread('agent'), auditor: unread('auditor') };

  const estate = records.estates.find(({ isShown, takesReports }) => isShown && takesReports);
  const customId = as('agent')<string>('POST /custom/add', {
    custom: { name: '顾行舟', sex: '男', customerWishes: 2, customerTels: [{ tel: '13877776666' }] },
    customNewHouseDetail: {},
  });
  const report = { newHouseIdList: [estate?.id], customId, expectArriveTime: '2024-05-01 10:00' };
  as('agent')('POST /estateOperation/addReport', report);
  const { id, number } = records.reports.at(-1) ?? {};
  expect(newest('auditor')).toMatchObject({ title: '报备单待审核', isRead: false });
  expect([unread('agent'), unread('auditor')]).toEqual([before.agent, before.auditor + 1]);

  as('auditor')('POST /estateOperation/checkReport', { id, status: 2, checkRemark: '客户已到访' });
  const told = newest('agent');
  const detail = open('agent', told.messageId);
  expect(detail).toMatchObject({
    canJump: true,
    path: { para: { type: 1, reportId: id } },
    params: { reportNum: number },
  });
  expect(detail.content).toContain('客户已到访');
  expect(() => open('auditor', told.messageId)).toThrow('该消息不存在');

  as('auditor')('POST /message/getRead', { messageUserIdList: [told.id] });
  expect(unread('agent')).toBe(before.agent + 1);
  as('agent')('POST /message/getRead', { messageUserIdList: [told.id] });
  expect(unread('agent')).toBe(before.agent);
  as('agent')('GET /message/getReadAll');
  expect([unread('agent'), unread('auditor')]).toEqual([0, before.auditor + 1]);
});

test('agents find the people of their own company only', () => {
  const { records, as } = testBackend();
  const search = (login: string, sent: object) =>
    as(login)<{ data: { userName: string }[] }>('POST /addressBook/contractSearchByName', {
      page: 1,
      size: 100,
      ...sent,
    }).data.map(({ userName }) => userName);
  expect(search('agent', { searchText: '店东' })).toEqual(['王建国']);
  expect(search('agent', { searchText: '李静', roleCode: '320500' })).toEqual([]);
  expect(search('manager', { searchText: '李静', roleCode: '320500' })).toEqual(['李静']);
  const stranger = records.accounts.find(({ login }) => login === 'operator')?.userId;
  expect(() => as('agent')('POST /addressBook/getContactsUserDetail', { userId: stranger })).toThrow(
    '无权查看',
  );
});
