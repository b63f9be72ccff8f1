/** In a wide window, the app is shown in a phone frame, beside the accounts to log in with. */
import { readFileSync } from 'node:fs';
import { brand } from '../src/core/brand.ts';
import { type Account, PASSWORD } from './accounts.ts';
import type { Records } from './records.ts';
import { roleName } from './roles.ts';

/** Smaller windows are treated as phones, in portrait or landscape. */
const WIDE = '(min-width: 768px) and (min-height: 500px)';

/** In wide windows, opens the app in the phone frame. Inside the frame, `screen` reports the frame's size. */
const phoneFrameScript = `<script>
if (self !== top) {
  Object.defineProperties(screen, { width: { get: () => innerWidth }, height: { get: () => innerHeight } });
} else if (matchMedia('${WIDE}').matches) {
  location.replace('/desk#' + location.pathname + location.search + location.hash);
}
</script>`;

/** Adds `phoneFrameScript` to the page after the viewport tag, because phones report a wrong width before it. */
export const framed = (page: string) => page.replace(/<meta name="viewport".*?>/, `$&${phoneFrameScript}`);

/** Accounts with a login name. The others log in with their phone number. */
export const namedAccounts = ({ accounts }: Records) =>
  accounts.filter(({ login, phone }) => login !== phone);

function stateOf({ hasLoginRight, mustChooseType, certification }: Account) {
  if (!hasLoginRight) return '暂无登录权限';
  if (mustChooseType) return '待选择账号类型';
  return certification.status === 2 ? '' : '未认证';
}

const icon = () => readFileSync('assets/images/icon.png', 'base64');

const row = (account: Account) => {
  const role = [roleName(account.role), stateOf(account)].filter(Boolean).join('，');
  return `<tr><th scope="row">${account.login}</th><td>${account.name}</td><td>${role}</td></tr>`;
};

export const demoPage = (records: Records) => `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${brand.name}</title>
<link rel="icon" href="/favicon.ico">
<script>
const page = '/' + location.hash.replace(/^[#/]+/, '');
if (!matchMedia('${WIDE}').matches) location.replace(page);
// Makes the framed app's zvhm available in the console.
Object.defineProperty(window, 'zvhm', { get: () => document.getElementById('phone').contentWindow.zvhm });
</script>
<style>
* { box-sizing: border-box; }
body {
  display: grid;
  grid-template: "intro phone accounts" 100vh / 1fr auto 1fr;
  gap: clamp(32px, 5vw, 88px);
  align-items: center;
  margin: 0;
  padding-inline: 24px;
  overflow: hidden;
  background:
    radial-gradient(60vw 60vw at 0 100%, #ffd9c2, transparent 70%),
    radial-gradient(50vw 50vw at 100% 0, #ffe7c9, transparent 70%), #fbf7f4;
  color: #33281f;
  font: 15px/1.6 "PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", sans-serif;
}
header { grid-area: intro; justify-self: end; max-width: 300px; }
header img { display: block; width: 64px; margin-bottom: 24px; border-radius: 16px; box-shadow: 0 8px 24px #ff6a1a40; }
h1 { margin: 0; font-size: 34px; line-height: 1.3; }
h2 { margin: 0 0 4px; font-size: 20px; }
p { margin: 8px 0 0; color: #75675c; }
a { color: #c2410c; }
iframe {
  grid-area: phone;
  width: 395px;
  height: min(832px, 100vh - 40px);
  border: 10px solid #1f1a17;
  border-radius: 38px;
  background: #fff;
  box-shadow: 0 0 0 2px #54483f, 0 32px 64px #5a2e1340;
}
main { grid-area: accounts; max-width: 380px; }
table { width: 100%; margin-top: 12px; border-collapse: collapse; }
th, td { padding: clamp(3px, 0.8vh, 8px) 12px clamp(3px, 0.8vh, 8px) 0; border-top: 1px solid #33281f1a; text-align: left; white-space: nowrap; }
th { font: 600 14px/1.6 ui-monospace, Menlo, Consolas, monospace; }
td:last-child { padding-right: 0; color: #75675c; }
b { user-select: all; }
@media (max-width: 1179px) {
  body { grid-template: "phone accounts" 100vh / auto minmax(0, 380px); justify-content: center; gap: 32px; }
  header { display: none; }
}
@media not all and ${WIDE} {
  body { display: block; padding: 0; }
  main { display: none; }
  iframe { display: block; width: 100vw; height: 100vh; border: 0; border-radius: 0; }
}
</style>
</head>
<body>
<header>
<img src="data:image/png;base64,${icon()}" alt="">
<h1>${brand.name}</h1>
<p>${brand.slogan}</p>
<p><a href="/office" target="_blank">后台办理</a>　<a href="/codes" target="_blank">认证二维码</a></p>
</header>
<iframe id="phone" title="${brand.name}"></iframe>
<main>
<h2>试用账号</h2>
<p>密码都是 <b>${PASSWORD}</b>，短信验证码都是 <b>123456</b></p>
<table>${namedAccounts(records).map(row).join('')}</table>
</main>
<script>document.getElementById('phone').src = page;</script>
</body>
</html>`;
