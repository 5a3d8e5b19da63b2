import { StyleSheet, View } from 'react-native';

import { isLoggedIn } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import { SubmissionList } from '@/features/submissions/list/SubmissionList';
import { readText } from '@/navigation/readParams';
import { useRouteParams } from '@/navigation/useRouteParams';
import { ButtonLink } from '@/ui/navigation/ButtonLink';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getSubmitterProfile } from './getSubmitterProfile';

/** What the member submitted, for themselves or for whom they act. */
export function SubmissionsTab() {
  const session = useSession();
  const { slug } = useRouteParams();
  if (!isLoggedIn(session)) return <NoSubmissions />;
  return <SubmissionList profile={getSubmitterProfile(session, readText(slug))} viewerSession={session} />;
}

function NoSubmissions() {
  const { colors } = useTheme();
  return (
    <View style={styles.empty}>
      <Text center color={colors.muted} size={16}>
        {t('noSubmissionsYet')}
      </Text>
      <ButtonLink buttonStyle="primary" routeName="get-published">
        {t('exploreAllOpportunities')}
      </ButtonLink>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignSelf: 'center', width: 300, gap: 20, paddingTop: 40 },
});
