import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { getOwn } from '@/core/store/keyedRecord';
import { useStore, useStoreStateSelector } from '@/core/store/store';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { fetchAndUpdateWork } from '@/domain/works/useWorkFetcher';
import type { Work } from '@/domain/works/work';
import { formatWorkTitle } from '@/domain/works/workRules';
import { AddWorkModal } from '@/features/add-work/AddWorkModal';
import { OverlappingHeadshots } from '@/features/people/cards/OverlappingHeadshots';
import { WorkFeedHorizontal } from '@/features/photos/rows/WorkFeedHorizontal';
import { MinimalCreditsModal } from '@/features/work/detail/credits/MinimalCreditsModal';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { AddWorkStep } from './AddWorkWizard';
import { formatUploaderNames, getOtherUploaders } from './otherUploaders';

const SHOWN_UPLOADERS = 3;

interface StartAddWorkWithInitialWorkProps extends AddWorkStep {
  readonly forProfile: Profile;
  /** Of all their photos. */
  readonly count: number;
  /** The first of them. */
  readonly works: readonly Work[];
}

/** The step of a profile that has photos already: the member sees them, and may add more. */
export function StartAddWorkWithInitialWork(props: StartAddWorkWithInitialWorkProps) {
  const { viewerSession, org, forProfile, count, works, navigating, onContinue } = props;
  const { colors } = useTheme();
  const [isAdding, , startAdding, endAdding] = useToggleState(false);
  const [openSlug, setOpenSlug] = useState<string | null>(null);
  const uploaders = org ? [] : getOtherUploaders(works, [forProfile.id, viewerSession.profile.id]);

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={navigating}
          loading={navigating}
          onPress={onContinue}
          onSkip={startAdding}
          skipDisabled={navigating}
          skipLabel={t('addMorePhotos')}
          skipStyle="outline"
        />
      }
      canGoBack
    >
      <View style={styles.column}>
        {uploaders.length > 0 ? (
          <StartStepHeading
            maxWidth={320}
            subtitle={t('photosAreShared')}
            title={t('photosOnYourProfile', { count })}
          />
        ) : (
          <StartStepHeading
            maxWidth={320}
            subtitle={t('lookingGood')}
            title={t(org ? 'photosAddedToBusinessProfile' : 'photosAddedToProfile', { count })}
          />
        )}
        <WorkFeedHorizontal
          align="center"
          bookendBorderRadius={10}
          renderWorkOverlay={(work) => (
            <Pressable
              accessibilityLabel={formatWorkTitle(work, viewerSession.profile.id)}
              accessibilityRole="button"
              onPress={() => setOpenSlug(work.slug)}
              style={StyleSheet.absoluteFill}
            />
          )}
          scrollStep={320}
          showLove={false}
          showPublicationCredit={false}
          workHeight={200}
          workMarginRight={1}
          works={works}
        />
        {uploaders.length > 0 ? (
          <View style={styles.uploaders}>
            <OverlappingHeadshots
              fadeAfterFirst={false}
              offset={10}
              profiles={uploaders.slice(0, SHOWN_UPLOADERS)}
              size={30}
            />
            <Text color={colors.semiMuted} lineHeight={1.3} size={14} style={styles.names}>
              {t('creditsFrom', { names: formatUploaderNames(uploaders) })}
            </Text>
          </View>
        ) : null}
      </View>
      {isAdding ? (
        <AddWorkModal
          allowPrivate={false}
          forProfileSlug={forProfile.slug}
          onClose={endAdding}
          postLabel={t('addToProfile')}
          source="signupAddWork"
        />
      ) : null}
      {openSlug ? <WorkCredits onClose={() => setOpenSlug(null)} slug={openSlug} /> : null}
    </StartStepLayout>
  );
}

/** Who made a photo. Nobody is left alone on a profile in the middle of the way in. */
function WorkCredits({ slug, onClose }: { readonly slug: string; readonly onClose: () => void }) {
  const apiClient = useApiClient();
  const store = useStore();
  const work = useStoreStateSelector(({ worksBySlug }) => getOwn(worksBySlug, slug));
  return work ? (
    <MinimalCreditsModal
      onClose={onClose}
      onRefresh={() => fetchAndUpdateWork({ apiClient, store, slug })}
      onSelectProfile={() => {}}
      work={work}
    />
  ) : null;
}

const styles = StyleSheet.create({
  column: { gap: 40 },
  uploaders: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  names: { flexShrink: 1 },
});
