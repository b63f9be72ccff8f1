/** The accounts to log in with, shown beside the app on computers. */
import { readFileSync } from 'node:fs';
import { brand } from '../src/core/brand.ts';
import { type Account, PASSWORD } from './accounts.ts';
import type { Records } from './records.ts';
import { roleName } from './roles.ts';

/** Adds the accounts to the page, if it shows the app in a frame. */
const accountsScript = `<script>
addEventListener('DOMContentLoaded', async () => {
  const phone = document.querySelector('iframe#phone');
  if (!phone) return;
  // Makes the framed app's zvhm available in the console.
  Object.defineProperty(window, 'zvhm', { get: () => phone.contentWindow.zvhm });
  phone.insertAdjacentHTML('afterend', await (await fetch('/desk')).text());
});
</script>`;

/**
 * `$&` puts the matched `</title>` back, so the script lands right behind it. Only the first match
 * is replaced, and a page without the tag is returned unchanged. A `$&` or `$$` inside the script
 * would be interpreted too.
 */
export const withAccounts = (page: string) => page.replace('</title>', `$&${accountsScript}`);

/** Accounts with a login name. The others log in with their phone number. */
export const namedAccounts = ({ accounts }: Records) =>
  accounts.filter(({ login, phone }) => login !== phone);

/**
 * The first obstacle wins, so an account without login right shows only that, even if its
 * certification is open as well. The empty string means that nothing stands in the way.
 */
function stateOf({ hasLoginRight, mustChooseType, certification }: Account) {
  if (!hasLoginRight) return '暂无登录权限';
  if (mustChooseType) return '待选择账号类型';
  return certification.status === 2 ? '' : '未认证';
}

/**
 * The path is relative to the working directory, so the backend has to be started where `assets`
 * lies. The file is read again for each panel.
 */
const icon = () => readFileSync('assets/images/icon.png', 'base64');

/**
 * `filter(Boolean)` drops the empty state, so a ready account shows its role without a trailing
 * comma.
 */
const row = (account: Account) => {
  const role = [roleName(account.role), stateOf(account)].filter(Boolean).join('，');
  return `<tr><th scope="row">${account.login}</th><td>${account.name}</td><td>${role}</td></tr>`;
};

/**
 * Returns a fragment, not a page. The script above inserts it right after the frame, which is what
 * lets the sibling selector `#phone.landscape ~ *` hide it. Below 1180px the header goes and the
 * frame makes room for the table; below 800px the table goes too. Both media queries match there,
 * so the narrower one has to come last to reset the margin.
 */
export const accountsPanel = (records: Records) => `<style>
.desk { color: #33281f; font: 15px/1.6 "PingFang SC", "Microsoft YaHei", "Noto Sans CJK SC", sans-serif; }
/* Half the frame's width, and a gap. */
.desk header, .desk main { --beside: calc(50% + 187px + clamp(32px, 4vw, 88px)); position: fixed; top: 50%; transform: translateY(-50%); }
.desk header { right: var(--beside); max-width: 300px; }
.desk main { left: var(--beside); }
#phone.landscape ~ * { display: none; }
header img { display: block; width: 64px; margin-bottom: 24px; border-radius: 16px; box-shadow: 0 8px 24px #ff6a1a40; }
h1 { margin: 0; font-size: 34px; line-height: 1.3; }
h2 { margin: 0 0 4px; font-size: 20px; }
p { margin: 8px 0 0; color: #75675c; }
a { color: #c2410c; }
table { width: 100%; margin-top: 12px; border-collapse: collapse; }
th, td { padding: clamp(3px, 0.8vh, 8px) 12px clamp(3px, 0.8vh, 8px) 0; border-top: 1px solid #33281f1a; text-align: left; white-space: nowrap; }
th { font: 600 14px/1.6 ui-monospace, Menlo, Consolas, monospace; }
td:last-child { padding-right: 0; color: #75675c; }
b { user-select: all; }
@media (max-width: 1179px) {
  .desk header { display: none; }
  .desk main { left: auto; right: 24px; }
  #phone:not(.landscape) { margin-right: 380px; }
}
@media (max-width: 799px) {
  .desk main { display: none; }
  #phone:not(.landscape) { margin: 0; }
}
</style>
<header>
<img src="data:image/png;base64,${icon()}" alt="">
<h1>${brand.name}</h1>
<p>${brand.slogan}</p>
<p><a href="/office" target="_blank">后台办理</a>　<a href="/codes" target="_blank">认证二维码</a></p>
</header>
<main>
<h2>试用账号</h2>
<p>密码都是 <b>${PASSWORD}</b>，短信验证码都是 <b>123456</b></p>
<table>${namedAccounts(records).map(row).join('')}</table>
</main>`;
