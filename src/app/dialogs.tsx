import type { ComponentType } from 'react';
import { fetched } from '../kit/fetched.tsx';
import type { DialogName, Root } from './root.ts';

interface DialogProps {
  root: Root;
  onClose: () => void;
}

/** The dialogs that any screen may open, from the lowest to the highest, fetched on first use. */
export const DIALOGS: readonly (readonly [DialogName, ComponentType<DialogProps>])[] = [
  ['customizationHub', fetched(async () => (await import('./CustomizationDialog.tsx')).default)],
  [
    'customizer',
    fetched(async () => (await import('../customizer/RobotCustomizer.tsx')).RobotCustomizer),
  ],
  ['mapPicker', fetched(async () => (await import('./MapPickerDialog.tsx')).default)],
  ['about', fetched(async () => (await import('./AboutModal.tsx')).AboutModal)],
];
