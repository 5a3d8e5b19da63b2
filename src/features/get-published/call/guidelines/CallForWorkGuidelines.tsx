import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getContentCategoryTitleFromSlug, isApprovedGenre } from '@/core/vocabulary/genres';
import { doesCategoryAcceptImages, doesCategoryAcceptSubmissions } from '@/domain/calls/callRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import { HowToSubmitBox } from '@/features/calls/explainer/HowToSubmitBox';
import { RichContent } from '@/features/rich-text/links/RichContent';
import { readText } from '@/navigation/readParams';
import { ContentWithShowMore } from '@/ui/controls/ContentWithShowMore';
import { AlertBox } from '@/ui/theme/AlertBox';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ImageRequirements } from '../images/ImageRequirements';
import { CallForWorkImportantDates } from './CallForWorkImportantDates';
import { CallInfoRow } from './CallInfoRow';
import { CallPublisher } from './CallPublisher';
import { CollapsibleSection } from './CollapsibleSection';

interface CallForWorkGuidelinesProps {
  readonly category: SubmissionCategory;
  /** The call's owner. */
  readonly org: Profile;
  /** Offers newcomers to see how submitting works. */
  readonly showHowItWorks: boolean;
  /** Tells who the publisher is. */
  readonly showAbout: boolean;
  readonly isOwner?: boolean;
  /** Folds long guidelines. */
  readonly condensed?: boolean;
  /** Lets the sections fold, and starts with all of them folded. */
  readonly collapsible?: boolean;
  readonly disclaimerMessage?: string | null;
  /** What the panel stands on. */
  readonly bg?: string;
}

/** What a call asks of those who submit to it. */
export const CallForWorkGuidelines = memo(function CallForWorkGuidelines(props: CallForWorkGuidelinesProps) {
  const { category, org, collapsible = false, disclaimerMessage } = props;
  const section = (title: string, content: ReactNode) => (
    <CollapsibleSection collapsible={collapsible} title={title}>
      {content}
    </CollapsibleSection>
  );

  return (
    <View style={collapsible ? styles.foldedSections : styles.sections}>
      {props.showHowItWorks ? <HowToSubmitBox paddingBottom={0} /> : null}
      {disclaimerMessage ? <AlertBox type="info">{disclaimerMessage}</AlertBox> : null}
      {section(t('mediumAndGenres'), <MediumAndGenres category={category} />)}
      {doesCategoryAcceptSubmissions(category, org)
        ? section(t('dates'), <CallForWorkImportantDates category={category} />)
        : null}
      {doesCategoryAcceptImages(category)
        ? section(t('imageRequirements'), <ImageRequirements category={category} />)
        : null}
      <Guidelines {...props} collapsible={collapsible} />
      {props.showAbout ? <CallPublisher category={category} isOwner={props.isOwner} org={org} /> : null}
    </View>
  );
});

function MediumAndGenres({ category }: { readonly category: SubmissionCategory }) {
  const { colors } = useTheme();
  const genres = category.genres.filter(isApprovedGenre);
  return (
    <View style={styles.rows}>
      <CallInfoRow label={t('medium')}>
        <Text color={colors.semiMuted} lineHeight={1.4} size={14}>
          {t(category.medium)}
        </Text>
      </CallInfoRow>
      {genres.length > 0 ? (
        <CallInfoRow label={t('genresAccepted')}>
          <Text color={colors.semiMuted} lineHeight={1.4} size={14}>
            {genres.map((genre) => (
              <Text key={genre}>
                <Text color={colors.muted}>#</Text>
                {`${getContentCategoryTitleFromSlug(genre)} `}
              </Text>
            ))}
          </Text>
        </CallInfoRow>
      ) : null}
    </View>
  );
}

const LONG_GUIDELINES = 400;
const FOLDED_HEIGHT = 200;

function Guidelines({ category, org, condensed, collapsible = false, bg }: CallForWorkGuidelinesProps) {
  const { colors } = useTheme();
  const guidelines = readText(category.guidelines);
  if (!guidelines) return null;
  return (
    <ContentWithShowMore
      bg={bg}
      enabled={condensed === true && guidelines.length > LONG_GUIDELINES}
      maxHeight={FOLDED_HEIGHT}
      showLess
    >
      <CollapsibleSection collapsible={collapsible} title={t('guidelines')}>
        {doesCategoryAcceptSubmissions(category, org) ? null : (
          <Text lineHeight={1.4} size={14} weight={600}>
            {t('doesNotAcceptSubmissions', { orgName: org.fullName })}
          </Text>
        )}
        <RichContent color={colors.semiMuted} lineHeight={1.5} size={14} text={guidelines} />
      </CollapsibleSection>
    </ContentWithShowMore>
  );
}

const styles = StyleSheet.create({
  sections: { gap: 36 },
  foldedSections: { gap: 24 },
  rows: { gap: 8 },
});
