import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SpecialtyIcon } from '@/domain/specialties/SpecialtyIcon';
import { FeedbackIcon } from '@/ui/icons/FeedbackIcon';
import { FoundingMemberIcon } from '@/ui/icons/FoundingMemberIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { MegaphoneIcon } from '@/ui/icons/MegaphoneIcon';
import { PelgraBurst } from '@/ui/icons/PelgraBurst';
import { PelgraLogo } from '@/ui/icons/PelgraLogo';
import { RaisedFistIcon } from '@/ui/icons/RaisedFistIcon';
import { RecruitIcon } from '@/ui/icons/RecruitIcon';
import { RightArrowIcon } from '@/ui/icons/RightArrowIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';
import { SPECIALTIES } from './samples';

interface Modules {
  (path: string): Readonly<Record<string, unknown>>;
  keys(): string[];
}
declare const require: { context(folder: string, isDeep: boolean, names: RegExp): Modules };

/** Every drawing of the folder that asks for no more than a size and a colour; a new one shows up by itself. */
const modules = require.context(
  '../src/ui/icons',
  false,
  /\/(?!GradientIcon|SpecialtyIcon|FoundingMemberIcon)\w+Icon\d?\.tsx$/,
);
const icons = modules.keys().map((path) => {
  const name = path.replace(/^\.\/|\.tsx$/g, '');
  return { name, Icon: modules(path)[name] as ComponentType<IconProps> };
});

export function Icons() {
  const { colors } = useTheme();
  return (
    <>
      <Example inRow name="the service's mark and name">
        <PelgraBurst height={48} width={48} />
        <PelgraBurst color={colors.fg} height={24} width={24} />
        <PelgraLogo color={colors.fg} height={24} showBurst width={110} />
      </Example>
      <Example inRow name="in the brand's colours">
        {[FeedbackIcon, MegaphoneIcon, RecruitIcon, RaisedFistIcon, RightArrowIcon].map((Icon) => (
          <Icon color="gradient" key={Icon.name} size={40} />
        ))}
        <FoundingMemberIcon
          endColor={colors.eliteBadgeGradEnd}
          size={40}
          startColor={colors.eliteBadgeGradStart}
        />
      </Example>
      <View style={styles.grid}>
        {icons.map(({ name, Icon }) => (
          <Cell key={name} name={name.replace('Icon', '').replace(/(?=[A-Z])/g, ' ')}>
            <Icon color={colors.fg} size={32} />
            <Icon color={colors.muted} size={16} />
          </Cell>
        ))}
      </View>
      <View style={styles.grid}>
        {SPECIALTIES.map((name) => (
          <Cell key={name} name={name}>
            <SpecialtyIcon size={32} specialtyName={name} />
          </Cell>
        ))}
      </View>
    </>
  );
}

function Cell({ name, children }: { readonly name: string; readonly children: ReactNode }) {
  const { colors } = useTheme();
  return (
    <View style={styles.cell}>
      <View style={styles.sizes}>{children}</View>
      <Text center color={colors.muted} size={10}>
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '25%', alignItems: 'center', gap: 8, paddingVertical: 14, paddingHorizontal: 2 },
  sizes: { flexDirection: 'row', alignItems: 'flex-end', gap: 4 },
});
