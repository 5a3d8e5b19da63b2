import { StyleSheet } from 'react-native';

import { useApiClient } from '@/core/AppContext';
import { applyListChanges } from '@/core/requests/applyListChanges';
import { changeStored } from '@/core/requests/changeStored';
import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import type { Profile } from '@/domain/profile/profile';
import { fetchProfileGoals, type ProfileGoal } from '@/domain/profile/profileApi';
import { updateProfileGoals } from '@/domain/profile/profileEditApi';
import { CheckboxSelect } from '@/ui/controls/CheckboxSelect';
import { EditableSetting } from '@/ui/controls/EditableSetting';
import type { FormInputProps } from '@/ui/controls/Form';
import { LoadedInput } from '@/ui/controls/LoadedInput';

import { getGoalLabel, getGoalsForProfile } from './profileGoals';

type GoalProfile = Pick<Profile, 'slug' | 'organizationAccountType' | 'defaultSpecialtyName'>;

interface GoalsValue {
  readonly accountType: Profile['organizationAccountType'];
  readonly defaultSpecialtyName: string;
  readonly goals: readonly ProfileGoal[] | null;
}

/** What a profile wants from the network. */
export function GoalsSetting({ profile }: { readonly profile: GoalProfile }) {
  const { slug, organizationAccountType: accountType, defaultSpecialtyName } = profile;
  const apiClient = useApiClient();
  const { req, refresh, actions } = useFetcher(fetchProfileGoals, { slug });
  const goals = req.data;
  const value: GoalsValue = { accountType, defaultSpecialtyName, goals };

  return (
    <EditableSetting<GoalsValue>
      displayValue={getGoalCountText(goals)}
      fields={<LoadedInput fetcher={{ req: { ...req, data: goals && value }, refresh }} input={GoalsInput} />}
      inputComponent={GoalsInput}
      label={t('goals')}
      onSave={async (edited) => {
        const saved = await changeStored(
          `goals/${slug}`,
          () => fetchProfileGoals(apiClient, { slug }),
          async (stored) => {
            const latest = applyListChanges(stored, goals ?? [], edited.goals ?? []);
            await updateProfileGoals(apiClient, { slug, goals: latest });
            return latest;
          },
        );
        actions.success(saved);
        void refresh();
      }}
      value={value}
      valueIsEmpty={!goals?.length}
    />
  );
}

function getGoalCountText(goals: readonly ProfileGoal[] | null): string {
  if (!goals) return '';
  return goals.length > 0 ? t('goalCount', { count: goals.length }) : t('addGoals');
}

/** Goals that are no longer offered stay in the list. */
export function GoalsInput({ defaultValue, onChange }: Pick<FormInputProps, 'defaultValue' | 'onChange'>) {
  const value = defaultValue as GoalsValue;
  const options = getGoalsForProfile(value.accountType, value.defaultSpecialtyName).map((goal) => ({
    value: goal as ProfileGoal,
    label: getGoalLabel(goal),
  }));
  return (
    <CheckboxSelect
      defaultValue={value.goals ?? []}
      key={value.goals?.join()} // a list that comes late is shown
      onChange={(goals) => onChange({ ...value, goals })}
      optionStyle={styles.goal}
      options={options}
    />
  );
}

const styles = StyleSheet.create({ goal: { gap: 5 } });
