import { View } from 'react-native';

import { useFeatureFlagContext } from '@/core/settings/featureFlags';
import { t } from '@/core/texts/translations';
import { MenuItem } from '@/ui/controls/settings/MenuItem';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import { useTheme } from '@/ui/theme/themes';

const FLAGS = ['issuesEditorials', 'experimentalFeeds'] as const;

/** Switches the unfinished behaviour of this device. */
export function FeatureFlagToggleList() {
  const { featureFlags, setFeatureFlag } = useFeatureFlagContext();
  return FLAGS.map((name) => {
    const isOn = featureFlags[name];
    return (
      <MenuItem
        icon={isOn ? FeatureFlagToggleOn : FeatureFlagToggleOff}
        isOn={isOn}
        key={name}
        label={t(name)}
        onPress={() => setFeatureFlag(name, !isOn)}
        secondary
      />
    );
  });
}

interface ToggleProps {
  readonly size?: number;
  readonly bg?: string;
}

export function FeatureFlagToggleOn({ size = 16, bg }: ToggleProps) {
  const { colors } = useTheme();
  return (
    <View
      style={[getCircle(size, bg ?? colors.invertedBg), { alignItems: 'center', justifyContent: 'center' }]}
    >
      <CheckThickIcon color={colors.invertedFg} size={size - 6} />
    </View>
  );
}

export function FeatureFlagToggleOff({ size = 16 }: ToggleProps) {
  const { colors } = useTheme();
  return <View style={getCircle(size, colors.panel1)} />;
}

const getCircle = (size: number, backgroundColor: string) => ({
  width: size + 4,
  height: size + 4,
  borderRadius: size,
  backgroundColor,
});
