import { StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { ProfileSelectorButtons } from '@/features/people/ProfileSelectorButtons';
import { useAppInsets } from '@/platform/safeArea';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';

interface OrgSubmitterSelectorModalProps {
  readonly viewerSession: LoggedInSession;
  readonly validSubmitters: readonly Profile[];
  readonly onSelect: (profile: Profile) => void;
  readonly onClose: () => void;
  readonly onCancel: () => void;
}

/** Asks who submits. Its owner mounts it while the question is open. */
export function OrgSubmitterSelectorModal(props: OrgSubmitterSelectorModalProps) {
  const { viewerSession, validSubmitters, onSelect, onClose, onCancel } = props;
  const { bottom } = useAppInsets();
  return (
    <ContentModal
      footer={
        <View style={[styles.column, { paddingBottom: Math.max(10, bottom) }]}>
          <UnderlineButton onPress={onCancel}>{t('cancel')}</UnderlineButton>
        </View>
      }
      header={<SheetTitle>{t('startSubmissionAs')}</SheetTitle>}
      onClose={onClose}
    >
      {(dismiss) => (
        <View style={styles.column}>
          <ProfileSelectorButtons
            allProfiles={validSubmitters}
            onSelect={(profile) => {
              onSelect(profile);
              dismiss();
            }}
            orgPremiumText="Get seen and reviewed faster"
            personalBasicText="Basic submission"
            viewerSession={viewerSession}
          />
        </View>
      )}
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  column: { width: '100%', maxWidth: 360, alignSelf: 'center', paddingHorizontal: 15, paddingBottom: 20 },
});
