import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { getDefaultOrgForRep } from '@/core/session/managedProfiles';
import type { LoggedInSession } from '@/core/session/session';
import { getOwn } from '@/core/store/keyedRecord';
import type { BroadcastMessageDisplayType } from '@/core/vocabulary/enums';
import {
  HiringPreferencesWizardModal,
  HiringPreferencesWizardStandaloneContent,
} from '@/features/onboarding/hiring/HiringPreferencesPrompt';
import { ModelCheckupContent, ModelCheckupModal } from '@/features/onboarding/ModelCheckupModal';
import type { BroadcastMessage } from '@/member/news/broadcastMessage';
import { darkColors } from '@/ui/theme/palette';
import { DarkTheme } from '@/ui/theme/themes';

interface PromptProps {
  readonly viewerSession: LoggedInSession;
  readonly onClose: () => void;
}

interface ProfilePrompt {
  /** Over whatever screen is in front. */
  readonly InApp: ComponentType<PromptProps>;
  /** On a page of its own. */
  readonly Standalone: ComponentType<PromptProps>;
}

const PROMPTS: Partial<Record<BroadcastMessageDisplayType, ProfilePrompt>> = {
  modelCheckup: {
    InApp: ({ viewerSession, onClose }) => (
      <ModelCheckupModal onClose={onClose} profile={viewerSession.profile} />
    ),
    Standalone: ({ viewerSession, onClose }) => (
      <View style={styles.card}>
        <DarkTheme>
          <ModelCheckupContent onClose={onClose} profile={viewerSession.profile} />
        </DarkTheme>
      </View>
    ),
  },
  hiringPrefs: {
    InApp: ({ viewerSession, onClose }) => (
      <HiringPreferencesWizardModal onClose={onClose} {...getHiringSubject(viewerSession)} />
    ),
    Standalone: ({ viewerSession }) => (
      <View style={[styles.card, styles.padded]}>
        <DarkTheme>
          <HiringPreferencesWizardStandaloneContent {...getHiringSubject(viewerSession)} />
        </DarkTheme>
      </View>
    ),
  },
};

/** What the device itself asks of a member; nothing for other broadcasts. */
export const getProfilePrompt = ({ displayType }: Pick<BroadcastMessage, 'displayType'>) =>
  getOwn<ProfilePrompt>(PROMPTS, displayType);

function getHiringSubject({ profile, detail }: LoggedInSession) {
  const org = getDefaultOrgForRep(detail);
  return org
    ? ({ version: 'long', forProfileSlug: org.slug } as const)
    : ({ version: 'short', forProfileSlug: profile.slug } as const);
}

const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 450,
    minHeight: 420,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: darkColors.divider,
    borderRadius: 24,
    backgroundColor: darkColors.bg,
  },
  padded: { padding: 30 },
});
