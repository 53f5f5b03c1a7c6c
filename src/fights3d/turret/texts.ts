import { type BilingualText, makeText } from '../../kit/text.ts';

export const TURRET_TEXTS = {
  area: makeText('بیابانِ آهن‌قراضه', 'Scrapyard Desert'),
  level: makeText('بیابانِ آهن‌قراضه · مرحله‌ی ۵', 'Scrapyard Desert · level 5'),
  hearts: makeText('جانِ برجک', 'Turret HP'),
  wave: (wave: number, waves: number, left: number) =>
    makeText(`موج ${wave}/${waves} · ${left} ربات`, `Wave ${wave}/${waves} · ${left} bots`),
  waveBegins: (wave: number, waves: number) =>
    makeText(`موجِ ${wave} از ${waves}`, `Wave ${wave} of ${waves}`),
  waveCleared: makeText('✅ موج تموم شد!', '✅ Wave cleared!'),
  bexi: makeText(
    'بکسی: «دست‌هام بنده! تو برام برنامه بنویس — کد باید نشونه بگیره!»',
    'Bexi: “My hands are busy! Write me a program — the code has to aim!”',
  ),
  /** Text between double spaces is code. */
  help: [
    makeText(
      'حسگرها:  frontIsEnemy (جلو_دشمن) · leftIsEnemy (چپ_دشمن) · rightIsEnemy (راست_دشمن)',
      'Sensors:  frontIsEnemy · leftIsEnemy · rightIsEnemy',
    ),
    makeText(
      'دستورها:  shoot (شلیک) · left (چپ) · right (راست)  — هر چرخش، برجک رو یک خط می‌چرخونه.',
      'Commands:  shoot · left · right  — each turn rotates the turret one lane.',
    ),
    makeText(
      'همه‌چیز رو داخلِ  while true { … }  بنویس تا برجک همیشه مواظب باشه.',
      'Put everything inside  while true { … }  so the turret keeps watching.',
    ),
  ],
  begin: makeText('به برجک! ▶', 'To the turret! ▶'),
  lanes: [makeText('چپ', 'LEFT'), makeText('جلو', 'FRONT'), makeText('راست', 'RIGHT')],
  enemy: makeText('دشمن!', 'ENEMY'),
  idle: makeText('⏸ برجک خاموش', '⏸ turret idle'),
  actions: {
    shoot: makeText('شلیک!', 'shoot!'),
    left: makeText('چرخش به چپ', 'turn left'),
    right: makeText('چرخش به راست', 'turn right'),
    tick: makeText('در انتظار…', 'waiting…'),
  },
  program: makeText('💻 برنامه‌ی برجک', '💻 Turret program'),
  reset: makeText('↺ از اول', '↺ reset'),
  running: makeText('در حالِ اجرا — برای ویرایش، ■ بزن', 'Running — press ■ to edit'),
  run: makeText('▶ اجرا', '▶ Run'),
  stop: makeText('■ توقف', '■ Stop'),
  stopped: makeText(
    '■ برنامه متوقف شد — کد رو ویرایش کن و دوباره ▶ بزن',
    '■ Program stopped — edit the code and press ▶ again',
  ),
  emptyLog: makeText(
    'چیپ‌ها رو بزن یا خودت بنویس، بعد ▶ (Ctrl+Enter)',
    'Tap the chips or type, then ▶ (Ctrl+Enter)',
  ),
  idleHint: makeText(
    'برجک خاموشه! کدت رو بنویس و ▶ بزن — مثلاً:  if frontIsEnemy { shoot }',
    'The turret is idle! Write your code and press ▶ — e.g.  if frontIsEnemy { shoot }',
  ),
  stuckHint: makeText(
    'برنامه شلیک نمی‌کنه! چک کن: توی هر شاخه‌ی if ، بعد از چرخش «shoot» هست؟ حسگرِ چپ و راست رو هم اضافه کردی؟',
    'The program is not shooting! Check: does every if-branch end with "shoot"? Did you add the left and right sensors too?',
  ),
  won: makeText('🎉 برجک پابرجا موند!', '🎉 The turret held!'),
  wonBexi: makeText(
    'بکسی از برجک پرید بیرون: «دیدی؟ کدِ تو نشونه گرفت، نه دست‌های من!»',
    'Bexi hopped out of the turret: “See? YOUR code did the aiming, not my hands!”',
  ),
  wonNote: makeText(
    'هر سه موجِ ربات‌های نگهبان شکست خوردن. راهِ آهن‌قراضه به سمتِ رباتِ غول‌پیکر باز شد.',
    'All three waves of guard bots are beaten. The scrapyard road to the Giant Robot is open.',
  ),
  lost: makeText('ربات‌ها به برجک رسیدن!', 'The bots reached the turret!'),
  lostText: (wave: number) =>
    makeText(
      `جان‌های برجک تموم شد. موجِ ${wave} از اول شروع می‌شه — کدت رو یه نگاه بنداز: هر سه خط (چپ، جلو، راست) رو چک می‌کنه؟`,
      `The turret is out of hearts. Wave ${wave} restarts — take a look at your code: does it check all three lanes (left, front, right)?`,
    ),
  restart: makeText('شروعِ دوباره‌ی موج', 'Restart wave'),
};

/** What the turret says of the child's program. */
export const TURRET_LOG = {
  started: makeText(
    '▶ برنامه شروع شد — برجک حالا با کد می‌جنگه',
    '▶ Program started — the turret now fights by code',
  ),
  unreadable: makeText('⛔ کد رو نفهمیدم', '⛔ Could not read the code'),
  empty: makeText(
    '✏️ کد خالیه — اول یه چیزی داخلِ while true بنویس',
    '✏️ The code is empty — write something inside while true first',
  ),
  atLine: (line: number, { fa, en }: BilingualText) =>
    makeText(`⛔ خط ${line}: ${fa}`, `⛔ line ${line}: ${en}`),
  crashed: makeText('⛔ برنامه خراب شد', '⛔ The program crashed'),
  ended: makeText(
    '⏹ برنامه تموم شد و برجک خاموش موند! برای این‌که همیشه مواظب باشه، همه‌چیز رو بذار توی  while true { … }',
    '⏹ The program ended and the turret went idle! To keep watching forever, put everything inside  while true { … }',
  ),
};

/** What the turret doesn't understand in a program. */
export const TURRET_MISTAKES = {
  sensor: (name: string) =>
    makeText(
      `حسگرِ «${name}» رو نمی‌شناسم. حسگرهای برجک: frontIsEnemy ، leftIsEnemy ، rightIsEnemy`,
      `Unknown sensor "${name}". Turret sensors: frontIsEnemy, leftIsEnemy, rightIsEnemy`,
    ),
  comparison: makeText(
    'این برجک مقایسه و متغیر نداره — فقط حسگرهای دشمن رو می‌فهمه',
    'This turret has no variables or comparisons — only the enemy sensors',
  ),
  command: (name: string) =>
    makeText(
      `دستورِ «${name}» رو نمی‌شناسم. دستورهای برجک: shoot ، left ، right`,
      `Unknown command "${name}". Turret commands: shoot, left, right`,
    ),
  endless: (name: string) =>
    makeText(`تابع «${name}» خودش رو بی‌نهایت صدا می‌زنه`, `Function "${name}" calls itself forever`),
  variable: makeText(
    'این برجک متغیر نداره — فقط shoot ، left ، right',
    'This turret has no variables — just shoot, left, right',
  ),
};
