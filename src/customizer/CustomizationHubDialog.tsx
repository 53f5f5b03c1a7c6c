import { Dialog } from '../kit/Dialog.tsx';
import { useI18n } from '../kit/i18n.tsx';
import { makeText } from '../kit/text.ts';
import { CustomizationHubPanel } from './CustomizationHubPanel.tsx';
import type { SectionId } from './section.ts';

const TITLE = makeText('شخصی‌سازی بکسی', 'Customize Bexi');

interface Props {
  onClose: () => void;
  /** Opens the customizer, at its beginning or at a section. */
  onOpen: (section?: SectionId) => void;
}

export function CustomizationHubDialog({ onClose, onOpen }: Props) {
  const { lang } = useI18n();
  return (
    <Dialog title={`🎨 ${TITLE[lang]}`} onClose={onClose} className="max-w-4xl">
      <CustomizationHubPanel onOpen={onOpen} />
    </Dialog>
  );
}
