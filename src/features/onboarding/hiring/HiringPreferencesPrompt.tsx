import { useState } from 'react';
import { View } from 'react-native';

import type { HiringFrequency } from '@/core/vocabulary/enums';
import { getHiringPreferencesRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useRoutePath } from '@/navigation/useRouteParams';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { DarkTheme } from '@/ui/theme/themes';

import { FrequencyStepContent } from './FrequencyStepContent';
import type { HiringVersion } from './hiringSteps';

interface HiringPreferencesPromptProps {
  readonly version: HiringVersion;
  readonly forProfileSlug: string;
}

/** The first question alone. The screen that it leads to keeps the answer, and comes back here. */
export function HiringPreferencesWizardStandaloneContent(props: HiringPreferencesPromptProps) {
  const { version, forProfileSlug: slug } = props;
  const router = useRouter();
  const fromPath = useRoutePath();
  const [frequency, setFrequency] = useState<HiringFrequency | null>(null);
  return (
    <FrequencyStepContent
      frequency={frequency}
      onUpdate={(initialFrequency) => {
        setFrequency(initialFrequency);
        router.navigate(getHiringPreferencesRoute({ slug, initialFrequency, version, fromPath }));
      }}
      version={version}
    />
  );
}

interface HiringPreferencesWizardModalProps extends HiringPreferencesPromptProps {
  readonly onClose: () => void;
}

export function HiringPreferencesWizardModal({ onClose, ...prompt }: HiringPreferencesWizardModalProps) {
  return (
    <DarkTheme>
      <ContentModal closeOnNav handleScroll={false} onClose={onClose}>
        <View style={{ padding: 30 }}>
          <HiringPreferencesWizardStandaloneContent {...prompt} />
        </View>
      </ContentModal>
    </DarkTheme>
  );
}
