import { StyleSheet, View } from 'react-native';

import { getCitySearchParams, parseCityInfo } from '@/domain/places/cities';
import { DEFAULT_DISCOVER_FILTERS } from '@/features/discover/filters/discoverFilters';
import { getFindPeopleRoute } from '@/navigation/routeHelpers';
import { useRouter } from '@/navigation/router';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { postJobWords } from '../postJobWords';
import type { PostJobStepViewProps } from '../steps/stepProps';

/** Puts those first who look for the same kind of work. */
const SAME_WORK_BOOST = 1.5;

/** Who offers their services may look for people by themselves, too. */
export function OfferingServicesDoneStep({
  account,
  onContinue,
}: PostJobStepViewProps['offeringServicesDone']) {
  const { colors } = useTheme();
  const router = useRouter();
  const findPeople = () =>
    router.navigate(
      getFindPeopleRoute({
        ...DEFAULT_DISCOVER_FILTERS,
        ...getCitySearchParams(parseCityInfo(account.detail.city)),
        nearYou: true,
        workPreferencesBoost: SAME_WORK_BOOST,
      }),
    );

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          label={postJobWords.findPeople}
          onPress={findPeople}
          onSkip={onContinue}
          skipLabel={postJobWords.backToJobBoard}
          skipStyle="outline"
        />
      }
    >
      <View style={styles.content}>
        <View style={[styles.circle, { backgroundColor: colors.panel2 }]}>
          <Text aria-hidden size={48}>
            👍
          </Text>
        </View>
        <StartStepHeading
          maxWidth={320}
          subtitle={postJobWords.preferencesSavedText}
          title={postJobWords.preferencesSaved}
        />
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: 30 },
  circle: { width: 100, height: 100, alignItems: 'center', justifyContent: 'center', borderRadius: 50 },
});
