/*
 * Manages the stores of the inner channel: listing and searching them, assigning operators and
 * keeping follow-up notes. Handlers are wrapped by granted, so the grant check comes before any
 * record is read. A store's operator, closed state and notes come from careOf, and the writing
 * handlers change that same object, which the list and detail replies read back. The notes are
 * kept newest first, and both the replies and the sorting rely on that order.
 */
import { randomUUID } from 'node:crypto';
import type { InnerCanalStoreRecord } from '../../src/data/innerCanalManager/stores/types.ts';
import type { AuthorityKey } from '../../src/utils/authority.ts';
import { managerOf, storeFacts } from '../channelStatistics.ts';
import { codeOf } from '../companyResponses.ts';
import { notifyOfPosts } from '../departures.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { partnerStatus } from '../records/companies.ts';
import { careOf, isInnerOperator } from '../records/storeCare.ts';
import type { Store } from '../records/stores.ts';
import type { Records } from '../records.ts';
import { dateTime } from '../time.ts';
import { findStore } from './companies.ts';

/**
 * Binds a handler to one grant. requireGrant runs first, so if it throws, the handler doesn't run.
 */
const granted =
  (key: AuthorityKey, answer: (call: Call) => unknown) =>
  (call: Call): unknown => {
    requireGrant(call, key);
    return answer(call);
  };

const isOpen = ({ status }: Store) => status === partnerStatus.passed;

function storeReply(records: Records, store: Store): InnerCanalStoreRecord {
  const { operator, isClosed, followUps } = careOf(records, store);
  // Index 0 is the newest note because saveFollowUp adds at the front. A store without notes gives
  // undefined here, and the reply then has empty strings.
  const [latest] = followUps;
  return {
    ...storeFacts(records, 'inner', store),
    storeUserCount: records.accounts.filter(({ storeId }) => storeId === store.id).length,
    openDesc: isOpen(store) ? '已开业' : '未开业',
    closeDesc: isClosed ? '已闭店' : '未闭店',
    operateUserCode: operator ? codeOf(operator) : '',
    latestFollowUpMessage: latest?.message ?? '',
    latestFollowUpDate: latest?.time ?? '',
    latestFollowUpUserName: latest?.account.name ?? '',
  };
}

/**
 * Whether the store is in the selected states: 1 opened, 2 not opened, 3 closed, 4 not closed. If neither 1
 * nor 2 is selected, both match. The same goes for 3 and 4.
 */
function isInState({ records, body }: Call, store: Store) {
  const chosen: number[] = body.statusList ?? [];
  // Choosing both codes of a pair has the same effect as choosing neither. The two pairs combine
  // with "and": [1, 3] keeps stores that are opened and also closed, while [1, 2, 3] keeps all
  // closed ones.
  const fits = (yes: number, no: number, is: boolean) =>
    !(chosen.includes(yes) || chosen.includes(no)) || chosen.includes(is ? yes : no);
  return fits(1, 2, isOpen(store)) && fits(3, 4, careOf(records, store).isClosed);
}

function storeList(call: Call) {
  const { records, body } = call;
  const word = (body.searchText ?? '').trim();
  const found = records.stores.filter((store) => {
    if (!isInState(call, store)) return false;
    if (body.isNullManager && managerOf(store)) return false;
    if (body.isNullOperate && careOf(records, store).operator) return false;
    // Searches the facts the row shows. Fields whose names end in "Id" are left out, so typed
    // digits don't match an internal id.
    return Object.entries(storeFacts(records, 'inner', store)).some(
      ([name, text]) => !name.endsWith('Id') && text.includes(word),
    );
  });
  // A store without notes gets '', which sorts before any time: last in descending order, first in
  // ascending order.
  const noted = (store: Store) => careOf(records, store).followUps[0]?.time ?? '';
  // Only seq 0 sorts ascending. Any other value, or no orderByVO, puts the latest notes first.
  const way = body.orderByVO?.seq === 0 ? 1 : -1;
  // Sorting in place is fine here because filter made a new array, so records.stores keeps its
  // order.
  found.sort((a, b) => way * noted(a).localeCompare(noted(b)));
  return paginate(found, body, (store) => storeReply(records, store));
}

const operators = ({ records, body }: Call) =>
  paginate(
    records.accounts.filter(
      (account) => isInnerOperator(account) && account.name.includes((body.searchText ?? '').trim()),
    ),
    body,
    (account) => ({
      id: account.userId,
      operateUserId: account.userId,
      operateUserName: account.name,
      operateUserPhone: account.phone,
      operateUserCode: codeOf(account),
    }),
  );

/**
 * Serves both the single and the batch route. The checks come before the first assignment, so a
 * request that fails them changes no store.
 */
function changeOperator(call: Call, storeIds: unknown[] = []) {
  const { records, body } = call;
  const operator = records.accounts.find(({ userId }) => userId === body.operateUserId);
  if (!operator || !isInnerOperator(operator)) throw new ApiError('内渠运营不存在');
  // Stores that already have this operator drop out, so a batch with some of them still succeeds
  // for the rest. It's refused only if none remain.
  const changing = storeIds
    .map((id) => findStore(call, id))
    .map((store) => ({ name: store.name, care: careOf(records, store) }))
    .filter(({ care }) => care.operator !== operator);
  if (changing.length === 0) throw new ApiError('与当前运营相同');
  // The former operators must be read before the loop below overwrites them. Otherwise the notice
  // would name the new operator as the former one.
  const posts = changing.map(({ name, care }) => ({ name, former: care.operator }));
  notifyOfPosts(records, '运营', posts, operator);
  for (const { care } of changing) care.operator = operator;
}

function saveFollowUp(call: Call) {
  const { records, account, body } = call;
  if (!body.message) throw new ApiError('请输入详细跟进内容');
  // Adding at the front keeps the newest note at index 0, which storeReply and storeList depend
  // on.
  careOf(records, findStore(call, body.storeId)).followUps.unshift({
    id: randomUUID(),
    time: dateTime(Date.now()),
    account,
    message: body.message,
  });
}

export const innerCanalStoreEndpoints: EndpointTable = {
  'POST /innerCanal/store/list': granted('innerCanalManagerBtn', storeList),
  'GET /innerCanal/store/detail': granted('innerCanalManagerBtn', (call) =>
    storeReply(call.records, findStore(call, call.query.id)),
  ),
  'POST /innerCanal/store/operate/list': granted('innerCanalManagerBtn', operators),
  'POST /innerCanal/store/operate/change': granted('innerCanalStoreChangeOperateBtn', (call) =>
    changeOperator(call, [call.body.storeId]),
  ),
  'POST /innerCanal/store/operate/batch/change': granted('innerCanalStoreChangeOperateBtn', (call) =>
    changeOperator(call, call.body.storeIdList),
  ),
  'POST /innerCanal/store/follow/save': granted('innerCanalStoreAddFollowBtn', saveFollowUp),
  'POST /innerCanal/store/follow/list': granted('innerCanalManagerBtn', (call) =>
    paginate(careOf(call.records, findStore(call, call.body.storeId)).followUps, call.body, (note) => ({
      id: note.id,
      followUpDate: note.time,
      userName: note.account.name,
      message: note.message,
    })),
  ),
};
