import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getCleanName } from '@/domain/profile/profileNames';
import type { Submission } from '@/domain/submissions/submission';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface AddPhotosActionProps {
  readonly submission: Submission;
  readonly isSubmissionAccepted: boolean;
}

/** Asks somebody whose profile shows nothing yet to fill it. */
export function AddPhotosAction({ submission, isSubmissionAccepted }: AddPhotosActionProps) {
  const { colors } = useTheme();
  const { fullName, defaultSpecialtyName } = submission.category.owner;
  const publisherName = getCleanName(fullName, defaultSpecialtyName);

  return (
    <View style={styles.action}>
      <Text lineHeight={1.3} size={16} weight={600}>
        {t('addPhotosToYourPelgraProfile')}
      </Text>
      <Text color={colors.semiMuted} lineHeight={1.4} size={14}>
        {isSubmissionAccepted
          ? t('addPhotosToProfileTextAccepted')
          : t('addPhotosToProfileTextReceived', { publisherName })}
      </Text>
      <ButtonLink
        buttonStyle="outline"
        height={36}
        params={{ source: 'submissionRecommendedActions' }}
        routeName="add-work"
        textSize={14}
      >
        {t('addPhotos')}
      </ButtonLink>
    </View>
  );
}

const styles = StyleSheet.create({ action: { gap: 10 } });
