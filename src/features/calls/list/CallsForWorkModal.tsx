import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { OrgCallCard } from '../card/OrgCallCard';
import { HowToSubmitBox } from '../explainer/HowToSubmitBox';

interface CallsForWorkModalProps {
  readonly org: Pick<Profile, 'fullName'>;
  readonly req: ComponentProps<typeof LoadingContent<readonly SubmissionCategory[]>>['req'];
  readonly showHowItWorks?: boolean;
  readonly groupId?: string | null;
  readonly onClose: () => void;
}

/** The calls of one organisation, in a sheet. */
export function CallsForWorkModal(props: CallsForWorkModalProps) {
  const { org, req, showHowItWorks, groupId, onClose } = props;
  const { colors } = useTheme();

  return (
    <ContentModal
      accessibilityLabel={org.fullName}
      closeOnNav
      header={
        <View style={styles.header}>
          <Text accessibilityRole="header" center size={16} weight={500}>
            {org.fullName}
          </Text>
          {req.data ? (
            <Text center color={colors.mutedText} size={14}>
              {t('callsForWorkCount', { count: req.data.length })}
            </Text>
          ) : null}
        </View>
      }
      onClose={onClose}
    >
      <View style={styles.list}>
        {showHowItWorks ? (
          <View style={styles.item}>
            <HowToSubmitBox paddingBottom={10} />
          </View>
        ) : null}
        <LoadingContent req={req} style={styles.item}>
          {(calls) =>
            calls.map((call) => (
              <View key={call.id} style={styles.call}>
                <OrgCallCard call={call} groupId={groupId ?? 'calls-modal'} />
              </View>
            ))
          }
        </LoadingContent>
      </View>
    </ContentModal>
  );
}

const styles = StyleSheet.create({
  header: { gap: 4, paddingHorizontal: 20, paddingTop: 24, paddingBottom: 16 },
  list: { alignItems: 'center', paddingHorizontal: 20 },
  item: { width: '100%', maxWidth: 340 },
  call: { paddingBottom: 40 },
});
