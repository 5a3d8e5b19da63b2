import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { waitAtMost } from '@/core/requests/waitAtMost';
import type { Session } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import { trackEvent } from '@/core/tracking/tracking';
import { useLatestRef } from '@/core/useLatestRef';
import { EMPTY_MEASUREMENTS, type Measurements } from '@/domain/measurements/measurements';
import { useCheckupUpdate, useMeasurementsUpdate } from '@/domain/profile/accountUpdates';
import { isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { DIGITALS_EDITORS, type DigitalsEditor } from '@/features/model-card/digitalStrip';
import { EditableMeasurements } from '@/features/model-card/measurements/EditableMeasurements';
import {
  getAddedWord,
  getMeasurementsCompletedStats,
  getStartingUnitSystem,
} from '@/features/model-card/measurements/measurementEntries';
import { UnitSystemPill } from '@/features/model-card/measurements/UnitSystemPill';
import { MissingDigitalsContent } from '@/features/model-card/MissingDigitalsContent';
import { ModelDigitalsEditorModal } from '@/features/model-card/ModelDigitalsEditorModal';
import { ProfileModelDigitalsScroller } from '@/features/model-card/ProfileModelDigitalsScroller';
import { AgencySetting } from '@/features/profile-edit/settings/AgencySetting';
import { MODELING_DIGITALS_ARTICLE_ID } from '@/ui/help/helpArticles';
import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { GenderStep } from '../steps/GenderStep';

const UNASKED = ['shoeSize', 'skinTone', 'eyeColor'] as const;

interface ModelCheckupStepProps {
  readonly profile: Profile;
  readonly detail: ProfileDetail;
  readonly viewerSession: Session;
  /** The model is about to apply. */
  readonly isForJob: boolean;
  readonly onRefresh: () => Promise<unknown>;
  readonly onContinue: () => void;
}

/** A model's card on one page, to look over. Who has no gender there says it first: the measurements go by it. */
export function ModelCheckupStep(props: ModelCheckupStepProps) {
  const { profile, detail, viewerSession, onRefresh } = props;
  const [wasUnspecified] = useState(profile.gender === 'unspecified');
  const [hasAnswered, setHasAnswered] = useState(false);
  const sessionRef = useLatestRef(viewerSession);
  useEffect(() => void trackEvent(sessionRef.current, { type: 'viewedModelCheckup' }), [sessionRef]);

  if (wasUnspecified && !hasAnswered) {
    const goOn = () => void waitAtMost(onRefresh()).finally(() => setHasAnswered(true));
    return <GenderStep canGoBack={false} detail={detail} onContinue={goOn} profile={profile} />;
  }
  return (
    <SlideIn active={wasUnspecified} delay={100} direction="left" style={styles.filling}>
      <Checkup {...props} />
    </SlideIn>
  );
}

function Checkup(props: ModelCheckupStepProps) {
  const { profile, detail, viewerSession, isForJob, onRefresh, onContinue } = props;
  const { gender, agencies } = profile;
  const confirmCard = useCheckupUpdate({ profile });
  const updateMeasurements = useMeasurementsUpdate({ profile });
  const measurements = detail.measurements ?? EMPTY_MEASUREMENTS;
  const digitalsCount = detail.digitals?.length ?? 0;
  const [maySkip] = useState(digitalsCount === 0);

  function finish(skipped: boolean) {
    if (!skipped) confirmCard();
    const stats = getMeasurementsCompletedStats(measurements, gender, UNASKED);
    const data = {
      skipped,
      digitalsCount,
      agenciesCount: agencies?.length ?? 0,
      measurementsAdded: getAddedWord(stats),
      measurementsCount: stats.completedMeasurementsCount,
    };
    void trackEvent(viewerSession, { type: 'finishedModelCheckup', data });
    onContinue();
  }

  return (
    <StartStepLayout
      buttons={
        <ContinueButton
          disabled={digitalsCount === 0}
          label={t('looksGood')}
          onPress={() => finish(false)}
          onSkip={maySkip ? () => finish(true) : undefined}
          skipDisabled={digitalsCount > 0}
          skipLabel={t('finishLater')}
        />
      }
      canGoBack
    >
      <StartStepHeading
        subtitle={t(isForJob ? 'checkupForJobHint' : 'checkupHint')}
        title={t(isForJob ? 'checkupForJob' : 'checkupTitle')}
      />
      <Card
        {...props}
        measurements={measurements}
        onChangeMeasurements={updateMeasurements}
        onRefresh={onRefresh}
      />
    </StartStepLayout>
  );
}

interface CardProps extends ModelCheckupStepProps {
  readonly measurements: Measurements;
  readonly onChangeMeasurements: (changes: Partial<Measurements>) => Promise<void>;
}

function Card(props: CardProps) {
  const { profile, detail, viewerSession, onRefresh, measurements, onChangeMeasurements } = props;
  const { colors } = useTheme();
  const [editor, setEditor] = useState<DigitalsEditor | null>(null);
  const [unitSystem, setUnitSystem] = useState(() => getStartingUnitSystem(measurements));
  const refresh = () => void onRefresh();
  const line = <View style={[styles.line, { backgroundColor: colors.darkDivider }]} />;

  return (
    <View style={[styles.card, { borderColor: colors.darkDivider }]}>
      <View style={styles.title}>
        <Text color={colors.fg} size={16} weight={500}>
          {t('digitals')}
        </Text>
        <HelpDocIcon articleId={MODELING_DIGITALS_ARTICLE_ID} color={colors.muted} size={16} />
      </View>
      {detail.digitals?.length ? (
        <ProfileModelDigitalsScroller
          digitals={detail.digitals}
          forProfileSlug={profile.slug}
          isModerator={isStaffAdmin(viewerSession)}
          isOwner
          itemWidth={85}
          onEdit={setEditor}
          onRefresh={refresh}
          paddingHorizontal={10}
        />
      ) : (
        <Pressable accessibilityRole="button" onPress={() => setEditor('images')}>
          <MissingDigitalsContent />
        </Pressable>
      )}
      {line}
      <AgencySetting onUpdated={refresh} profile={profile} />
      {line}
      <EditableMeasurements
        excludeFields={UNASKED}
        gender={profile.gender}
        measurements={measurements}
        onChangeMeasurements={onChangeMeasurements}
        unitSystem={unitSystem}
      />
      <View style={styles.units}>
        <UnitSystemPill onChange={setUnitSystem} unitSystem={unitSystem} />
      </View>
      {editor ? (
        <ModelDigitalsEditorModal
          {...DIGITALS_EDITORS[editor]}
          detail={detail}
          onClose={() => {
            setEditor(null);
            refresh();
          }}
          profile={profile}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  card: { marginTop: 30, paddingVertical: 10, borderWidth: 1, borderRadius: 10 },
  title: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
  line: { height: 1, marginVertical: 8 },
  units: { alignItems: 'flex-end', paddingRight: 10, paddingBottom: 5 },
});
