import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug } from '@/core/vocabulary/genres';
import { getJobExperienceLevelLabel } from '@/domain/jobs/jobOptions';
import type { JobPost } from '@/domain/jobs/jobPost';
import { isModelJobPost, jobPostHasPhysicalReferences } from '@/domain/jobs/jobPostRules';
import { RichContent } from '@/features/rich-text/links/RichContent';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { ErrorFilledIcon } from '@/ui/icons/ErrorFilledIcon';
import { ExperienceLevelIcon } from '@/ui/icons/ExperienceLevelIcon';
import { GenreIcon } from '@/ui/icons/GenreIcon';
import { MeasurementsIcon } from '@/ui/icons/MeasurementsIcon';
import { PaymentIcon } from '@/ui/icons/PaymentIcon';
import { PeopleFilledIcon } from '@/ui/icons/PeopleFilledIcon';
import { Heading } from '@/ui/theme/Heading';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FactRow, type JobFact } from './FactRow';
import { JobAttachmentPreviewList } from './JobAttachmentPreviewList';
import { useJobPostRefreshContext } from './JobPostRefreshContext';
import { getLookPreferences } from './lookPreferences';

/** What a job is about, in its client's words, with what else one should know. */
export function JobPostDescription({ jobPost }: { readonly jobPost: JobPost }) {
  const { colors } = useTheme();
  const { refresh } = useJobPostRefreshContext();
  const { slug, description, attachments } = jobPost;

  return (
    <View style={styles.blocks}>
      {description ? (
        <RichContent color={colors.slightlyMuted} lineHeight={1.4} size={16} text={description} />
      ) : (
        <Text color={colors.semiMuted} size={16}>
          {t('noJobDescription')}
        </Text>
      )}
      {attachments.length > 0 ? (
        <JobAttachmentPreviewList
          attachments={attachments}
          jobPostSlug={slug}
          onRefreshAttachments={refresh ?? undefined}
        />
      ) : null}
      <View style={styles.facts}>
        {getFacts(jobPost).map((fact) => (
          <FactRow key={fact.text} {...fact} />
        ))}
      </View>
      {jobPostHasPhysicalReferences(jobPost) ? (
        <View style={styles.look}>
          <Heading lineHeight={1.4}>{t('lookPreferences')}</Heading>
          {getLookPreferences(jobPost).map((line) => (
            <Text color={colors.slightlyMuted} key={line} lineHeight={1.4} size={16}>
              {line}
            </Text>
          ))}
        </View>
      ) : isModelJobPost(jobPost) ? (
        <FactRow icon={MeasurementsIcon} text={t('noLookPreferences')} />
      ) : null}
    </View>
  );
}

function getFacts(jobPost: JobPost): JobFact[] {
  const { feeDescription, preferExperienceLevel: experience, contentCategorySlugs: genres } = jobPost;
  const level = getJobExperienceLevelLabel(experience);
  return [
    ...(feeDescription ? [{ icon: PaymentIcon, text: feeDescription, isWarning: true }] : []),
    ...(experience ? [{ icon: ExperienceLevelIcon, text: t('jobExperience', { level }) }] : []),
    ...(genres.length > 0
      ? [{ icon: GenreIcon, text: genres.map(getContentCategoryTitleFromSlug).join(', ') }]
      : []),
    ...(isModelJobPost(jobPost) ? [{ icon: PeopleFilledIcon, text: t('safetyCompanionAllowed') }] : []),
    jobPost.sensitiveContentInvolved
      ? { icon: ErrorFilledIcon, text: t('sensitiveJob'), isWarning: true }
      : { icon: BlockIcon, text: t('noSensitiveJob') },
  ];
}

const styles = StyleSheet.create({
  blocks: { gap: 20 },
  facts: { gap: 10 },
  look: { gap: 10, marginTop: 20 },
});
