import './room-code.css';
import { useState } from 'react';
import { type Lang, makeText } from '../../kit/text.ts';
import { ROOM_CODE_LENGTH, roomCode } from './room-code.ts';

export const ROOM_CODE = makeText('کد اتاق', 'Room code');

interface Props {
  lang: Lang;
  /** Already in the field, as from the page's address. */
  code?: string;
  /** What the button reads. */
  label: string;
  /** Shown in the empty field. */
  hint?: string;
  isOff?: boolean;
  onJoin: (code: string) => void;
}

/** Where a child types the code of a friend's room. */
export function JoinForm({ lang, code = '', label, hint = 'ABCD', isOff = false, onJoin }: Props) {
  const [typed, setTyped] = useState(code);
  return (
    <form
      className="join"
      onSubmit={(event) => {
        event.preventDefault();
        onJoin(typed);
      }}
    >
      <input
        value={typed}
        maxLength={ROOM_CODE_LENGTH}
        placeholder={hint}
        aria-label={ROOM_CODE[lang]}
        autoComplete="off"
        autoCapitalize="characters"
        spellCheck={false}
        onChange={({ target }) => setTyped(target.value.toUpperCase())}
        className="code"
      />
      <button
        type="submit"
        disabled={isOff || roomCode(typed).length < ROOM_CODE_LENGTH}
        className="second"
      >
        {label}
      </button>
    </form>
  );
}
