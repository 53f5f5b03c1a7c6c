import { type BilingualText, makeText } from '../../kit/text.ts';
import type { CritterKind } from '../../models3d/critters/kinds.ts';
import type { PieceType } from '../../progress/won-chess-pieces.ts';
import type { ArenaThemeId } from '../arena/themes.ts';

/** How a duel is dressed; its rules are the same for all. */
export interface MiniBossSkin {
  /** The chess piece shown as the guard and as the one set free, unless `critter` is given. */
  readonly piece: PieceType;
  readonly critter?: CritterKind;
  /** The forest if it is missing. */
  readonly theme?: ArenaThemeId;
  readonly title: BilingualText;
  /** The name beside the guard's bar. */
  readonly short: BilingualText;
  readonly subtitle: BilingualText;
  readonly intro: BilingualText;
  readonly taunt: BilingualText;
  readonly flee: BilingualText;
  readonly winTitle: BilingualText;
  readonly winLine: BilingualText;
  readonly winNote: BilingualText;
}

/** The first chapter's guard. */
export const DEFAULT_MINI_BOSS_SKIN: MiniBossSkin = {
  piece: 'rook',
  title: makeText('رخِ قلابی', 'The False Rook'),
  short: makeText('رخ', 'ROOK'),
  subtitle: makeText('رخی که رخِ ما نیست', 'A rook that isn’t ours'),
  intro: makeText(
    'بکسی می‌ره پیش یه رخ تیره. رخ یهو می‌چرخه. این که رخِ ما نیست!',
    "Bexi goes up to a dark rook. It spins round. That's not our rook!",
  ),
  taunt: makeText(
    'رخِ قلابی: «مهره‌ها رو من و شاهِ قلابی بردیم! نمکدون؟ کی گفته من نمکدونم؟»',
    'False Rook: “The False King and I took the pieces! Me, a salt shaker? Who says so?”',
  ),
  flee: makeText(
    'می‌رم به شاه بگم مهره‌ها رو از جنگل ببره!',
    "I'll warn the King. He'll take the pieces far away!",
  ),
  winTitle: makeText('🎉 رخِ واقعی آزاد شد!', '🎉 The real rook is free!'),
  winLine: makeText(
    'رخِ قلابی در رفت. رخِ خودمون آزاده: «ممنون، بکسی!»',
    'The False Rook fled. Our own rook is free: “Thank you, Bexi!”',
  ),
  winNote: makeText(
    'الان شاه مهره‌ها رو دورتر قایم می‌کنه. زود باش!',
    'Now the King will hide the pieces farther away. Hurry!',
  ),
};

/** The usual `winLine`: the guard has run off. */
const gone = ({ fa, en }: BilingualText): BilingualText =>
  makeText(`${fa} رفت و راه بازه.`, `${en} is gone, the way is free.`);

type Told = Omit<MiniBossSkin, 'winLine'> & Partial<Pick<MiniBossSkin, 'winLine'>>;

const skin = (told: Told): MiniBossSkin => ({ winLine: gone(told.title), ...told });

/** By their ids in the levels. */
export const MINI_BOSS_SKINS: Readonly<Record<string, MiniBossSkin>> = {
  jellyDog: skin({
    piece: 'rook',
    critter: 'jellyDog',
    theme: 'candy',
    title: makeText('سگِ ژله‌ایِ غول‌پیکر', 'The Giant Jelly Dog'),
    short: makeText('سگ', 'DOG'),
    subtitle: makeText('سگی که فقط چپ و راست می‌پره', 'A dog that only jumps left and right'),
    intro: makeText(
      'راه کارخونه‌ی شکلات رو بسته و ژله پرت می‌کنه.',
      'It blocks the road to the chocolate factory and throws jelly.',
    ),
    taunt: makeText(
      'سگ: «گرگ گفته هیچ آبنباتی رد نشه. تو آبنباتی؟»',
      'Dog: “The wolf says no candy gets past. Are you candy?”',
    ),
    flee: makeText(
      'می‌رم به گرگ بگم! دارم می‌لرزم… خب، ژله‌ام.',
      "I'll tell the wolf! I'm trembling… well, I'm jelly.",
    ),
    winTitle: makeText('🎉 راه باز شد!', '🎉 The road is open!'),
    winNote: makeText('حالا گرگ خبر داره. زود باش!', 'Now the wolf knows. Hurry!'),
  }),
  parrot: skin({
    piece: 'knight',
    critter: 'parrot',
    theme: 'mountain',
    title: makeText('طوطیِ غول‌پیکر', 'The Giant Parrot'),
    short: makeText('طوطی', 'PARROT'),
    subtitle: makeText(
      'طوطیِ کاپیتان که همه‌چی رو تکرار می‌کنه',
      'The captain’s parrot who repeats everything',
    ),
    intro: makeText(
      'نگهبان بلندترین جزیره‌ست و همه‌چی رو دو بار می‌گه.',
      'It guards the highest island and says everything twice.',
    ),
    taunt: makeText(
      'طوطی: «گنج مال ماست، مال ماست! کی گفت؟ کی گفت؟»',
      'Parrot: “Our treasure, our treasure! Who said that? Who said that?”',
    ),
    flee: makeText('کاپیتان، بکسی اومد، بکسی اومد!', "Captain, Bexi's coming, Bexi's coming!"),
    winTitle: makeText('🎉 طوطی پرید!', '🎉 The parrot flew off!'),
    winNote: makeText(
      'کاپیتان خبردار شد، اون هم دو بار. بدو روی عرشه!',
      'Now the captain knows. Twice. Quick, up on deck!',
    ),
  }),
  jackInBox: skin({
    piece: 'bishop',
    critter: 'jackInBox',
    theme: 'toyland',
    title: makeText('عروسکِ فنری', 'The Jack-in-the-box'),
    short: makeText('عروسک', 'JACK'),
    subtitle: makeText('از هر جا که فکرشو نکنی می‌پره بیرون', 'It pops out where you least expect'),
    intro: makeText(
      'جلوی قلعه‌ی خرس از جعبه می‌پره بیرون.',
      "It pops out of its box at the bear's castle.",
    ),
    taunt: makeText(
      'عروسک: «سورپرایز! خرس هیچ‌کس رو راه نمی‌ده.»',
      'Jack: “Surprise! The bear lets nobody in.”',
    ),
    flee: makeText('من رفتم توی جعبه. بقیه‌اش با خرس!', "I'm back in my box. Ask the bear."),
    winTitle: makeText('🎉 عروسک برگشت تو جعبه!', '🎉 Jack is back in the box!'),
    winLine: makeText(
      'عروسک قایم شد و یادش رفت در قلعه رو ببنده.',
      'Jack hid, and forgot to shut the castle door.',
    ),
    winNote: makeText(
      'خرس اون توئه. اسباب‌بازی‌ها منتظرتن.',
      'The bear is inside. The toys are counting on you.',
    ),
  }),
  penguin: skin({
    piece: 'knight',
    critter: 'penguin',
    theme: 'ice',
    title: makeText('پنگوئنِ غول‌پیکر', 'The Giant Penguin'),
    short: makeText('پنگوئن', 'PENGUIN'),
    subtitle: makeText('نگهبانِ سُرسُره‌ی یخی', 'Guardian of the ice slide'),
    intro: makeText(
      'جلوی قصر یخی سُر می‌خوره و گلوله‌برفی پرت می‌کنه.',
      'It slides round the ice palace, throwing snowballs.',
    ),
    taunt: makeText(
      'پنگوئن: «شاه گفته کسی رد نشه! راستی، ترمزم کو؟»',
      'Penguin: “The King lets nobody pass! Er, where are my brakes?”',
    ),
    flee: makeText('می‌رم به شاه بگم! اگه بتونم وایسم…', "I'll warn the King! If I can stop…"),
    winTitle: makeText('🎉 سُرسُره باز شد!', '🎉 The slide is open!'),
    winNote: makeText(
      'حالا شاه خبر داره. سورتمه رو آماده کن!',
      'Now the King knows. Get the sled ready!',
    ),
  }),
  fishSoldier: skin({
    piece: 'bishop',
    critter: 'fishSoldier',
    theme: 'sea',
    title: makeText('ماهیِ غول‌پیکر', 'The Giant Fish'),
    short: makeText('ماهی', 'FISH'),
    subtitle: makeText('نگهبانِ دروازه‌ی شهرِ زیرِ آب', 'Guardian of the underwater gate'),
    intro: makeText(
      'نگهبان دروازه‌ی شهره و تندتند حباب فوت می‌کنه.',
      'It guards the city gate and blows fast bubbles.',
    ),
    taunt: makeText(
      'ماهی: «چراغ‌ها مال اختاپوسه! قُل‌قُل.»',
      'Fish: “The octopus has the lights! Blub.”',
    ),
    flee: makeText('می‌رم به اختاپوس بگم! چی بگم؟', "I'll tell the octopus! Tell him what?"),
    winTitle: makeText('🎉 دروازه باز شد!', '🎉 The gate is open!'),
    winNote: makeText(
      'اختاپوس چراغ‌ها رو گم کرده. کمکش کن.',
      'The octopus has lost the lights. Help him.',
    ),
  }),
  guardBot: skin({
    piece: 'rook',
    critter: 'guardBot',
    theme: 'scrap',
    title: makeText('نگهبانِ غول‌پیکر', 'The Giant Guard'),
    short: makeText('نگهبان', 'GUARD'),
    subtitle: makeText('رباتی که از قطعه‌های دزدی ساخته شده', 'A robot built from stolen parts'),
    intro: makeText(
      'یه چشم قرمز داره، راه رو بسته و شلیک می‌کنه.',
      'It has one red eye, blocks the way and shoots.',
    ),
    taunt: makeText(
      'نگهبان: «قطعه‌هات رو بده! به‌به، چه چرخی.»',
      'Guard: “Hand over your parts! What a pretty wheel.”',
    ),
    flee: makeText(
      'می‌رم به رئیس بگم… آخ، پیچم افتاد!',
      "I'll tell the boss… oops, there goes a screw!",
    ),
    winTitle: makeText('🎉 نگهبان خاموش شد!', '🎉 The guard shut down!'),
    winLine: makeText(
      'از هم باز شد. ربات‌کوچولوهای توش آزادن.',
      'It fell apart. The tiny bots inside are free.',
    ),
    winNote: makeText(
      'بقیه‌ی قطعه‌ها پیش رئیسه. طوفان شن هم میاد!',
      'The boss has the other parts, and a sandstorm is coming.',
    ),
  }),
  moonBot: skin({
    piece: 'knight',
    critter: 'moonBot',
    theme: 'moon',
    title: makeText('ربات سایه‌ی غول‌پیکر', 'The Giant Shadow Bot'),
    short: makeText('سایه', 'SHADOW'),
    subtitle: makeText('نگهبانِ درِ ایستگاه', 'Guardian of the station door'),
    intro: makeText(
      'جلوی در ایستگاه می‌پره و بنفش می‌درخشه.',
      'It glows purple at the station door, and leaps.',
    ),
    taunt: makeText(
      'ربات: «سایه‌ی بزرگ همه‌چی رو می‌بینه! من که نمی‌بینم، تاریکه.»',
      "Bot: “The Big Shadow sees everything! I can't, it's dark.”",
    ),
    flee: makeText(
      'می‌رم به سایه بگم! کسی چراغ‌قوه داره؟',
      'The Shadow must know! Has anybody got a torch?',
    ),
    winTitle: makeText('🎉 در باز شد!', '🎉 The door is open!'),
    winLine: makeText('غیبش زد. در ایستگاه باز موند.', 'It faded away and left the door open.'),
    winNote: makeText(
      'گرگ، کاپیتان، خرس و شاه‌پنگوئن اون تو منتظرتن.',
      'The wolf, the captain, the bear and the Penguin King wait inside.',
    ),
  }),
};
