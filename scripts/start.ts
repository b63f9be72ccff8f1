/** Serves the browser version together with the local backend. */
import { PASSWORD } from '../backend/accounts.ts';
import { namedAccounts } from '../backend/desk.ts';
import { startBackend } from '../backend/server.ts';
import { build } from './build.ts';

const port = Number(process.env.PORT ?? 8080);

// Before the build, since a taken port would make that a waste.
const { url, records } = await startBackend({ port }).catch(({ code, message }) => {
  console.error(code === 'EADDRINUSE' ? `Port ${port} is taken. PORT chooses another.` : message);
  process.exit(1);
});
if (!(await build('web'))) process.exit(1);

const logins = namedAccounts(records).map(({ login }) => login);
console.log(`${url} – log in as ${logins.join(', ')}; the password is ${PASSWORD}`);
