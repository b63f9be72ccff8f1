/*
 * Handles requests on store statements: listing and showing them, moving them through their
 * confirmation steps, combining several into one, splitting a combination again, and reading or
 * correcting a store's company data. The table at the end maps each route to its handler. Handlers
 * that act on one statement get it through find, which also checks that the account may see it.
 * They change the shared records in place, so the checks come before the first change and a
 * refused request leaves the statements as they were.
 */
import { worksIn } from '../access.ts';
import { ApiError, type Call, type EndpointTable, paginate, requireGrant } from '../endpoint.ts';
import { deleteTaskMessages } from '../records/messages.ts';
import { combinationOf, type ShopStatement, shopStatus, singleOf, stepsOf } from '../records/settlements.ts';
import { notifyOfShopStatement } from '../settlementNotifications.ts';
import {
  combinableRow,
  companyInfo,
  companyOf,
  shopStatementDetail,
  shopStatementRow,
} from '../settlementResponses.ts';
import {
  canBeWithdrawn,
  confirmGrants,
  matches,
  requirePayable,
  seesShopStatement,
  statementTexts,
} from '../settlementRules.ts';
import { dateTime, isBetween } from '../time.ts';

/** The app sends this status, not `shopStatus.invoice`, when the store owner confirms. */
const STORE_CONFIRMED = 12;

/**
 * Search texts are the statement's own number plus the texts of each part, built from that part's
 * own number, estate and single line. A combination is therefore searched by its parts as well.
 */
const textsOf = ({ number, parts }: ShopStatement) => [
  number,
  ...parts.flatMap(({ number, statement: { estate }, line }) => statementTexts({ number, estate }, [line])),
];

/**
 * The status filter is a comma-separated list: "1,2" keeps statements in status 1 or 2. If it is
 * missing, the list of codes is [''] and no numeric status matches, so the page is empty. refId
 * must be sent as text, because it is compared strictly with the channel as a string.
 */
function list(call: Call) {
  const { records, account, body } = call;
  const codes = String(body.settlementStatus ?? '').split(',');
  const found = records.shopStatements.filter(
    (statement) =>
      seesShopStatement(account, statement) &&
      codes.includes(String(statement.status)) &&
      isBetween(statement.createdAt, body.startCreateTime, body.endCreateTime) &&
      (!body.refId || String(statement.terms.channel) === body.refId) &&
      matches(body.search, textsOf(statement)),
  );
  return paginate(found, body, shopStatementRow);
}

/**
 * A direct hit on the id wins. Otherwise the id may belong to a part, because combine takes the
 * picked statements out of the list; a user who may see the combination is then told its number.
 * An unknown statement and one the account may not see give the same message.
 */
function find({ records, account }: Call, wanted: unknown): ShopStatement {
  const statement = records.shopStatements.find(({ id }) => id === wanted);
  const combination = records.shopStatements.find(({ parts }) => parts.some(({ id }) => id === wanted));
  if (!statement && combination && seesShopStatement(account, combination))
    throw new ApiError(`该结佣单已组合为${combination.number}，请在列表中查看`);
  if (!statement || !seesShopStatement(account, statement)) throw new ApiError('该结佣单不存在或无权查看');
  return statement;
}

/**
 * Only builds the error, for a request that no longer fits the statement's status; the callers
 * throw it.
 */
const outOfTurn = ({ number }: ShopStatement) => new ApiError(`结佣单${number}状态已变化，请刷新后查看`);

/**
 * Moves a statement one step along the steps that its terms prescribe. The required grant depends
 * on the status being left, not on the one being entered.
 */
function confirm(call: Call) {
  const { records, body } = call;
  const statement = find(call, body.combinationId);
  const steps = stepsOf(statement.terms);
  // Past the last step this is undefined, which the check below turns into an error.
  const next = steps[steps.indexOf(statement.status) + 1];
  const grant = confirmGrants[statement.status];
  // The app has to name the status it wants to reach. If someone else has confirmed in the
  // meantime, the sent status no longer equals the computed one, so a stale page can't push the
  // statement a step too far.
  const expected = next === shopStatus.invoice ? STORE_CONFIRMED : next;
  if (!grant || !next || body.settlementStatus !== expected) throw outOfTurn(statement);
  requireGrant(call, grant);
  requirePayable(records, statement);
  const company = companyOf(records, statement);
  // Either agreement photos or a contract start date is enough here; only a company with neither
  // is stopped. Without a company entry, this and the next two checks are skipped.
  if (
    statement.status === shopStatus.audit &&
    company &&
    !company.agreementPhotos.length &&
    !company.contractFrom
  )
    throw new ApiError('请补齐门店合作分销合同和合作周期后，再确认该结佣单');
  if (statement.status === shopStatus.audit && company && !company.bankAccount)
    throw new ApiError(`${company.company.name}没有对公账户，请联系后台补录后，再确认该结佣单`);
  // saveCompany sets isConfirmed, so saving the company data clears this hurdle.
  if (statement.status === shopStatus.store && company && !company.isConfirmed)
    throw new ApiError('请先确认公司信息');
  statement.status = next;
  // Only the statement is passed on, so its new status must be set before this call.
  notifyOfShopStatement(records, statement);
  return true;
}

/**
 * Puts the statement back to audit from whichever step canBeWithdrawn accepts, and confirm then
 * goes through the later steps again.
 */
function withdraw(call: Call) {
  const statement = find(call, call.body.id);
  requireGrant(call, 'stateMentShopDetailPassBtn');
  if (!canBeWithdrawn(call.records, statement)) throw outOfTurn(statement);
  statement.status = shopStatus.audit;
  notifyOfShopStatement(call.records, statement);
  return true;
}

/**
 * Shared by combinable and combine, so the offered list and the check on saving follow the same
 * rule. Combinations are excluded and therefore never nest.
 */
const canBeCombined = ({ status, isCombination }: ShopStatement) =>
  status === shopStatus.audit && !isCombination;

function combinable(call: Call) {
  requireGrant(call, 'stateMentAddCombinationOrder');
  const { records, body } = call;
  const found = records.shopStatements.filter(
    (statement) => canBeCombined(statement) && matches(body.search, textsOf(statement)),
  );
  return paginate(found, body, (statement) => combinableRow(call, statement));
}

function combine(call: Call) {
  requireGrant(call, 'stateMentAddCombinationOrder');
  const { records, account, body } = call;
  // The body itself is the array. Anything else counts as an empty selection and ends in the
  // request to select a statement.
  const sent: { combinationId?: string; combinationNo?: string }[] = Array.isArray(body) ? body : [];
  // combinationNo serves only the error text; the lookup uses the id. A statement that was
  // combined meanwhile has left the list and is refused here.
  const picked = sent.map(({ combinationId, combinationNo = '' }) => {
    const statement = records.shopStatements.find(({ id }) => id === combinationId);
    if (!statement || !seesShopStatement(account, statement))
      throw new ApiError(`结佣单${combinationNo}不存在或已组合，请重新选择`);
    if (!canBeCombined(statement)) throw outOfTurn(statement);
    return statement;
  });
  const [first] = picked;
  if (!first) throw new ApiError('请先选中结佣单');
  // Equal ids yield the same object, so the set shrinks: picking A, A and B leaves 2 entries for 3
  // picks.
  if (new Set(picked).size < picked.length) throw new ApiError('同一结佣单不能重复选择');
  if (picked.some(({ terms }) => terms.store !== first.terms.store))
    throw new ApiError('请选中同一门店下的结佣单');
  if (picked.some(({ terms }) => terms.way !== first.terms.way))
    throw new ApiError('请选中同一结佣方式的结佣单');
  // Raised before use, so after 4 combinations the next one gets 5. Splitting doesn't lower it,
  // which keeps a number from being given out twice.
  records.combinationCount += 1;
  const combination = combinationOf(picked, dateTime(Date.now()), records.combinationCount);
  // The combination goes to the front and replaces the picked statements, which live on only as
  // its parts until splitCombination restores them.
  records.shopStatements = [
    combination,
    ...records.shopStatements.filter((statement) => !picked.includes(statement)),
  ];
  for (const statement of picked) deleteTaskMessages(records, statement.id);
  notifyOfShopStatement(records, combination);
  return true;
}

/**
 * Reverses combine, but only while the combination is still in audit. Each single statement takes
 * over the combination's terms and creation time.
 */
function splitCombination(call: Call) {
  requireGrant(call, 'stateMentAddCombinationOrder');
  const { records, body } = call;
  const combination = find(call, body.combinationId);
  if (!combination.isCombination || combination.status !== shopStatus.audit) throw outOfTurn(combination);
  const { terms, createdAt } = combination;
  const singles = combination.parts.map((part) => singleOf(part, terms, createdAt));
  // The singles take the combination's place in the list: X, C, Y with parts A and B becomes X, A,
  // B, Y.
  records.shopStatements = records.shopStatements.flatMap((statement) =>
    statement === combination ? singles : [statement],
  );
  deleteTaskMessages(records, combination.id);
  for (const single of singles) notifyOfShopStatement(records, single);
  return true;
}

/** Store owners can only access their own company. */
function findCompany({ records, account }: Call, fits: (storeId: string, companyId: string) => boolean) {
  const store = records.stores.find(({ id, company }) => fits(id, company.id));
  // Companies are matched by identity, so stores and invoice entries must share the same company
  // object. Without a store nothing is found, and the check below covers both cases.
  const company = records.invoiceCompanies.find((entry) => entry.company === store?.company);
  // The restriction to stores where the account works applies only to accounts with this grant.
  if (!store || !company || (account.grants.has('stateMentReportDimension') && !worksIn(account, store)))
    throw new ApiError('公司不存在或无权查看');
  return company;
}

function readCompany(call: Call) {
  requireGrant(call, 'stateMentShopDetailSureBtn');
  return companyInfo(findCompany(call, (storeId) => storeId === call.query.storeId));
}

function saveCompany(call: Call) {
  requireGrant(call, 'stateMentShopDetailSureBtn');
  const { companyId, invoiceHead, taxpayersNo } = call.body;
  const company = findCompany(call, (_, id) => id === companyId);
  if (!invoiceHead) throw new ApiError('请输入发票抬头');
  if (!taxpayersNo) throw new ApiError('请输入纳税人识别号');
  // Setting isConfirmed together with the data is what lets the store step in confirm go ahead.
  Object.assign(company, { invoiceHead, taxpayersNo, isConfirmed: true });
  return true;
}

/** Statements to stores, confirmed step by step, single or combined. */
export const shopStatementEndpoints: EndpointTable = {
  'POST /settlement/orderCombination/findPageListApp': list,
  'POST /settlement/orderCombination/getSettlementDetailApp': (call) =>
    shopStatementDetail(call, find(call, call.body.combinationId)),
  'POST /settlement/orderCombination/updateSettlementStatusV2': confirm,
  'POST /settlement/orderCombination/withdrawV2': withdraw,
  'POST /settlement/orderCombination/findPageList': combinable,
  'POST /settlement/orderCombination/combinationSave': combine,
  'POST /settlement/orderCombination/combinationRevocation': splitCombination,
  'GET /settlement/getCompanyInfoByStoreId': readCompany,
  'POST /settlement/editCompanyById': saveCompany,
  'POST /settlement/savePhoneRecord': ({ records, account, body }) => {
    records.phoneAccesses.push({ account, time: dateTime(Date.now()), query: body });
    return true;
  },
};
