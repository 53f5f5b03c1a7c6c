/*
 * Shows two file inputs side by side, one for each conversion mode, each with its own state for
 * the finished picture and for an error message.
 */
import { type ChangeEvent, useState } from 'react';
import { imageToAvatar } from '../../../src/looks/photo.ts';

/** Pick a picture and see what the program keeps of it. */
export default function AvatarStage() {
  return (
    <main className="flex gap-8 p-8">
      <Avatar mode="square" />
      <Avatar mode="fit" />
    </main>
  );
}

function Avatar({ mode }: { mode: 'square' | 'fit' }) {
  const [avatar, setAvatar] = useState('');
  const [problem, setProblem] = useState('');
  // A rejected conversion ends in the second handler, which shows its message and leaves an
  // earlier picture in place.
  const convert = ({ target }: ChangeEvent<HTMLInputElement>) =>
    imageToAvatar(target.files![0]!, mode).then(setAvatar, (error) => setProblem(error.message));
  return (
    <label>
      {mode}
      <input type="file" onChange={convert} />
      <output>{problem}</output>
      {avatar && <img src={avatar} alt={`${mode} avatar`} />}
    </label>
  );
}
