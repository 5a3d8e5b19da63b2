import { getUnitSystemSelectorOptions, type UnitSystem } from '@/domain/measurements/measurements';
import { FilterPill } from '@/ui/controls/FilterPill';
import { useTheme } from '@/ui/theme/themes';

interface UnitSystemPillProps {
  readonly unitSystem: UnitSystem;
  readonly onChange: (unitSystem: UnitSystem) => void;
}

export function UnitSystemPill({ unitSystem, onChange }: UnitSystemPillProps) {
  const { colors } = useTheme();
  return (
    <FilterPill
      active={false}
      borderColor={colors.darkDivider}
      height={24}
      inactiveBg="transparent"
      inactiveColor={colors.semiMuted}
      onChange={onChange}
      options={getUnitSystemSelectorOptions()}
      paddingHorizontal={10}
      textSize={12}
      value={unitSystem}
    />
  );
}
