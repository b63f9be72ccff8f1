/** Formats this backend's responses as another backend might. The app must work with both formats. */
import { createHash } from 'node:crypto';
import { type Answer, ApiError, type Call, FileAnswer, paginate } from './endpoint.ts';
import { fileType } from './records/estateAudits.ts';

type Row = Record<string, unknown>;
type Page = ReturnType<typeof paginate<Row>>;

/** For each list's path: the row fields that a search looks in. */
const searchedFields: Record<string, string> = {
  '/custom/report/create/page': 'name tel',
  '/house/new/custom/list': 'houseName',
  '/house/new/manage/page': 'newHouseName areaName tradeAreaName',
  '/newHouse/houseList': 'name',
  '/selling/change/selectList': 'newHouseName newHouseAddress customerName agentUserName reportNum',
  '/settlement/getSell': 'houseName houseAddress customName agentName reportNo cooperativeCompanyName',
  '/settlement/orderCombination/findPageList': 'houseName houseAddress combinationNo subscribeNum',
};
const searchNames = ['search', 'searchText', 'keyword', 'houseName', 'regionOrName'];

/** Lists whose total is always sent, as a text such as "12". Most lists omit it if they have rows. */
const textTotals =
  /^\/(customer\/list|customPool\/list|custom\/deal|innerCanal\/data\/report|newHouse\/houseList)/;
/** Lists whose total is always sent, as a number. */
const numberTotals = /^\/operation\//;

/** Paths that return a record's events or notes. */
const histories = /schedule|follow|reject|log$/i;

const numberFlags =
  /^(is(Vr|Warning|Runing|HasCFT|Del|Show(In|Out)Prize|Apply|BindAlipay|Able\w+|CollarMoney|UserBanned|Today\w+|OverLimit)|chargeOff|noShow|deal(New|Rent|Trade))$/;
const isNumberFlag = (path: string, name: string) =>
  path === '/login/authority' ? name !== 'ableLogin' : numberFlags.test(name);

const amounts =
  /(commission|prize|amount|amountPrice|settlementPrice|income|payment|gmv|money|buildingArea)(From|Difference)?$/i;
const counts = /(num|number|count|total|point|integral|stock|day|company)$/i;

const codes =
  /^((settlement|change|building|oper|subscribe|withdrawal)?status|useType|settlementWay|orderType|businessCustomSource|refId|roleType|userState|takeLookAgain|directIssue|invoice|(sub)?contractType|imgType|\w+Menu)$/i;
/** The estate's form finds a code only if it is written as in the enumeration. */
const isCode = (path: string, name: string) =>
  codes.test(name) && !(name === 'status' && /^\/(houseManage|dictionary)\//.test(path));
/** Whether a number is sent as a text, such as "3". */
const isText = (path: string, name: string) => counts.test(name) || isCode(path, name);

const isRecord = (value: unknown): value is Row =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Whether to add an `updateTime`. In the list of roles, for example, the app would show it as a group. */
const isTimed = (value: unknown): value is Row =>
  isRecord(value) && Object.values(value).some((fact) => typeof fact === 'string' || isRecord(fact));

const isPage = (data: unknown): data is Page => isRecord(data) && 'totalRecords' in data;

/** Turns "7-new" or "7-check" into the order's id "7". Other history entries get the id from the request. */
const historyId = (id: unknown, sent: Row) =>
  /^(.+)-(new|check)$/.exec(String(id))?.[1] ??
  sent[Object.keys(sent).find((name) => /id$/i.test(name)) ?? ''];

function writeRows(path: string, rows: unknown[], sent: Row, before = 0) {
  const isHistory = histories.test(path);
  return rows.map((row, index) => {
    if (!isRecord(row)) return row;
    const id = isHistory && { id: historyId(row.id, sent) };
    return { rowNum: before + index + 1, ...row, ...id };
  });
}

function writePage(path: string, { data, page, totalPages, totalRecords }: Page, sent: Row) {
  const rows = writeRows(path, data, sent, (page - 1) * Number(sent.size ?? 10));
  if (numberTotals.test(path)) return { data: rows, page, totalPages, totalRecords };
  if (textTotals.test(path))
    return {
      data: rows.length > 0 ? rows : null,
      page,
      totalPages: `${totalPages}`,
      totalRecords: `${totalRecords}`,
    };
  return rows.length > 0 ? { data: rows, page, totalPages } : { page, totalPages, totalRecords };
}

function write(path: string, data: unknown, sent: Row) {
  if (isPage(data)) return writePage(path, data, sent);
  if (Array.isArray(data)) return data.length > 0 ? writeRows(path, data, sent) : null;
  return data ?? null;
}

async function search(path: string, answer: Answer, call: Call) {
  const fields = searchedFields[path]?.split(' ');
  const name = searchNames.find((key) => call.body?.[key]);
  if (!fields || !name) return answer(call);
  const { data } = (await answer({ ...call, body: { ...call.body, page: 1, size: 9999 } })) as Page;
  const word = String(call.body[name]).trim().toLowerCase();
  const isFound = (row: Row) =>
    fields.some((field) =>
      String(row[field] ?? '')
        .toLowerCase()
        .includes(word),
    );
  return paginate(data.filter(isFound), call.body);
}

/** Lists in records whose entries have an id of this backend, and the lists with which forms send them back. */
const storedLists = new Set(['contactFields', 'contractList', 'pdfFiles', 'bankList', 'accountInfo']);
const sentLists = ['contactFieldList', 'contractList', 'pdfFiles', 'companyList', 'accountList'];

/** Identifies an entry by its record and content. Ignores the URLs' origins, as forms send back full URLs. */
function entryIdOf(sent: Row, { entryId: _, updateTime: __, ...entry }: Row) {
  const record = sent[Object.keys(sent).find((name) => /id$/i.test(name)) ?? ''];
  const content = JSON.stringify([record, entry]).replaceAll(/"https?:\/\/[^/]+/g, '"');
  return createHash('md5').update(content).digest('hex');
}

function withId(entry: Row, sent: Row, issued: Set<string>) {
  const entryId = entryIdOf(sent, entry);
  issued.add(entryId);
  return { ...entry, entryId };
}

/** Whether this is a contract's photo. Adding or removing one makes the form send them all without ids. */
const isPhoto = ({ imgType }: Row) => Number(imgType) < fileType.pdf;

/** Refuses stored entries that come back without their id. */
function checkEntries(issued: Set<string>, sent: Row) {
  const form = isRecord(sent.param) ? sent.param : sent;
  const entries = sentLists.flatMap((name) => (form[name] as Row[] | null | undefined) ?? []);
  if (entries.some((entry) => !entry.entryId && !isPhoto(entry) && issued.has(entryIdOf(form, entry))))
    throw new ApiError('数据不完整，请重新打开后再保存');
}

/** `issued`: the ids of all entries sent to the app. */
export const writtenDifferently =
  (path: string, answer: Answer, issued: Set<string>): Answer =>
  async (call) => {
    const sent: Row = { ...call.query, ...call.body };
    checkEntries(issued, sent);
    const data = await search(path, answer, call);
    if (data instanceof FileAnswer) return data;
    const written = write(path, data, sent);
    // Differs in every response, even for an unchanged record.
    const updateTime = new Date().toISOString();
    return JSON.parse(JSON.stringify(written), (name, value) => {
      if (storedLists.has(name) && Array.isArray(value))
        return value.map((entry) => withId(entry, sent, issued));
      if (isTimed(value)) return { updateTime, ...value };
      if (typeof value === 'boolean' && isNumberFlag(path, name)) return Number(value);
      if (typeof value === 'number' && amounts.test(name)) return value.toFixed(4);
      if (typeof value === 'number' && isText(path, name)) return String(value);
      return value;
    });
  };
