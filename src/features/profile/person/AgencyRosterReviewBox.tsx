import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import type { Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import { rejectCreativeForAgency, verifyCreativeForAgency } from '@/domain/profile/agencyRosterApi';
import type { Profile } from '@/domain/profile/profile';
import { getFirstName } from '@/domain/profile/profileNames';
import { InertView } from '@/platform/InertView';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { NiceError } from '@/ui/loading/NiceError';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AgencyRosterResult } from './AgencyRosterResult';
import { useUnreviewedAgency } from './useUnreviewedAgency';

interface AgencyRosterReviewBoxProps {
  readonly profile: Profile;
  readonly viewerSession: Session;
  /** Of the place where it stands, when it does. */
  readonly style?: StyleProp<ViewStyle>;
  readonly onRefresh: () => Promise<void>;
}

const answers = { verified: verifyCreativeForAgency, rejected: rejectCreativeForAgency };

/** Somebody says that the viewer's agency represents them: the agency answers. */
export function AgencyRosterReviewBox(props: AgencyRosterReviewBoxProps) {
  const { profile, viewerSession, style, onRefresh } = props;
  const { colors } = useTheme();
  const apiClient = useApiClient();
  const unreviewedFor = useUnreviewedAgency(profile, viewerSession);
  const [answeredFor, setAnsweredFor] = useState<Profile | null>(null);
  const agency = answeredFor ?? unreviewedFor;
  const [{ data: result, loading, error }, submit] = useSubmitRequest<keyof typeof answers>(onRefresh);
  if (!agency) return null;

  const answer = async (status: keyof typeof answers) => {
    setAnsweredFor(agency); // the box stays, to say how it went
    await submit(async () => {
      await answers[status](apiClient, { agencySlug: agency.slug, creativeSlug: profile.slug });
      await onRefresh();
      return status;
    });
  };
  const firstName = getFirstName(profile.fullName);
  const isUnclaimed = profile.securityLevel === UnclaimedLevel;

  return (
    <SlideIn delay={200} style={style}>
      <View style={[styles.card, { borderColor: colors.approveButtonBg }]}>
        <InertView inert={result !== null} style={[styles.content, result !== null && styles.hidden]}>
          <Text aria-hidden size={24}>
            🙋
          </Text>
          <Text center lineHeight={1.3} size={16} weight={600}>
            {t(isUnclaimed ? 'someoneClaimedRepresentation' : 'claimsToBeRepresented', {
              name: firstName,
              agency: agency.fullName,
            })}
          </Text>
          <Text center color={colors.semiMuted}>
            {t('confirmToAddToRoster')}
          </Text>
          {error ? <NiceError error={error} /> : null}
          <SimpleButton
            bg={colors.approveButtonBg}
            disabled={loading}
            onPress={() => void answer('verified')}
            style="filled"
            textWeight={600}
          >
            {t('confirmRepresentation')}
          </SimpleButton>
          <UnderlineButton disabled={loading} onPress={() => void answer('rejected')}>
            {t('doNotRepresentThem')}
          </UnderlineButton>
        </InertView>
        {result ? (
          <AgencyRosterResult agencySlug={agency.slug} firstName={firstName} result={result} />
        ) : null}
      </View>
    </SlideIn>
  );
}

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: 10, backgroundColor: '#f3fffb', overflow: 'hidden' },
  content: { alignItems: 'center', gap: 12, padding: 20 },
  hidden: { opacity: 0 },
});
