import { useEffect, useState } from 'react';
import { CustomizationHubDialog } from '../customizer/CustomizationHubDialog.tsx';
import { fetched } from '../kit/fetched.tsx';

const loadCustomizer = () => import('../customizer/RobotCustomizer.tsx');
const RobotCustomizer = fetched(async () => (await loadCustomizer()).RobotCustomizer);

/** Lists all that can be customized. The customizer replaces the list while it is open. */
export default function CustomizationDialog({ onClose }: { onClose: () => void }) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    // Fetched while the child still looks around; a failure is reported when it is opened.
    loadCustomizer().catch(() => {});
  }, []);
  return isOpen ? (
    <RobotCustomizer onClose={() => setOpen(false)} />
  ) : (
    <CustomizationHubDialog onClose={onClose} onOpen={() => setOpen(true)} />
  );
}
