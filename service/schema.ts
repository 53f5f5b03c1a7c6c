/** Counts a score in or out, alone and in its hundred; `row` is the trigger's NEW or OLD. */
const countScore = (row: 'NEW' | 'OLD', change: 1 | -1): string =>
  `INSERT INTO score_counts VALUES
       (${row}.board, 1, ${row}.score, ${change}),
       (${row}.board, 100, ${row}.score / 100 * 100, ${change})
     ON CONFLICT DO UPDATE SET players = players + excluded.players;`;

/**
 * What is stored. Each step is applied once, in order, when the service starts. A released step
 * never changes: what comes later is a new step at the end. Times are milliseconds since 1970.
 */
export const SCHEMA_STEPS: readonly (readonly string[])[] = [
  [
    // `login` is the identifier as `foldIdentifier` writes it; `role` is '', 'teacher' or 'admin'.
    // `phone` is a parent's, for the support staff.
    `CREATE TABLE accounts (
      id         TEXT PRIMARY KEY,
      identifier TEXT NOT NULL,
      login      TEXT NOT NULL UNIQUE,
      name       TEXT NOT NULL,
      phone      TEXT NOT NULL,
      password   TEXT NOT NULL,
      role       TEXT NOT NULL DEFAULT '',
      approved   INTEGER NOT NULL,
      disabled   INTEGER NOT NULL DEFAULT 0,
      renamed    INTEGER NOT NULL DEFAULT 0,
      flair      TEXT NOT NULL DEFAULT '',
      frame      TEXT NOT NULL DEFAULT '',
      xp         INTEGER NOT NULL DEFAULT 0
    ) STRICT`,

    // `hash` covers the token and all it is bound to; the token itself is stored nowhere.
    `CREATE TABLE sessions (
      hash       TEXT PRIMARY KEY,
      account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
      device_id  TEXT NOT NULL,
      expires    INTEGER NOT NULL,
      UNIQUE (account_id, device_id)
    ) STRICT, WITHOUT ROWID`,

    // Every account has its row from the start. `version` counts the uploads merged into it; the
    // large texts come last, so that a leaderboard needn't read them.
    `CREATE TABLE progress (
      account_id  TEXT PRIMARY KEY REFERENCES accounts ON DELETE CASCADE,
      version     INTEGER NOT NULL DEFAULT 0,
      last_seen   INTEGER NOT NULL DEFAULT 0,
      best_streak INTEGER NOT NULL DEFAULT 0,
      points      TEXT NOT NULL DEFAULT '{"all":0}',
      play_days   TEXT NOT NULL DEFAULT '[]',
      badges      TEXT NOT NULL DEFAULT '[]',
      last        TEXT NOT NULL DEFAULT 'null',
      leagues     TEXT NOT NULL DEFAULT '{}',
      weekly      TEXT NOT NULL DEFAULT '{}',
      attempts    TEXT NOT NULL DEFAULT '{}'
    ) STRICT`,

    // The leaderboards: 'all' and one per league, drawn from progress and XP by `refreshScores`.
    `CREATE TABLE scores (
      board      TEXT NOT NULL,
      account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
      score      INTEGER NOT NULL,
      PRIMARY KEY (account_id, board)
    ) STRICT, WITHOUT ROWID`,
    `CREATE INDEX scores_by_rank ON scores (board, score DESC)`,

    // One row per award, by the key it was sent with; the trigger below keeps the totals.
    `CREATE TABLE awards (
      account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
      award      TEXT NOT NULL,
      game       TEXT NOT NULL,
      gained     INTEGER NOT NULL,
      day        INTEGER NOT NULL,
      PRIMARY KEY (account_id, award)
    ) STRICT, WITHOUT ROWID`,
    `CREATE TABLE game_xp (
      account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
      game       TEXT NOT NULL,
      xp         INTEGER NOT NULL,
      PRIMARY KEY (account_id, game)
    ) STRICT, WITHOUT ROWID`,
    `CREATE TRIGGER count_award AFTER INSERT ON awards WHEN NEW.gained > 0 BEGIN
      UPDATE accounts SET xp = xp + NEW.gained WHERE id = NEW.account_id;
      INSERT INTO game_xp VALUES (NEW.account_id, NEW.game, NEW.gained)
        ON CONFLICT (account_id, game) DO UPDATE SET xp = xp + excluded.xp;
    END`,

    `CREATE TABLE classes (
      id           TEXT PRIMARY KEY,
      teacher_id   TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
      name         TEXT NOT NULL,
      code         TEXT NOT NULL UNIQUE,
      league       TEXT NOT NULL,
      current_week INTEGER NOT NULL DEFAULT 0,
      lock_pace    INTEGER NOT NULL DEFAULT 0,
      created_at   INTEGER NOT NULL
    ) STRICT`,
    `CREATE INDEX classes_by_teacher ON classes (teacher_id, created_at)`,
    `CREATE TABLE members (
      class_id   TEXT NOT NULL REFERENCES classes ON DELETE CASCADE,
      account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
      joined_at  INTEGER NOT NULL,
      PRIMARY KEY (class_id, account_id)
    ) STRICT, WITHOUT ROWID`,
    `CREATE INDEX members_by_account ON members (account_id, joined_at)`,
    // `options` is a JSON list, empty for a free answer; `correct` is the right one's index.
    `CREATE TABLE questions (
      id         TEXT PRIMARY KEY,
      class_id   TEXT NOT NULL REFERENCES classes ON DELETE CASCADE,
      text       TEXT NOT NULL,
      options    TEXT NOT NULL,
      correct    INTEGER,
      week       INTEGER NOT NULL,
      created_at INTEGER NOT NULL
    ) STRICT`,
    `CREATE INDEX questions_by_class ON questions (class_id, created_at)`,
    // `answer` is JSON: an option's index or a text. `ok` is null for a free answer.
    `CREATE TABLE answers (
      question_id TEXT NOT NULL REFERENCES questions ON DELETE CASCADE,
      account_id  TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
      answer      TEXT NOT NULL,
      ok          INTEGER,
      PRIMARY KEY (question_id, account_id)
    ) STRICT, WITHOUT ROWID`,
    `CREATE INDEX answers_by_account ON answers (account_id)`,

    // Shared codes (with a note as their text) and comments; `kind` is 'share' or 'comment'.
    `CREATE TABLE posts (
      id         TEXT PRIMARY KEY,
      kind       TEXT NOT NULL,
      account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
      level_key  TEXT NOT NULL,
      title      TEXT NOT NULL,
      text       TEXT NOT NULL,
      code       TEXT NOT NULL,
      approved   INTEGER NOT NULL,
      at         INTEGER NOT NULL
    ) STRICT`,
    `CREATE INDEX posts_by_level ON posts (level_key, kind, at)`,
    `CREATE INDEX posts_by_account ON posts (account_id)`,
    `CREATE INDEX posts_waiting ON posts (at) WHERE approved = 0`,

    `CREATE TABLE support (
      id         INTEGER PRIMARY KEY,
      account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
      from_staff INTEGER NOT NULL,
      text       TEXT NOT NULL,
      at         INTEGER NOT NULL
    ) STRICT`,
    `CREATE INDEX support_by_account ON support (account_id, at)`,
  ],
  [
    // When the session was last used, as far as `signedIn` has noted it.
    'ALTER TABLE sessions ADD COLUMN used INTEGER NOT NULL DEFAULT 0',
  ],
  [
    // The devices on which an account has been used.
    `CREATE TABLE devices (
      account_id TEXT NOT NULL REFERENCES accounts ON DELETE CASCADE,
      device_id  TEXT NOT NULL,
      used       INTEGER NOT NULL,
      PRIMARY KEY (account_id, device_id)
    ) STRICT, WITHOUT ROWID`,
    'INSERT INTO devices SELECT account_id, device_id, used FROM sessions',

    // How many players have this score (`step` 1), or one of the hundred that begin with it (100):
    // so a place on a board is found without counting all who are above it.
    `CREATE TABLE score_counts (
      board   TEXT NOT NULL,
      step    INTEGER NOT NULL,
      score   INTEGER NOT NULL,
      players INTEGER NOT NULL,
      PRIMARY KEY (board, step, score)
    ) STRICT, WITHOUT ROWID`,
    ...[1, 100].map(
      (step) => `INSERT INTO score_counts
        SELECT board, ${step}, score / ${step} * ${step} AS start, count(*) FROM scores
        GROUP BY board, start`,
    ),
    `CREATE TRIGGER count_new_score AFTER INSERT ON scores BEGIN ${countScore('NEW', 1)} END`,
    `CREATE TRIGGER count_old_score AFTER DELETE ON scores BEGIN ${countScore('OLD', -1)} END`,
    `CREATE TRIGGER count_changed_score AFTER UPDATE OF score ON scores BEGIN
      ${countScore('OLD', -1)} ${countScore('NEW', 1)}
    END`,

    // Awards that brought nothing are no longer stored.
    'DELETE FROM awards WHERE gained = 0',
    'CREATE INDEX awards_by_day ON awards (account_id, day, gained)',

    'CREATE INDEX posts_waiting_by_account ON posts (account_id, at) WHERE approved = 0',
    'CREATE INDEX disabled_accounts ON accounts (id) WHERE disabled = 1',
  ],
];
