import { type ReactNode, startTransition, useEffect, useState } from 'react';
import { View } from 'react-native';

import { seededShuffle } from '@/core/lists';
import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { useSponsoredCallsFetcher } from '@/features/calls/sponsored/useSponsoredCallsForWork';
import { useScrollViewObserverForceVisibilityCheck } from '@/ui/scrolling/scrollObserver';

import { GetPublishedSponsoredSection } from '../sponsored/GetPublishedSponsoredSection';
import {
  GetPublishedBasicSection,
  GetPublishedEliteSection,
  GetPublishedOnlyOnPelgraSection,
  GetPublishedPremiumSection,
  GetPublishedProSection,
  GetPublishedSocialScoreSection,
} from './CallSections';
import { GenreSections } from './GenreSections';
import { GetPublishedBestDesignSection } from './GetPublishedBestDesignSection';
import { GetPublishedFollowedSection } from './GetPublishedFollowedSection';
import { GetPublishedGenreFiltersSection } from './GetPublishedGenreFiltersSection';
import { GetPublishedInfluentialSection } from './GetPublishedInfluentialSection';
import { GetPublishedMediumFiltersSection } from './GetPublishedMediumFiltersSection';
import { GetPublishedNewSection } from './GetPublishedNewSection';
import { GetPublishedHowItWorks } from './how-it-works/GetPublishedHowItWorks';
import {
  GetPublishedCoversSection,
  GetPublishedNotableSection,
  GetPublishedOffPlatformSection,
} from './PublisherSections';
import type { SectionProps } from './SectionProps';
import { useGetPublishedGenreSections } from './useGetPublishedGenreSections';

interface GetPublishedFeaturedContentProps extends SectionProps {
  /** Null until it is known; the page waits for it, so that nothing jumps. */
  readonly shouldShowHowItWorks: boolean | null;
  readonly onHideHowItWorks: () => void;
}

/** The way into calls for work for who looks around: publishers and calls, put forward in many ways. */
export function GetPublishedFeaturedContent(props: GetPublishedFeaturedContentProps) {
  const { refreshKey, shouldShowHowItWorks, onHideHowItWorks, paddingLeft } = props;
  const session = useSession();
  const { req: sponsoredReq } = useSponsoredCallsFetcher({ refreshKey });
  const [hasSponsored, setHasSponsored] = useState(true);
  const [seed] = useState(() => Number(refreshKey) || Date.now());
  const genres = useGetPublishedGenreSections();
  useScrollViewObserverForceVisibilityCheck(shouldShowHowItWorks);
  if (shouldShowHowItWorks === null) return null;

  const sponsored = sponsoredReq.error ? [] : sponsoredReq.data && [...sponsoredReq.data];
  if (sponsored) seededShuffle(seed, sponsored);
  const section = { refreshKey, paddingLeft };

  return (
    <>
      {shouldShowHowItWorks ? (
        <Section gap={50}>
          <GetPublishedHowItWorks onHide={onHideHowItWorks} paddingLeft={paddingLeft} />
        </Section>
      ) : null}
      {hasSponsored ? (
        <Section gap={40}>
          <GetPublishedSponsoredSection
            onEmpty={() => setHasSponsored(false)}
            req={sponsoredReq}
            {...section}
          />
        </Section>
      ) : (
        <View style={{ height: 10 }} />
      )}
      <Section gap={40}>
        <GetPublishedNotableSection {...section} />
      </Section>
      {isLoggedIn(session) ? (
        <Section gap={40}>
          <GetPublishedFollowedSection {...section} />
        </Section>
      ) : null}
      <Section gap={40}>
        <GetPublishedInfluentialSection {...section} />
      </Section>
      <Section gap={40}>
        <GetPublishedEliteSection {...section} />
      </Section>
      <BelowFirstScreen>
        <Section>
          <GetPublishedBestDesignSection {...section} />
        </Section>
        <Section>
          <GetPublishedProSection {...section} />
        </Section>
        <Section>
          <GetPublishedPremiumSection {...section} />
        </Section>
        <Section>
          <GetPublishedCoversSection {...section} />
        </Section>
        <Section>
          <GetPublishedGenreFiltersSection paddingLeft={paddingLeft} />
        </Section>
        <Section>
          <GetPublishedSocialScoreSection {...section} />
        </Section>
        <Section>
          <GetPublishedNewSection {...section} />
        </Section>
        <Section>
          <GetPublishedOnlyOnPelgraSection {...section} />
        </Section>
        <Section>
          <GetPublishedMediumFiltersSection paddingLeft={paddingLeft} />
        </Section>
        {sponsored && genres ? (
          <>
            <GenreSections genres={genres} sponsored={sponsored} {...section} />
            <Section>
              <GetPublishedBasicSection {...section} />
            </Section>
            <Section gap={80}>
              <GetPublishedOffPlatformSection {...section} />
            </Section>
          </>
        ) : null}
      </BelowFirstScreen>
    </>
  );
}

/** Sections that nobody sees before they scroll: what is in sight shows first. */
function BelowFirstScreen({ children }: { readonly children: ReactNode }) {
  const [isDue, setIsDue] = useState(false);
  useEffect(() => startTransition(() => setIsDue(true)), []);
  return isDue ? children : null;
}

function Section({ gap = 50, children }: { readonly gap?: number; readonly children: ReactNode }) {
  return <View style={{ paddingBottom: gap }}>{children}</View>;
}
