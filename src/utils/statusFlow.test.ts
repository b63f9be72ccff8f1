import {
  houseStateMentProgress,
  projectAwardStatus,
  type SettlementAuditFlow,
  sellingChangeProgress,
  stateMentShopStatus,
} from './statusFlow';

const operatorConfirm = true;
const directorAuditPass = true;
const companyLeaderConfirm = true;
const companyLeaderInvoice = true;
const financeConfirm = true;

/**
 * Given: the confirmations so far; whether the director must confirm.
 * Expected for the current step: index; whose turn it is; text in lists; status that the button sends.
 */
test.each<[SettlementAuditFlow | null, boolean, number, string, string, number | undefined]>([
  [null, false, 0, '内审', '待内审确认', 11],
  [{}, true, 0, '内审', '待内审确认', 17],
  [{ operatorConfirm }, false, 1, '店东', '待店东确认', 12],
  [{ operatorConfirm }, true, 1, '总监', '待总监确认', 11],
  [{ operatorConfirm, directorAuditPass }, false, 1, '店东', '待店东确认', 12],
  [{ operatorConfirm, directorAuditPass }, true, 2, '店东', '待店东确认', 12],
  [{ operatorConfirm, companyLeaderConfirm }, false, 1, '店东', '待店东开票', undefined],
  [
    { operatorConfirm, companyLeaderConfirm, companyLeaderInvoice },
    false,
    2,
    '财务',
    '待财务确认',
    undefined,
  ],
  [
    { operatorConfirm, directorAuditPass, companyLeaderConfirm, companyLeaderInvoice, financeConfirm },
    true,
    3,
    '财务',
    '财务已确认',
    undefined,
  ],
])('shop statement %j, director %s', (audit, director, index, party, listText, posts) => {
  const { flowList, flowIndex, currentFlow } = stateMentShopStatus(audit, director);
  expect(flowList.map((step) => step.roleText)).toEqual(
    director ? ['内审', '总监', '店东', '财务'] : ['内审', '店东', '财务'],
  );
  expect(flowIndex).toBe(index);
  expect(currentFlow).toMatchObject({ roleText: party, listStatusText: listText });
  expect(currentFlow?.settlementStatus).toBe(posts);
  // Steps with a button have `settlementStatus`, `operateType` and `authorityBtn`; others have none of them.
  expect(currentFlow?.operateType !== undefined).toBe(posts !== undefined);
  expect(currentFlow?.authorityBtn !== undefined).toBe(posts !== undefined);
});

test.each([
  [undefined, null, undefined, undefined, undefined],
  [null, null, undefined, undefined, undefined],
  [0, null, undefined, undefined, undefined],
  [10, 0, '待确认', 1, 'projectAwardComfirmBtn'],
  [25, 1, '待审核', 2, 'projectAwardPassBtn'],
  ['30', 1, '审核驳回', 3, 'projectAwardComfirmBtn'],
  [40, 2, '待打款', undefined, undefined],
  [50, 2, '已打款', undefined, undefined],
])('project award %j is at step %j', (status, index, text, operateType, authorityBtn) => {
  const { flowList, flowIndex, currentFlow } = projectAwardStatus(status);
  expect(flowList.map((step) => step.roleText)).toEqual(['新房案场', '新房财务', '财务']);
  expect(flowIndex).toBe(index);
  expect(currentFlow?.statusText).toBe(text);
  expect(currentFlow?.operateType).toBe(operateType);
  expect(currentFlow?.authorityBtn).toBe(authorityBtn);
});

test.each([
  [3, {}, ['待审核']],
  [2, { operatorAuditPass: true }, ['驳回', '待开票']],
  [4, { operatorAuditPass: true }, ['审核通过', '待开票']],
  [7, { operatorAuditPass: true, financeAuditInvoicePass: true }, ['审核通过', '已开票', '未入账']],
])("a developer's statement of status %i with %j shows %j", (status, audit, texts) => {
  expect(houseStateMentProgress(status, audit).flatMap(({ tag }) => tag?.text ?? [])).toEqual(texts);
});

test.each([
  [undefined, []],
  [1, ['待审核']],
  [2, ['通过', '待审核']],
  [6, ['通过', '通过', '通过']],
])('a selling change of status %s shows %j', (status, texts) => {
  expect(sellingChangeProgress(status).flatMap(({ tag }) => tag?.text ?? [])).toEqual(texts);
});
