import { PlantIcon } from 'phosphor-react-native/src/icons/Plant';
import { PottedPlantIcon } from 'phosphor-react-native/src/icons/PottedPlant';
import { TreeIcon } from 'phosphor-react-native/src/icons/Tree';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { useAccountSave } from '@/core/session/accountChanges';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import { trackEvent } from '@/core/tracking/tracking';
import type { ExperienceLevel } from '@/core/vocabulary/enums';
import { updateProfileExperienceLevel } from '@/domain/profile/profileEditApi';
import { withArticle } from '@/domain/specialties/withArticle';
import { useRefocused } from '@/navigation/focus';
import { ChoiceRow } from '@/ui/steps/ChoiceRow';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import type { FinishProfileStepProps } from './stepProps';

const GREEN = '#00e6a0';

export function ExperienceLevelStep({ session, onContinue }: FinishProfileStepProps) {
  const { profile, detail } = session;
  const apiClient = useApiClient();
  const saveAccount = useAccountSave(session);
  const stored = detail.experienceLevel ?? null;
  const [selected, setSelected] = useState(stored);
  useRefocused(() => setSelected(stored));

  function choose(experienceLevel: ExperienceLevel) {
    setSelected(experienceLevel);
    const send = () => updateProfileExperienceLevel(apiClient, { slug: profile.slug, experienceLevel });
    saveAccount(send, { detail: { experienceLevel } }).catch(reportError); // the settings have it, too
    void trackEvent(session, { type: 'finishedExperienceLevel', data: { experienceLevel } });
    onContinue();
  }

  const levels = [
    ['justStarting', t('justStarting'), t('justStartingMeans'), PlantIcon],
    ['someExperience', t('someExperience'), t('someExperienceMeans'), PottedPlantIcon],
    ['veryExperienced', t('veryExperienced'), t('veryExperiencedMeans'), TreeIcon],
  ] as const;
  return (
    <StartStepLayout canGoBack>
      <StartStepHeading
        maxWidth={360}
        title={t('experienceQuestion', { specialty: withArticle(profile.defaultSpecialtyName) })}
      />
      <View style={styles.choices}>
        {levels.map(([level, label, sublabel, Icon]) => (
          <ChoiceRow
            icon={<Icon color={GREEN} size={40} weight="duotone" />}
            key={level}
            label={label}
            minHeight={70}
            onPress={() => choose(level)}
            selected={selected === level}
            sublabel={sublabel}
          />
        ))}
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ choices: { gap: 10, marginTop: 30 } });
