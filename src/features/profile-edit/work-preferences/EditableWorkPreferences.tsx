import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { getCurrencyCodeOptions } from '@/domain/money/money';
import type { WorkPreferenceSettings } from '@/domain/profile/workPreferences';
import { NumberInput } from '@/ui/controls/NumberInput';
import { Select } from '@/ui/controls/Select';
import { SwitchInput } from '@/ui/controls/SwitchInput';
import { Textarea } from '@/ui/controls/Textarea';
import { SlideIn } from '@/ui/theme/SlideIn';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface EditableWorkPreferencesProps {
  readonly defaultValue: WorkPreferenceSettings;
  /** Told of the whole record after every change. */
  readonly onChange: (settings: WorkPreferenceSettings) => void;
}

/** The work that a member looks for: paid, at which rate, and unpaid. */
export function EditableWorkPreferences({ defaultValue, onChange }: EditableWorkPreferencesProps) {
  const { colors } = useTheme();
  const [settings, setSettings] = useState(defaultValue);
  const change = (changes: Partial<WorkPreferenceSettings>) => {
    const next = { ...settings, ...changes };
    setSettings(next);
    onChange(next);
  };
  const { paidProjects, unpaidCollaborations } = settings;

  return (
    <View style={styles.parts}>
      <Part isOn={paidProjects} onChange={(isOn) => change({ paidProjects: isOn })} title={t('paidProjects')}>
        <View style={styles.rateType}>
          <Text color={colors.semiMuted} size={14}>
            {t('yourRate')}
          </Text>
          <Select
            defaultValue={settings.rateType}
            onChange={(rateType) => change({ rateType })}
            options={getRateTypeOptions()}
            prompt={t('yourRate')}
          />
        </View>
        {settings.rateType === 'negotiable' ? null : (
          <View style={styles.row}>
            <View style={styles.currency}>
              <Select
                defaultValue={settings.currencyCode}
                onChange={(currencyCode) => change({ currencyCode })}
                options={getCurrencyCodeOptions()}
                prompt={t('currency')}
              />
            </View>
            <View style={styles.rate}>
              <NumberInput
                accessibilityLabel={t('yourRate')}
                defaultValue={settings.rate}
                onChange={(digits: string) => change({ rate: digits || null })}
                placeholder={t('rateAmountPlaceholder')}
              />
            </View>
          </View>
        )}
        <Textarea
          accessibilityLabel={t('paidProjectsDescription')}
          defaultValue={settings.paidProjectsDescription}
          minHeight={80}
          onChange={(paidProjectsDescription) => change({ paidProjectsDescription })}
          placeholder={t('paidProjectsDescription')}
        />
      </Part>
      <Part
        isOn={unpaidCollaborations}
        onChange={(isOn) => change({ unpaidCollaborations: isOn })}
        title={t('unpaidCollaborations')}
      >
        <Textarea
          accessibilityLabel={t('unpaidCollaborationDescription')}
          defaultValue={settings.unpaidCollaborationDescription}
          minHeight={80}
          onChange={(unpaidCollaborationDescription) => change({ unpaidCollaborationDescription })}
          placeholder={t('unpaidCollaborationDescription')}
        />
      </Part>
    </View>
  );
}

interface PartProps {
  readonly title: string;
  readonly isOn: boolean;
  readonly onChange: (isOn: boolean) => void;
  readonly children: ReactNode;
}

function Part({ title, isOn, onChange, children }: PartProps) {
  const [wasOnAtFirst] = useState(isOn);
  const [isTouched, setIsTouched] = useState(false);
  return (
    <View>
      <SwitchInput
        accessibilityLabel={title}
        onChange={(value) => {
          setIsTouched(true);
          onChange(value);
        }}
        value={isOn}
      >
        <Text size={16} style={styles.title} weight={600}>
          {title}
        </Text>
      </SwitchInput>
      {isOn ? (
        <SlideIn active={isTouched || !wasOnAtFirst} style={styles.details}>
          {children}
        </SlideIn>
      ) : null}
    </View>
  );
}

/** How members count what they earn. */
export const getRateTypeOptions = () =>
  (['negotiable', 'hourly', 'daily'] as const).map((value) => ({ value, label: t(value) }));

const styles = StyleSheet.create({
  parts: { gap: 20 },
  title: { flex: 1 },
  details: { gap: 10, paddingTop: 10 },
  rateType: { gap: 6 },
  row: { flexDirection: 'row', gap: 4 },
  currency: { flex: 3 },
  rate: { flex: 4 },
});
