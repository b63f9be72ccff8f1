/** Serves the browser version and the local backend. `npm start phone` serves phones nearby, too. */
import { PASSWORD } from '../backend/accounts.ts';
import { namedAccounts } from '../backend/demoPage.ts';
import { networkUrls } from '../backend/networkUrls.ts';
import { startBackend } from '../backend/server.ts';
import { build } from './build.ts';

const port = Number(process.env.PORT ?? 8080);
const isShared = process.argv[2] === 'phone';

// The backend starts first, so that a taken port is reported before the build.
const { url, records } = await startBackend({ port, isShared }).catch(({ code, message }) => {
  console.error(code === 'EADDRINUSE' ? `Port ${port} is taken. PORT chooses another.` : message);
  process.exit(1);
});
if (!(await build('web'))) process.exit(1);

const logins = namedAccounts(records).map(({ login }) => login);
console.log(`${url} – log in as ${logins.join(', ')}; the password is ${PASSWORD}`);
console.log(
  isShared
    ? `On a phone in the same network: ${networkUrls(port).join(' or ')}`
    : 'For a phone in the same network: npm start phone',
);
