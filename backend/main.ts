import { PASSWORD } from './accounts.ts';
import { startBackend } from './server.ts';

const port = Number(process.env.PORT ?? 8080);
const { url, records } = await startBackend({ port, isShared: process.argv.includes('--shared') });

console.log(`\n${url}\n\nAccounts, all with the password ${PASSWORD} (every SMS code is 123456):`);
// The other agents log in with their phone numbers.
for (const { login, name } of records.accounts.filter(({ login, phone }) => login !== phone))
  console.log(`  ${login.padEnd(12)}${name}`);
console.log(
  `\nThe QR codes of stores and companies: ${url}/codes\nWhat the office does, such as closing a sale: ${url}/office`,
);
