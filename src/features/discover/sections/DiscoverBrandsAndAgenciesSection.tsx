import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { t } from '@/core/texts/translations';
import { ApprovedLevel } from '@/core/vocabulary/enums';
import { isPelgraOrgProfile } from '@/domain/profile/profileRules';
import { useProfileWithWorksListFetcher } from '@/domain/profile/useProfileListFetcher';
import { useHidesSensitive } from '@/features/network/requests/useHidesSensitive';
import { getAddBusinessProfileRoute, getFindPeopleRoute } from '@/navigation/routeHelpers';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { useScrollViewObservedItem } from '@/ui/scrolling/scrollObserver';
import { useTheme } from '@/ui/theme/themes';
import { useTextScale } from '@/ui/theme/useTextScale';

import { BRANDS_AND_AGENCIES } from '../filters/discoverFilters';
import { searchProfiles } from '../searchProfiles';
import { DiscoverSectionTitle } from './DiscoverSectionTitle';
import { MemberSection, type SectionProps, useCardSize } from './MemberSection';
import { shuffleForStrip } from './shuffleForStrip';
import { useSensitivityWord } from './useSensitivityWord';

/** From here on, the title leaves room between itself and "View all". */
const ROOMY_WIDTH = 375;

/** Businesses that work with creatives, and a way to add one. */
export function DiscoverBrandsAndAgenciesSection(props: SectionProps) {
  const { refreshKey, paddingLeft } = props;
  const apiClient = useApiClient();
  const { isMobile } = useTheme();
  const textScale = useTextScale();
  const isBesideTitle = useWindowDimensions().width / textScale >= ROOMY_WIDTH;
  const excludeSensitiveContent = useHidesSensitive();
  const observed = useScrollViewObservedItem({ id: 'discover-brands-agencies', threshold: 0.5 });
  const { req, refresh } = useProfileWithWorksListFetcher({
    name: `discover/trending-brands-agencies/${useSensitivityWord()}`,
    owner: null,
    refreshKey,
    fetchLimit: 25,
    manualRefresh: !observed.isVisible,
    async fetchPage({ offset, limit }) {
      const { data } = await searchProfiles(apiClient, {
        orgTypes: 'brand,agency,business',
        securityLevels: String(ApprovedLevel),
        excludeSensitiveContent,
        workLimit: 2,
        offset,
        limit,
      });
      return { data: shuffleForStrip(data.filter(({ profile }) => !isPelgraOrgProfile(profile))) };
    },
  });

  return (
    <MemberSection
      {...useCardSize()}
      id="discover-brands-agencies"
      observed={observed}
      onRetry={() => refresh()}
      paddingLeft={paddingLeft}
      req={req}
      showCity
      showSpecialty={false}
      title={
        <View>
          <DiscoverSectionTitle
            paddingLeft={paddingLeft}
            title={t('brandsAndAgencies')}
            viewAllRoute={getFindPeopleRoute({ refreshKey, specialtyName: BRANDS_AND_AGENCIES })}
          />
          <View
            style={[
              { width: 84 * textScale },
              isBesideTitle
                ? [styles.besideTitle, { left: isMobile ? 200 : 220 }]
                : { marginTop: 8, marginLeft: paddingLeft },
            ]}
          >
            <ButtonLink {...getAddBusinessProfileRoute({})} buttonStyle="filled" height={22} textSize={12}>
              {t('addYours')}
            </ButtonLink>
          </View>
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ besideTitle: { position: 'absolute', top: 0 } });
