import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ScreenTheme } from '@/ui/theme/themes';

import { DebugMenuContent } from './DebugMenuContent';

/** For the people who build the app: ways to hidden places, fresh starts, and what this build is. */
export function DebugMenuScreen() {
  useTrackPageView({ title: 'debugMenu', contentGroup: 'admin', eventType: 'viewedDebugMenuPage' }, []);
  return (
    <ScreenTheme type="light">
      <DebugMenuContent />
    </ScreenTheme>
  );
}
