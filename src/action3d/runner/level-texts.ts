import { type BilingualText, makeText } from '../../kit/text.ts';
import type { RunnerMode } from './level-record.ts';

/** What the child is told of a run: before it, by its beaten boss, and after it. */
const TEXTS: Readonly<Record<string, Readonly<Record<'intro' | 'taunt' | 'win', BilingualText>>>> =
  {
    'c2-dogs': {
      intro: makeText(
        'گرگِ شکمو آبنبات‌ها رو برده و سگ‌های ژله‌ایش سر راهن!',
        'The Greedy Wolf has the candy, and his jelly dogs are in the way!',
      ),
      taunt: makeText(
        'من فقط بوشون کردم! خب، یه گاز هم زدم. باشه، دو تا. کارخونه‌ی شکلاتم منتظرمه.',
        'I only smelled them! All right, one bite. Two. My factory is waiting.',
      ),
      win: makeText(
        'هر سه قدم یه آبنبات از جیب گرگ می‌افته.',
        "Every third step a sweet drops from the wolf's pocket.",
      ),
    },
    'c2-factory': {
      intro: makeText(
        'کارخونه‌ی شکلات! زمینش راه می‌ره و تهش گرگ نشسته، با دهن باز.',
        'The chocolate factory! The floor moves, and at its end the wolf waits, mouth open.',
      ),
      taunt: makeText(
        'بسه! دیگه حتی نمی‌خوام بوش کنم. آی دلم، آی دلم، وای دلم.',
        "Stop! I don't even want to smell it any more. Oh, my tummy.",
      ),
      win: makeText(
        'تسمه وایساد. ولی آبنبات‌ها زیر سر گرگن، جای بالش.',
        'The belt has stopped. But the wolf is using the candy as a pillow.',
      ),
    },
    'c3-chase': {
      intro: makeText(
        'کشتیِ بادی گنج رو برد! پایین پرواز می‌کنه، چون طلا سنگینه.',
        'The sky ship has the treasure! Gold is heavy, so it flies low.',
      ),
      taunt: makeText(
        'گنج رو پس نمی‌دم، لازمش دارم! نپرس چرا. فقط نگو این‌جا چقدر بلنده، باشه؟',
        "You can't have the treasure, I need it! Just don't say how high up we are.",
      ),
      win: makeText(
        'کاپیتان با چشم بسته کشتی رو برد پشت ابرها.',
        'The captain steered into the clouds, eyes shut.',
      ),
    },
    'c3-cart': {
      intro: makeText(
        'از وسط معدن می‌ریم! ترمز واگن تقریباً سالمه.',
        "Through the mine to the ship! The cart's brake nearly works.",
      ),
      taunt: makeText(
        'با این از لب پرتگاه اومدی؟ من که نگاه نکردم! عرشه لااقل نرده داره.',
        "You came along the edge in that? I didn't look! At least the deck has a railing.",
      ),
      win: makeText(
        'گنج هنوز توی کشتیه و کاپیتان نرده رو ول نمی‌کنه.',
        'The treasure is still on board. The captain clings to the railing.',
      ),
    },
    'c4-train': {
      intro: makeText(
        'خرس همه‌ی اسباب‌بازی‌ها رو برده، جز این ماشین. بپر بالا!',
        'The bear has taken all the toys but this car. Hop in!',
      ),
      taunt: makeText(
        'سورپرایز! باختم. خودم هم غافلگیر شدم. حالا تا قلعه قِل می‌خورم. بوینگ.',
        "Surprise! I lost. Even I didn't expect that. I'll roll home. Boing.",
      ),
      win: makeText(
        'جعبه از سرازیری قِل خورد: بوینگ، بوینگ.',
        'The box rolled off downhill: boing, boing, boing.',
      ),
    },
    'c4-night': {
      intro: makeText(
        'شبه و اسباب‌بازی‌ها یواشکی در می‌رن. ولی خرس بیداره!',
        'Night. The toys are sneaking off. But the bear is awake!',
      ),
      taunt: makeText(
        'تنهایی قایم‌باشک بازی می‌کردم. همیشه هم زود خودم رو پیدا می‌کنم!',
        'I was playing hide-and-seek alone. I always find myself too soon!',
      ),
      win: makeText(
        'خرس پشت سه تا مکعب قایم شده، ولی گوش‌هاش پیداست.',
        'The bear is hiding behind three blocks. Only his ears stick out.',
      ),
    },
    'c5-slope': {
      intro: makeText(
        'شاه‌پنگوئن از رودخونه پیست یخ ساخته تا نمایش بده.',
        'The Penguin King turned the river into his ice rink!',
      ),
      taunt: makeText(
        'ممنون، ممنون! چی؟ کسی دست نزد؟ پس یه بار دیگه سُر می‌خورم، تا خود قصر.',
        "Thank you, thank you! What, nobody clapped? Then I'll slide once more.",
      ),
      win: makeText(
        'شاه روی شکمش سُر خورد و سه بار تعظیم کرد.',
        'The king slid off on his tummy and took three bows.',
      ),
    },
    'c5-sled': {
      intro: makeText(
        'پنگوئن‌ها با یه باله دست می‌زنن و با اون یکی برف می‌ندازن.',
        'The penguins clap with one flipper and throw snow with the other.',
      ),
      taunt: makeText(
        'این همه پنگوئن و صدای یه دست هم نمیاد! باله فقط می‌گه پَف.',
        'So many penguins, and not one clap! Flippers only go pff.',
      ),
      win: makeText(
        'رودخونه هنوز یخه و شاه داره تاجش رو برق می‌ندازه.',
        'The river is still ice, and the king is polishing his crown.',
      ),
    },
    'c6-dive': {
      intro: makeText(
        'بکسی از آب خوشش نمیاد. ولی اختاپوس چراغ‌های شهر رو برده!',
        "Bexi isn't fond of water. But the octopus took the city's lights!",
      ),
      taunt: makeText(
        'چراغ؟ کدوم چراغ؟ توی کدوم دستم؟ من هشت تا دست دارم. چی می‌گفتیم؟ آهان!',
        'Lights? What lights? In which arm? I have eight. What was I saying? Oh yes!',
      ),
      win: makeText(
        'اختاپوس با هشت تا دست به هشت طرف در رفت.',
        'The octopus fled on eight arms, in eight directions.',
      ),
    },
    'c6-current': {
      intro: makeText(
        'این جریان آب یه‌راست می‌ره خونه‌ی اختاپوس. ترمز هم نداره!',
        "This current goes straight to the octopus's house. And no brakes!",
      ),
      taunt: makeText(
        'باشه، بردی! چراغ‌ها رو پس می‌دم. فقط… کجا گذاشته بودمشون؟',
        'All right, you can have the lights! Only… where are they?',
      ),
      win: makeText(
        'شهر هنوز تاریکه. اختاپوس زیر هر صدف رو سه بار گشته.',
        "It's still dark. The octopus has looked under each shell three times.",
      ),
    },
    'c7-hover': {
      intro: makeText(
        'رباتِ زنگ‌زده قطعه‌های ربات‌کوچولوها رو برده. بپر بالا!',
        "The Rusty Robot has taken the tiny bots' parts. Hop on!",
      ),
      taunt: makeText(
        'قیژ. من نبودم! شن بود. با این همه قطعه‌ی نو که آدم قیژقیژ نمی‌کنه. قیژ.',
        "Squeak. That wasn't me! It was the sand. Who squeaks, with new parts? Squeak.",
      ),
      win: makeText(
        'از دور صداش میاد: قیژ، من نبودم، قیژ!',
        'You hear him from afar: squeak, not me, squeak.',
      ),
    },
    'c7-storm': {
      intro: makeText(
        'توی طوفان جلوت رو نمی‌بینی. ولی گوش کن: قیژ، قیژ!',
        "In the storm you can't see far. But listen: squeak, squeak!",
      ),
      taunt: makeText(
        'شن رفته توی پیچ‌هام! خب، اون صدای من بود. باید خودم رو بتکونم.',
        "There's sand in my screws! All right, it was me. I need a good shake.",
      ),
      win: makeText(
        'طوفان خوابید. قطعه‌ها هنوز به ربات وصلن، حالا با کلی شن.',
        'The storm is over. He still wears the parts, and some sand.',
      ),
    },
    'c8-jetpack': {
      intro: makeText(
        'سایه‌ی بزرگ روی ماهه. این‌جا همه‌چی سبک‌تره، حتی خودت.',
        'The Big Shadow lives on the moon. Everything is lighter here, even you.',
      ),
      taunt: makeText(
        'من خیلی بزرگم، خیلی ترسناکم! چرا همیشه همه در می‌رن؟ این دفعه من در می‌رم.',
        "I'm very big, very scary! Why does everybody run away? This time I will.",
      ),
      win: makeText(
        'سایه برگشت و نگاهت کرد. انگار یه‌کم کوچیک‌تر بود.',
        'The Shadow looked back. It seemed a little smaller.',
      ),
    },
    'c8-escape': {
      intro: makeText(
        'چراغ‌های ایستگاه یکی‌یکی خاموش می‌شن. پرواز کن و بزن بیرون!',
        "The station's lights go out, one by one. Fly for it!",
      ),
      taunt: makeText(
        'خب، گرفتیم. ولی توی روشنایی خجالت می‌کشم. چقدر رفیق داری تو!',
        'All right, you caught me. But light makes me shy. You have so many friends!',
      ),
      win: makeText(
        'همه بیرونن، جز یکی که تا حالا هیچ‌کس درست ندیده.',
        'Everybody is out but one, and nobody has ever really seen that one.',
      ),
    },
  };

/** How each way of moving is steered. On foot it explains itself. */
const STEERING: Readonly<Partial<Record<RunnerMode, BilingualText>>> = {
  autoRun: makeText(
    'بکسی خودش جلو می‌ره. تو بپیچ، بپر و شلیک کن.',
    'Bexi moves ahead by herself. You steer, jump and shoot.',
  ),
  drive: makeText(
    'خودش می‌ره: بالا گازه، پایین ترمز. print("turbo") یعنی چهار ثانیه تندتر.',
    'It drives itself: up for a boost, down to brake. print("turbo") means four fast seconds.',
  ),
  swim: makeText(
    'بکسی خودش شنا می‌کنه، تو ببرش بالا و پایین.',
    'Bexi swims ahead by herself, you take her up and down.',
  ),
  jetpack: makeText(
    'Space یا 🚀 رو نگه دار تا بالا بری. print("fuel") باک رو بزرگ‌تر می‌کنه.',
    'Hold Space or 🚀 to go up. print("fuel") gives a bigger tank.',
  ),
};

/** The gear that each way of moving needs first. */
const FIRST_GEAR: Readonly<Partial<Record<RunnerMode, BilingualText>>> = {
  swim: makeText('print("fins") برای باله', 'print("fins") for fins'),
  jetpack: makeText('print("jetpack") برای پرواز', 'print("jetpack") to fly'),
};
const JUMP = makeText('print("jump") برای پرش بلند', 'print("jump") for the big jump');

const GEAR = makeText(
  'اول وسایلت رو صدا بزن. بنویس یا دکمه‌اش رو بزن: {first}، print("gun") برای تفنگ، bullet = 40 برای تیر، print("friend") برای کمک.',
  'First call your gear. Type it or tap its button: {first}, print("gun") for the blaster, bullet = 40 for bullets, print("friend") for help.',
);
const KNIFE = makeText(
  'برای چاقوی پرتابی: print("knife").',
  'For throwing knives: print("knife").',
);
const GATE = makeText(
  'به در بسته رسیدی؟ بنویس print("open").',
  'Near the shut gate, type print("open").',
);

/** The boss gets away in the first run of a chapter, and gives in after the second. */
const ENDINGS = {
  first: {
    taunt: makeText('خداحافظ، دنبالم نیا.', "Goodbye, and don't follow me."),
    win: makeText(
      'ولی جاده یکیه و مهره‌ی بعدی هم همون طرفه. بازی تموم نشده، بزن بریم دنبالش.',
      "But there's only one road, with the next piece on it. The chase goes on.",
    ),
  },
  second: {
    taunt: makeText(
      'می‌رم توی میدون. تو که نمیای، نه؟',
      "I'm off to the arena. You won't come, will you?",
    ),
    win: makeText(
      'فقط یه جای دیگه مونده، میدون نبرد. یه نفس عمیق بکش و برو سراغش.',
      'Only the arena is left. Take a deep breath, then go.',
    ),
  },
};

const joined = (...texts: readonly (BilingualText | undefined)[]): BilingualText => {
  const told = texts.filter((text) => text !== undefined);
  return makeText(told.map(({ fa }) => fa).join(' '), told.map(({ en }) => en).join(' '));
};

interface Told {
  readonly id: string;
  readonly mode?: RunnerMode;
  readonly gate?: number;
  readonly hasKnife?: true;
}

export function levelTextsOf({ id, mode = 'run', gate, hasKnife }: Told) {
  const { intro, taunt, win } = TEXTS[id]!;
  const isSecond = Object.keys(TEXTS).indexOf(id) % 2 === 1;
  const ending = ENDINGS[isSecond ? 'second' : 'first'];
  const first = FIRST_GEAR[mode] ?? JUMP;
  const gear = makeText(GEAR.fa.replace('{first}', first.fa), GEAR.en.replace('{first}', first.en));
  return {
    intro: joined(
      intro,
      STEERING[mode],
      gear,
      hasKnife ? KNIFE : undefined,
      gate === undefined ? undefined : GATE,
    ),
    taunt: joined(taunt, ending.taunt),
    winText: joined(win, ending.win),
  };
}
