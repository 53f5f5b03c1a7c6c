import { type BilingualText, makeText } from '../kit/text.ts';

/** Asked before something is lost. */
export interface Question {
  readonly text: BilingualText;
  /** The answer that accepts the loss; without one the text only informs. */
  readonly yes?: { readonly name: BilingualText; readonly act: () => void };
  readonly no: BilingualText;
}

const KEEP = makeText('نه، نگهش دار', 'No, keep it');

export const askToReset = (hasOwnThings: boolean, act: () => void): Question => ({
  text: hasOwnThings
    ? makeText(
        'عکس، نقاشی و اسم ربات هم پاک می‌شن. مطمئنی؟',
        'This also removes your photo, drawing and name. Are you sure?',
      )
    : makeText(
        'ربات و نقشه مثل روز اول می‌شن. مطمئنی؟',
        'Robot and map go back to how they were at first. Are you sure?',
      ),
  yes: { name: makeText('آره، پاک کن', 'Yes, reset'), act },
  no: KEEP,
});

export const askToLeave = (act: () => void): Question => ({
  text: makeText(
    'هنوز ذخیره نکردی. بدون ذخیره می‌ری؟',
    'You haven’t saved yet. Leave without saving?',
  ),
  yes: { name: makeText('آره، می‌رم', 'Yes, leave'), act },
  no: makeText('نه، می‌مونم', 'No, stay'),
});

export const askForPlainBody = (act: () => void): Question => ({
  text: makeText(
    'هر چی روی بدنه ساختی پاک می‌شه. مطمئنی؟',
    'This removes all you have made on the body. Are you sure?',
  ),
  yes: { name: makeText('آره، پاک کن', 'Yes, remove it'), act },
  no: KEEP,
});

export const NO_ROOM: Question = {
  text: makeText(
    'این دستگاه دیگه جا نداره، پس چیزی ذخیره نشد. عکس یا نقاشی رو بردار و دوباره امتحان کن.',
    'This device has no room left, so nothing was saved. Take off a photo or drawing and try again.',
  ),
  no: makeText('باشه', 'OK'),
};
