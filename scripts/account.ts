/** `npm run account -- COMMAND ...`: see service/staff-commands.ts. */
import { createInterface } from 'node:readline';
import { Writable } from 'node:stream';
import { openDatabase } from '../service/database.ts';
import { readSettings } from '../service/settings.ts';
import { runStaffCommand } from '../service/staff-commands.ts';

/** Reads a line from the terminal, or from piped input, without showing it. */
async function askInSecret(question: string): Promise<string> {
  process.stderr.write(question);
  const output = new Writable({ write: (_text, _encoding, done) => done() });
  const terminal = process.stdin.isTTY;
  for await (const line of createInterface({ input: process.stdin, output, terminal })) {
    process.stderr.write('\n');
    return line;
  }
  return '';
}

const { databaseUrl, databaseToken } = readSettings();
const db = await openDatabase(databaseUrl, databaseToken);
try {
  console.log(await runStaffCommand(db, process.argv.slice(2), askInSecret));
} catch (error) {
  console.error((error as Error).message);
  process.exitCode = 1;
}
db.close();
