import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { OrganizationAccountType } from '@/core/vocabulary/enums';
import { useRefocused } from '@/navigation/focus';
import { ChoiceRow } from '@/ui/steps/ChoiceRow';
import { ContinueButton } from '@/ui/steps/ContinueButton';
import { StartStepHeading } from '@/ui/steps/StartStepHeading';
import { StartStepLayout } from '@/ui/steps/StartStepLayout';

import { type BusinessKind, businessKinds, findBusinessKind } from './businessKinds';

interface SelectBusinessAccountTypeStepProps {
  readonly selected: OrganizationAccountType | null;
  readonly specialtyName: string | null;
  /** The organisation is there, and stays what it is. */
  readonly readonly: boolean;
  readonly loading: boolean;
  readonly onSelect: (type: OrganizationAccountType, specialtyName: string | null) => void;
}

export function SelectBusinessAccountTypeStep(props: SelectBusinessAccountTypeStepProps) {
  const { selected, specialtyName, loading, onSelect } = props;
  const [pressed, setPressed] = useState<BusinessKind | null>(null);
  useRefocused(() => setPressed(null));
  const kept = findBusinessKind(selected, specialtyName);
  const chosen = pressed ?? kept;
  const isLocked = props.readonly && Boolean(specialtyName);

  function choose(kind: BusinessKind) {
    setPressed(kind);
    const isSamePhotography = kind.specialtyName !== null && kind === kept;
    onSelect(kind.accountType, isSamePhotography ? specialtyName : kind.specialtyName);
  }

  return (
    <StartStepLayout
      buttons={
        isLocked ? (
          <ContinueButton loading={loading} onPress={() => selected && onSelect(selected, null)} />
        ) : undefined
      }
      canGoBack
    >
      <StartStepHeading title={t('businessTypeQuestion')} />
      <View style={styles.choices}>
        {businessKinds.map((kind) => {
          const { Icon, label, hint, color } = kind;
          const isOff = isLocked && kind !== chosen;
          return (
            <View key={label} style={isOff && styles.off}>
              <ChoiceRow
                borderRadius={10}
                disabled={isOff || loading}
                icon={<Icon color={color} size={36} weight="duotone" />}
                iconWidth={80}
                label={t(label)}
                minHeight={70}
                onPress={() => choose(kind)}
                selected={kind === chosen}
                sublabel={t(hint)}
              />
            </View>
          );
        })}
      </View>
    </StartStepLayout>
  );
}

const styles = StyleSheet.create({ choices: { gap: 10, marginTop: 30 }, off: { opacity: 0.5 } });
