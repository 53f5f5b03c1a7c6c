/** What the people who run the service do by hand: `npm run account -- COMMAND ...`. */
import { SHORTEST_PASSWORD } from '../src/account/sign-up-rules.ts';
import { cleanLine, foldIdentifier, isBlank } from './clean-text.ts';
import { all, type Database, first, type Statement, write } from './database.ts';
import { refreshScores } from './leaderboard.ts';
import { hashPassword, PASSWORD_COST } from './password-hash.ts';
import { endSessions } from './sessions.ts';

/** Asks whoever gave the command. */
type Ask = (question: string) => Promise<string>;

const ROLES: Record<string, string> = { student: '', teacher: 'teacher', admin: 'admin' };

const hideScores = (id: string): Statement => ['DELETE FROM scores WHERE account_id = ?', id];

interface Command {
  /** What follows the identifier. */
  takes?: string;
  does: string;
  /** The statements to run; none if `rest` makes no sense. */
  write: (id: string, rest: string, ask: Ask) => Promise<Statement[]> | Statement[];
}

/** The commands on one account, called as `COMMAND IDENTIFIER` and what they take. */
const COMMANDS: Record<string, Command> = {
  role: {
    takes: 'student|teacher|admin',
    does: 'what the account may do',
    write: (id, role) =>
      Object.hasOwn(ROLES, role)
        ? [['UPDATE accounts SET role = ? WHERE id = ?', ROLES[role]!, id]]
        : [],
  },
  approve: {
    does: 'lets a new account meet others, where approval is required',
    write: (id) => [['UPDATE accounts SET approved = 1 WHERE id = ?', id], refreshScores(id)],
  },
  name: {
    takes: 'NEW',
    does: 'gives it another name, which all children see',
    write: (id, name) =>
      isBlank(name) ? [] : [['UPDATE accounts SET name = ? WHERE id = ?', cleanLine(name), id]],
  },
  unshare: {
    does: 'removes all codes and comments that it has shared',
    write: (id) => [['DELETE FROM posts WHERE account_id = ?', id]],
  },
  disable: {
    does: 'closes the account and hides it from other children',
    write: (id) => [['UPDATE accounts SET disabled = 1 WHERE id = ?', id], hideScores(id)],
  },
  enable: {
    does: 'opens it again',
    write: (id) => [['UPDATE accounts SET disabled = 0 WHERE id = ?', id], refreshScores(id)],
  },
  release: {
    does: 'signs it out everywhere, so that another device can sign in',
    write: (id) => [endSessions(id)],
  },
  password: {
    does: 'asks for a new password and signs it out everywhere',
    write: async (id, rest, ask) => {
      // On the command line it would stay in the history of the shell.
      if (rest) return [];
      const password = await ask('New password: ');
      if (password.length < SHORTEST_PASSWORD) {
        throw new Error(`A password has at least ${SHORTEST_PASSWORD} characters.`);
      }
      const stored = await hashPassword(password, PASSWORD_COST);
      return [['UPDATE accounts SET password = ? WHERE id = ?', stored, id], endSessions(id)];
    },
  },
  reply: {
    takes: 'TEXT',
    does: 'answers its support messages',
    write: (id, text) =>
      isBlank(text)
        ? []
        : [
            [
              'INSERT INTO support (account_id, from_staff, text, at) VALUES (?, 1, ?, ?)',
              id,
              text,
              Date.now(),
            ],
          ],
  },
  delete: {
    does: 'removes it with all that belongs to it',
    write: (id) => [['DELETE FROM accounts WHERE id = ?', id]],
  },
};

const USAGE = [
  'npm run account -- waiting: lists new accounts and support messages that wait for an answer',
  'npm run account -- backup FILE: copies all data to a new file while the service runs',
  'npm run account -- COMMAND IDENTIFIER, with one of these commands:',
  ...Object.entries(COMMANDS).map(
    ([name, { takes, does }]) => `  ${`${name} IDENTIFIER ${takes ?? ''}`.padEnd(44)} ${does}`,
  ),
].join('\n');

const ONLY_FILES =
  'This works only with a data file. README.md says how to copy what a database server holds.';

/** Carries out one command and gives what is to be printed; fails when it could do nothing. */
export async function runStaffCommand(
  db: Database,
  args: readonly string[],
  ask: Ask,
): Promise<string> {
  const [name = '', identifier = '', ...rest] = args;
  const command = Object.hasOwn(COMMANDS, name) ? COMMANDS[name] : undefined;
  if (name !== 'waiting' && !(identifier && (command || name === 'backup'))) throw new Error(USAGE);
  if (!(await first(db, ['SELECT 1 FROM accounts']))) {
    throw new Error('There are no accounts here. Is DATABASE_URL set as it is for the service?');
  }
  if (name === 'waiting') return listWaiting(db);
  if (!command) {
    await db.execute({ sql: 'VACUUM INTO ?', args: [identifier] }).catch((error) => {
      // A database server doesn't know this statement.
      throw error.code === 'SQL_PARSE_ERROR' ? new Error(ONLY_FILES) : error;
    });
    return 'Done.';
  }
  const account = await first<{ id: string }>(db, [
    'SELECT id FROM accounts WHERE login = ?',
    foldIdentifier(identifier),
  ]);
  if (!account) throw new Error(`There is no account "${identifier}".`);
  const statements = await command.write(account.id, rest.join(' '), ask);
  if (!statements.length) throw new Error(USAGE);
  await write(db, statements);
  return 'Done.';
}

async function listWaiting(db: Database): Promise<string> {
  const accounts = await all<{ identifier: string; name: string; phone: string }>(db, [
    'SELECT identifier, name, phone FROM accounts WHERE approved = 0 AND disabled = 0',
  ]);
  const messages = await all<{ identifier: string; name: string; phone: string; text: string }>(
    db,
    [
      `SELECT a.identifier, a.name, a.phone, s.text
     FROM support s JOIN accounts a ON a.id = s.account_id
     WHERE s.id > coalesce(
       (SELECT max(id) FROM support WHERE account_id = s.account_id AND from_staff = 1), 0)
     ORDER BY s.id`,
    ],
  );
  return [
    `Accounts to approve: ${accounts.length}`,
    ...accounts.map(({ identifier, name, phone }) => `  ${identifier} (${name}, ${phone})`),
    `Support messages to answer: ${messages.length}`,
    ...messages.map(
      ({ identifier, name, phone, text }) =>
        `  ${identifier} (${name}, ${phone}): ${cleanLine(text)}`,
    ),
  ].join('\n');
}
