/** `npm run account -- COMMAND ...`: see service/staff.ts. */
import { openDatabase } from '../service/database.ts';
import { readSettings } from '../service/settings.ts';
import { runStaffCommand } from '../service/staff.ts';

const { databaseUrl, databaseToken } = readSettings();
const db = await openDatabase(databaseUrl, databaseToken);
console.log(await runStaffCommand(db, process.argv.slice(2)));
db.close();
