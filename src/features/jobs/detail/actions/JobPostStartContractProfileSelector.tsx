import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { ProfileSelectorButtons } from '@/features/people/ProfileSelectorButtons';
import { useAppInsets } from '@/platform/safeArea';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';

interface ProfileSelectorProps {
  readonly viewerSession: LoggedInSession;
  readonly onSelect: (profile: Profile) => void;
  readonly onClose: () => void;
}

/** Asks in whose name a member applies who also speaks for others. */
export function JobPostStartContractProfileSelector(props: ProfileSelectorProps) {
  const { viewerSession, onSelect, onClose } = props;
  const { bottom } = useAppInsets();
  return (
    <ContentModal
      footer={(dismiss) => (
        <View style={[styles.column, { paddingBottom: Math.max(10, bottom) }]}>
          <UnderlineButton onPress={dismiss}>{t('cancel')}</UnderlineButton>
        </View>
      )}
      header={<SheetTitle>{t('applyAs')}</SheetTitle>}
      onClose={onClose}
    >
      <View style={styles.column}>
        <ProfileSelectorButtons
          onSelect={onSelect}
          orgPremiumText={t('applyAsBusiness')}
          personalBasicText={t('applyAsYourself')}
          viewerSession={viewerSession}
        />
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 360, alignSelf: 'center', paddingHorizontal: 15, paddingBottom: 20 },
});
