/*
 * Produces small standalone web pages as HTML text. The table at the end maps a path to a function
 * of the query and the records; except for '/desk', the results are wrapped by page. Calculating
 * and dragging happen in inline scripts in the browser, so the server keeps no state for them. The
 * calculator divides the yearly percentage by 1200 to get a monthly rate, and at a rate of 0 it
 * spreads the amount evenly over the months. payConsent differs from the other functions here:
 * building its page already adds an entry to the records.
 */
import { randomUUID } from 'node:crypto';
import { codeList } from './codes.ts';
import { accountsPanel } from './demoPage.ts';
import { officeDesk } from './office.ts';
import { escapeText } from './pictures/svg.ts';
import { picture } from './pictures.ts';
import type { Records } from './records.ts';

/**
 * Inserts title and content unchanged, so callers escape names and titles beforehand. The content
 * follows the shared style, so a style block in it wins at equal specificity: the tour's body
 * background #111 replaces #f6f6f6.
 */
const page = (title: string, content: string) => `<!doctype html><html lang="zh-CN"><meta charset="utf-8">
<meta name="viewport" content="width=device-width,initial-scale=1"><title>${title}</title>
<style>*{box-sizing:border-box}body{margin:0;font:16px/1.7 sans-serif;color:#333;background:#f6f6f6}main{padding:20px}
h1{font-size:22px;margin:0 0 12px}img{display:block;width:100%}label{display:block;margin:0 0 14px;color:#666}
input{display:block;width:100%;height:46px;margin-top:4px;padding:0 12px;border:1px solid #ddd;border-radius:8px;font-size:17px;background:#fff}
output{display:block;padding:18px;border-radius:8px;background:#fff}output b{font-size:30px;color:#ff6010}</style>${content}</html>`;

/** Loan calculator with equal monthly payments. */
const calculator = () =>
  page(
    '房贷计算器',
    `<main><label>贷款金额（万元）<input id="amount" inputmode="decimal" value="100"></label>
<label>贷款年限（年）<input id="years" inputmode="numeric" value="30"></label>
<label>年利率（%）<input id="rate" inputmode="decimal" value="3.5"></label><output id="result"></output></main>
<script>
const valueOf = (id) => Number(document.getElementById(id).value);
function show() {
  const months = valueOf('years') * 12, rate = valueOf('rate') / 1200, amount = valueOf('amount') * 10000;
  const monthly = rate ? amount * rate / (1 - (1 + rate) ** -months) : amount / months;
  document.getElementById('result').innerHTML = monthly > 0 && Number.isFinite(monthly)
    ? '每月还款 <b>' + monthly.toFixed(2) + '</b> 元<br>共付利息 ' + ((monthly * months - amount) / 10000).toFixed(2) + ' 万元'
    : '请填写贷款金额、年限和利率';
}
document.addEventListener('input', show);
show();
</script>`,
  );

/** Pictures of rooms, side by side. Dragging scrolls them. */
const tour = (look: number) =>
  page(
    'VR看房',
    `<style>body{overflow:hidden;background:#111}#room{display:flex;height:100vh;cursor:grab;touch-action:none}#room img{width:auto;height:100%}
p{position:fixed;bottom:24px;width:100%;text-align:center;color:#fff;text-shadow:0 1px 4px #000}</style>
<div id="room">${[picture('living', look, 1), picture('kitchen', look, 2), picture('bedroom', look, 3)].map((url) => `<img src="${url}" alt="" draggable="false">`).join('')}</div><p>左右拖动，查看房间</p>
<script>
const room = document.getElementById('room');
let offset = 0;
room.onpointerdown = (event) => room.setPointerCapture(event.pointerId);
room.onpointermove = (event) => {
  if (!event.buttons) return;
  offset = Math.min(0, Math.max(innerWidth - room.scrollWidth, offset + event.movementX));
  room.style.transform = 'translateX(' + offset + 'px)';
};
</script>`,
  );

/**
 * The title comes from the query of the address, so it is escaped both for the title element and
 * for the heading. Without a title, the page shows an empty heading. All topics share one picture
 * and text.
 */
const topic = (title: string) =>
  page(
    escapeText(title),
    `<img src="${picture('topic', 1)}" alt=""><main><h1>${escapeText(title)}</h1><p>案场专人实地走访，精选在售房源。到访前请提前报备，房源与价格以现场公示为准。</p></main>`,
  );

/** The page that customers see for a shared estate. */
function sharedEstate(records: Records, accessId: string) {
  // The id in the link leads to a share access, which names both the estate and the agent who
  // shared it.
  const access = records.shareAccesses.find(({ id }) => id === accessId);
  const estate = records.estates.find(({ id }) => id === access?.estateId);
  const agent = records.accounts.find(({ userId }) => userId === access?.userId);
  // An unknown access id leaves both lookups without a match and ends here too. A missing agent
  // counts the same as a missing estate, since the page needs both.
  if (!estate || !agent) return page('新房', '<main><h1>楼盘不存在</h1></main>');
  // A hidden estate gets its own message, so a link shared earlier stops showing its price and
  // address once isShown is false.
  if (!estate.isShown) return page('新房', '<main><h1>该楼盘已下架</h1></main>');
  // A price of 0 or less means that none is set: 12000 shows as "12000元/m²", 0 as "价格待定".
  const price = estate.unitPrice > 0 ? `${estate.unitPrice}元/m²` : '价格待定';
  return page(
    escapeText(estate.name),
    `<img src="${picture('estate', estate.look, 1)}" alt=""><main><h1>${escapeText(estate.name)}</h1><p>${price}<br>${escapeText(estate.address)}</p>
<output>置业顾问 ${escapeText(agent.name)}<br><a href="tel:${agent.phone}">${agent.phone}</a></output></main>`,
  );
}

/**
 * Section 四 links to '/h5/privacy/cancel', so that path must remain a key of the table below.
 */
const privacy = () =>
  page(
    '隐私政策',
    `<main><h1>隐私政策</h1><p>我们只为提供新房报备、带看、认购与结佣服务而收集必要的信息。</p>
<h1>一、我们收集的信息</h1><p>注册与认证：姓名、手机号、证件号码。使用服务时：您录入的客源与订单资料、您选择上传的照片。</p>
<h1>二、设备权限</h1><p>相机、相册、位置和通知权限只在您使用相应功能时申请，您可以随时在系统设置中关闭。</p>
<h1>三、信息的使用与共享</h1><p>报备信息会提供给相应楼盘的案场与审核人员。除法律要求外，我们不会向其他第三方提供您的个人信息。</p>
<h1>四、您的权利</h1><p>您可以在“个人资料”中查看和更正信息，也可以在“设置中心”中<a href="/h5/privacy/cancel">注销账号</a>。</p></main>`,
  );

/**
 * Reached from the link in the privacy policy. It has no form and reads no records.
 */
const cancelling = () =>
  page(
    '注销账号',
    '<main><h1>注销账号</h1><p>账号注销后，我们将删除或匿名化处理您的个人信息，法律要求保留的除外。</p></main>',
  );

/** Stands in for the payment app: the user consents, refuses or closes the page. */
function payConsent({ consents }: Records) {
  // Each load of the page makes a new code. A UUID has just hexadecimal digits and hyphens, so it
  // can stand in the script's string without escaping.
  const code = randomUUID();
  // The entry exists before the user answers; accepting merely hands the code to the app over the
  // channel. Refusing sends 4000 and leaving the page sends 6001. Since answer also closes the
  // page, 6001 can follow the real answer. The account name takes up to four digits of the code:
  // one starting with "a1b2c3d4" gives 支付宝用户1234.
  consents.set(code, `支付宝用户${code.replace(/\D/g, '').slice(0, 4)}`);
  return page(
    '支付宝授权',
    `<style>body{background:#1677ff}main{margin:18vh 20px 0;padding:32px 24px;border-radius:16px;background:#fff;text-align:center}
p{color:#666}button{display:block;width:100%;height:48px;margin-top:12px;border:0;border-radius:24px;font-size:17px;color:#1677ff;background:#eaf2ff}#accept{color:#fff;background:#1677ff}</style>
<main><h1>授权登录</h1><p>允许该应用获取您的支付宝昵称与账号，用于红包提现到账。</p><button id="accept">同意授权</button><button id="refuse">拒绝</button></main>
<script>
const channel = new BroadcastChannel('pay-consent');
const answer = (text) => { channel.postMessage(text); close(); };
accept.onclick = () => answer('auth_code=>${code}');
refuse.onclick = () => answer('resultStatus=4000');
onpagehide = () => channel.postMessage('resultStatus=6001');
</script>`,
  );
}

/** Web pages besides the app itself, by path. */
export const pages: Record<string, (query: URLSearchParams, records: Records) => string> = {
  '/desk': (_query, records) => accountsPanel(records),
  '/codes': (_query, records) => page('认证二维码', codeList(records)),
  '/office': (query, records) => page('后台办理', officeDesk(records, query.get('refusal') ?? '')),
  '/h5/calc': calculator,
  '/h5/privacy': privacy,
  '/h5/privacy/cancel': cancelling,
  '/h5/payConsent': (_query, records) => payConsent(records),
  '/h5/vr': (query) => tour(Number(query.get('look')) || 1),
  '/h5/topic': (query) => topic(query.get('title') ?? ''),
  '/h5/share': (query, records) => sharedEstate(records, query.get('shareAccessInfoId') ?? ''),
};
