import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { useTrackPageView } from '@/navigation/useTrackPageView';
import { ContentModal, ContentModalScrollView } from '@/ui/dialogs/ContentModal';
import { NiceError } from '@/ui/loading/NiceError';
import { NonFatalErrorBoundary } from '@/ui/loading/NonFatalErrorBoundary';
import { useTheme } from '@/ui/theme/themes';

import { LoggedInMergeRequestForm } from './LoggedInMergeRequestForm';
import { LoggedOutClaimRequestForm } from './LoggedOutClaimRequestForm';

const STARTED_EVENT = 'startedClaimProfile';

interface ClaimProfileModalProps {
  /** Others made it, and nobody has claimed it yet. */
  readonly profile: Profile;
  readonly onClose: () => void;
  /** The service is asked to join it with the member's own: whatever it answers, the profile is not what it was. */
  readonly onAsk?: () => void;
}

/** Takes over a profile that others made: into the member's own, or as the account of a visitor. */
export function ClaimProfileModal({ profile, onClose, onAsk }: ClaimProfileModalProps) {
  const { colors } = useTheme();
  const session = useSession();
  useTrackPageView({ title: 'Claim Profile', eventType: STARTED_EVENT, contentGroup: 'account' });

  return (
    <ContentModal accessibilityLabel={t('claimProfile')} handleScroll={false} onClose={onClose}>
      <ContentModalScrollView contentContainerStyle={styles.content}>
        <NonFatalErrorBoundary
          renderFallback={(error) => <NiceError colors={colors} error={error} />}
          sendReport
        >
          {isLoggedIn(session) ? (
            <LoggedInMergeRequestForm
              onAsk={onAsk}
              onComplete={onClose}
              profile={profile}
              session={session}
            />
          ) : (
            <LoggedOutClaimRequestForm
              conversionBeforeEventType={STARTED_EVENT}
              onComplete={onClose}
              profile={profile}
              session={session}
            />
          )}
        </NonFatalErrorBoundary>
        <View style={styles.bottom}>
          <BottomNavSpacer nav={false} />
        </View>
      </ContentModalScrollView>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  bottom: { position: 'absolute', bottom: 0 },
});
