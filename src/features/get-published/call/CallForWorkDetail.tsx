import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { isSensitiveContentProhibitedPlatform } from '@/core/settings/thisPlatform';
import { useStore } from '@/core/store/store';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import {
  doesCategoryAcceptSubmissions,
  isCategoryOpen,
  isDetailedSubmissionCategory,
} from '@/domain/calls/callRules';
import { getFixedPricingOptions } from '@/domain/calls/pricingOptionRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { showSavedOption } from '@/domain/calls/submissionCategoryStore';
import { isRep } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import type { Submission } from '@/domain/submissions/submission';
import { useRestrictedSubmissionInfo } from '@/domain/submissions/useRestrictedSubmissionInfo';
import { OrgCoversFeed } from '@/features/profile/org/OrgCoversFeed';
import type { OrgDetailData } from '@/features/profile/orgDetailData';
import { CallForWorkPricingOptions } from '@/features/publisher/options/CallForWorkPricingOptions';
import { HeroHeaderBackground } from '@/ui/theme/HeroHeaderBackground';
import { useTheme } from '@/ui/theme/themes';

import {
  CallForWorkDetailEditSection,
  shouldShowCallForWorkEditSection,
} from './CallForWorkDetailEditSection';
import { CallForWorkDetailLayout } from './CallForWorkDetailLayout';
import { CallForWorkDetailMoreCallsContent, hasMoreCalls } from './CallForWorkDetailMoreCallsContent';
import { CallForWorkGuidelines } from './guidelines/CallForWorkGuidelines';
import { CallForWorkDetailTop } from './top/CallForWorkDetailTop';
import { CallForWorkGuidelinesAndOptions } from './top/CallForWorkGuidelinesAndOptions';
import type { StartPress } from './useCallStart';

interface CallForWorkDetailProps {
  readonly org: Profile;
  /** As a list knew it, until its own record is there. */
  readonly category: SubmissionCategory;
  readonly unfinishedSubmission: Submission | null;
  readonly orgData: OrgDetailData | null;
  readonly startLoading: boolean;
  readonly onSaveCategory: () => void;
  readonly onStart: (press: StartPress) => void;
}

/** A call from its picture down to the publisher's other calls. */
export function CallForWorkDetail(props: CallForWorkDetailProps) {
  const { org, category, unfinishedSubmission, orgData, startLoading, onSaveCategory, onStart } = props;
  const { isMobile } = useTheme();
  const acceptsSubmissions = doesCategoryAcceptSubmissions(category, org);
  const isHeroWithheld = category.heroHasSensitiveContent && isSensitiveContentProhibitedPlatform();
  const hasHero = acceptsSubmissions && Boolean(category.heroUuid) && !isHeroWithheld;

  return (
    <CallForWorkDetailLayout
      categoryContent={
        <CallForWorkDetailTop
          category={category}
          onStartSubmission={() => onStart({ buttonUsed: 'top' })}
          org={org}
          startLoading={startLoading}
          unfinishedSubmission={unfinishedSubmission}
        />
      }
      coversContent={
        orgData && orgData.covers.length > 0 && !org.blockStatus ? (
          <OrgCoversFeed
            align="center"
            paddingLeft={isMobile ? 20 : 40}
            showLargeCards={false}
            slug={org.slug}
            workMarginRight={10}
          />
        ) : null
      }
      guidelinesContent={
        orgData && isDetailedSubmissionCategory(category) ? (
          <GuidelinesAndOptions
            acceptsSubmissions={acceptsSubmissions}
            category={category}
            hasUnfinishedSubmission={unfinishedSubmission !== null}
            onSaveCategory={onSaveCategory}
            onStart={onStart}
            org={org}
            startLoading={startLoading}
          />
        ) : null
      }
      heroContent={hasHero ? <HeroHeaderBackground heroUuid={category.heroUuid} /> : null}
      moreCallsForWorkContent={
        orgData && hasMoreCalls(org, orgData.submissionCategories, category) ? (
          <CallForWorkDetailMoreCallsContent
            call={category}
            org={org}
            orgCalls={orgData.submissionCategories}
          />
        ) : null
      }
    />
  );
}

interface GuidelinesAndOptionsProps extends Omit<CallForWorkDetailProps, 'orgData' | 'unfinishedSubmission'> {
  readonly acceptsSubmissions: boolean;
  readonly hasUnfinishedSubmission: boolean;
}

function GuidelinesAndOptions(props: GuidelinesAndOptionsProps) {
  const { org, category, startLoading, hasUnfinishedSubmission, onSaveCategory, onStart } = props;
  const session = useSession();
  const store = useStore();
  const { restrictedInfo } = useRestrictedSubmissionInfo({ publisherSlug: org.slug });
  const isOwner = isLoggedIn(session) && (session.profile.id === org.id || isRep(session, org));
  const isEditor = shouldShowCallForWorkEditSection(session, category.owner);
  // Whoever looks after the call may be changing an option as it closes: theirs stay until the call is read again.
  const isOpenByNow = useAsTimePasses(() => isEditor || isCategoryOpen(category));
  const isOpen = isEditor ? isCategoryOpen(category) : isOpenByNow;
  const shouldShowOptions = props.acceptsSubmissions && isOpen;

  return (
    <CallForWorkGuidelinesAndOptions
      editContent={
        isEditor ? (
          <CallForWorkDetailEditSection category={category} onSaveCategory={onSaveCategory} org={org} />
        ) : null
      }
      guidelinesContent={
        <CallForWorkGuidelines
          category={category}
          disclaimerMessage={restrictedInfo.restrictedMessage}
          isOwner={isOwner}
          org={org}
          showAbout={!org.blockStatus}
          showHowItWorks
        />
      }
      optionsContent={
        shouldShowOptions ? (
          <CallForWorkPricingOptions
            category={category}
            hasUnfinishedSubmission={hasUnfinishedSubmission}
            onDeleteOption={onSaveCategory}
            onEditOption={(saved, replacedId) => {
              // The service may have stored it as another one: the next change is a change of that.
              store.setState((state) => showSavedOption(state, category, saved, replacedId ?? saved.id));
              onSaveCategory();
            }}
            onSelectOption={(option, isProOption) => onStart({ buttonUsed: 'options', option, isProOption })}
            options={getFixedPricingOptions(category)}
            startLoading={startLoading}
          />
        ) : null
      }
      shouldShowOptions={shouldShowOptions}
    />
  );
}
