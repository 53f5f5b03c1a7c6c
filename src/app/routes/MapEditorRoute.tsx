import { MapEditor } from '../../lesson/maps/MapEditor.tsx';
import { handleMenuAction } from '../menu.ts';
import type { ScreenProps } from '../root.ts';
import type { RouteOf } from '../route.ts';

export default function MapEditorRoute({ route, root }: ScreenProps<RouteOf<'mapEditor'>>) {
  return (
    <MapEditor
      initialConfig={route.initialConfig}
      initialName={route.initialName}
      onMenuAction={(action) => handleMenuAction(action, root)}
      onTest={({ name, config }, drawing) =>
        root.go({ name: 'practice', config, title: name || undefined, drawing })
      }
    />
  );
}
