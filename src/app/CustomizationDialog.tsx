import { useEffect, useState } from 'react';
import { CustomizationHubDialog } from '../customizer/CustomizationHubDialog.tsx';
import { fetched } from '../kit/fetched.tsx';

const loadCustomizer = () => import('../customizer/RobotCustomizer.tsx');
const RobotCustomizer = fetched(async () => (await loadCustomizer()).RobotCustomizer);

/** All that can be customized. The customizer takes its place until it is done. */
export default function CustomizationDialog({ onClose }: { onClose: () => void }) {
  const [isOpen, setOpen] = useState(false);
  useEffect(() => {
    // Fetched while the child still looks around; what fails here is told when it is opened.
    loadCustomizer().catch(() => {});
  }, []);
  return isOpen ? (
    <RobotCustomizer onClose={() => setOpen(false)} />
  ) : (
    <CustomizationHubDialog onClose={onClose} onOpen={() => setOpen(true)} />
  );
}
