import { useState } from 'react';
import { View } from 'react-native';

import type { HiringFrequency } from '@/core/vocabulary/enums';
import { getFrontPath } from '@/navigation/getFrontPath';
import { getHiringPreferencesRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { useAppInsets } from '@/platform/safeArea';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { DarkTheme } from '@/ui/theme/themes';

import { FrequencyStepContent } from './FrequencyStepContent';
import type { HiringVersion } from './hiringSteps';

/** Two answers need little room. */
const SHORT_HEIGHT = 340;

interface HiringPreferencesPromptProps {
  readonly version: HiringVersion;
  readonly forProfileSlug: string;
  readonly onAnswered?: () => void;
}

/** The first question alone. The screen that it leads to keeps the answer, and comes back here. */
export function HiringPreferencesWizardStandaloneContent(props: HiringPreferencesPromptProps) {
  const { version, forProfileSlug: slug, onAnswered } = props;
  const router = useRouter();
  const [frequency, setFrequency] = useState<HiringFrequency | null>(null);
  return (
    <FrequencyStepContent
      frequency={frequency}
      onUpdate={(initialFrequency) => {
        setFrequency(initialFrequency);
        const fromPath = getFrontPath();
        router.navigate(getHiringPreferencesRoute({ slug, initialFrequency, version, fromPath }));
        onAnswered?.();
      }}
      version={version}
    />
  );
}

interface HiringPreferencesWizardModalProps extends Omit<HiringPreferencesPromptProps, 'onAnswered'> {
  readonly onClose: () => void;
}

export function HiringPreferencesWizardModal({ onClose, ...prompt }: HiringPreferencesWizardModalProps) {
  const { bottom } = useAppInsets();
  return (
    <DarkTheme>
      <ContentModal
        closeOnNav
        onClose={onClose}
        topSnapPoint={prompt.version === 'short' ? SHORT_HEIGHT : undefined}
      >
        <View style={{ padding: 30, paddingBottom: bottom + 15 }}>
          {/* A last answer leads on and back at once: nobody would hear of that move. */}
          <HiringPreferencesWizardStandaloneContent {...prompt} onAnswered={onClose} />
        </View>
      </ContentModal>
    </DarkTheme>
  );
}
