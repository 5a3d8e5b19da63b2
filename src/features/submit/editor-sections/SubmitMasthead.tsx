import { StyleSheet, View } from 'react-native';

import { formatLocaleDate } from '@/core/texts/dates';
import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { OrgLogo } from '@/features/people/headshot/OrgLogo';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SubmitSection } from '../editor/SubmitSection';

const LONG_TITLE_LENGTH = 20;

interface SubmitMastheadProps {
  readonly category: Pick<SubmissionCategory, 'owner' | 'title' | 'closeDate'>;
  readonly align: 'center' | 'left';
  /** Whom the submission is for, where that is not the member. */
  readonly submittingAsProfile?: Pick<Profile, 'fullName'> | null;
}

/** Whom the work goes to, for what, and until when. */
export function SubmitMasthead({ category, align, submittingAsProfile }: SubmitMastheadProps) {
  const { owner, title, closeDate } = category;
  const { colors, theme } = useTheme();
  const isCentered = align === 'center';

  return (
    <SubmitSection pb={40} pt={20}>
      <View style={isCentered && styles.centered}>
        {owner.logoUuid ? (
          <OrgLogo
            align={isCentered ? undefined : 'left'}
            maxHeight={60}
            maxWidth={220}
            name={owner.fullName}
            tintColor={theme === 'light' ? colors.offFg : undefined}
            uuid={owner.logoUuid}
          />
        ) : (
          <Text center={isCentered} size={30} weight={600}>
            {owner.fullName.trim()}
          </Text>
        )}
        <Text color={colors.semiMuted} size={12} style={styles.kind} weight={600}>
          {t('callForWork').toUpperCase()}
        </Text>
        <Text center={isCentered} size={title.length > LONG_TITLE_LENGTH ? 20 : 26} weight={600}>
          {title}
        </Text>
        {closeDate ? (
          <Text color={colors.semiMuted} size={14} style={styles.deadline}>
            {`${t('deadline')} ${formatLocaleDate(closeDate)}`}
          </Text>
        ) : null}
      </View>
      {submittingAsProfile ? (
        <View style={[styles.submitter, { borderTopColor: colors.divider }]}>
          <Text center color={colors.semiMuted} size={14}>
            {t('submittingAs', { submitter: submittingAsProfile.fullName })}
          </Text>
        </View>
      ) : null}
    </SubmitSection>
  );
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center' },
  kind: { marginTop: 20, marginBottom: 6, letterSpacing: 0.5 },
  deadline: { marginTop: 8 },
  submitter: { borderTopWidth: 1, marginTop: 20, paddingTop: 20 },
});
