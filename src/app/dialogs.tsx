import { type ComponentType, lazy } from 'react';
import type { DialogName, Root } from './root.ts';

interface DialogProps {
  root: Root;
  onClose: () => void;
}

/** The dialogs that any screen may open, from the lowest to the highest, fetched on first use. */
export const DIALOGS: readonly (readonly [DialogName, ComponentType<DialogProps>])[] = [
  ['customizationHub', lazy(() => import('./CustomizationDialog.tsx'))],
  [
    'customizer',
    lazy(() =>
      import('../customizer/RobotCustomizer.tsx').then((module) => ({
        default: module.RobotCustomizer,
      })),
    ),
  ],
  ['mapPicker', lazy(() => import('./MapPickerDialog.tsx'))],
  [
    'about',
    lazy(() => import('./AboutModal.tsx').then((module) => ({ default: module.AboutModal }))),
  ],
];

export const hasDialog = (name: string): boolean => DIALOGS.some(([dialog]) => dialog === name);
