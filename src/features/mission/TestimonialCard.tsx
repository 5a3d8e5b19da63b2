import { StyleSheet, View } from 'react-native';

import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { CachedImage } from '@/platform/images';
import { HeroCardShade } from '@/ui/media/HeroCard';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

interface TestimonialCardProps {
  readonly quote: string;
  readonly fullName: string;
  readonly specialty: string;
  readonly headshotUrl: string;
  /** A larger picture of the person; the card has no room for it. */
  readonly imageUrl?: string;
  readonly logoUrl?: string;
  readonly align?: 'start' | 'center';
  readonly textColor?: string;
  readonly textSize?: number;
  /** In place of the shaded panel. */
  readonly bg?: string;
}

/** What a member says, and who says it. */
export function TestimonialCard(props: TestimonialCardProps) {
  const { quote, fullName, specialty, headshotUrl, logoUrl, align, textColor, textSize = 18, bg } = props;
  const { colors } = useTheme();
  const isCentred = align === 'center';
  const person = { slug: '', fullName, headshotUrl, headshotUuid: null, profileLevel: 'basic' } as const;

  return (
    <View
      style={[
        styles.card,
        { backgroundColor: bg ?? colors.panel1, alignItems: isCentred ? 'center' : 'flex-start' },
      ]}
    >
      {bg ? null : <HeroCardShade shadeOpacity={0.5} />}
      {logoUrl ? <CachedImage resizeMode="contain" source={{ uri: logoUrl }} style={styles.logo} /> : null}
      <Text
        align={isCentred ? 'center' : 'left'}
        color={textColor ?? colors.fg}
        lineHeight={1.4}
        size={textSize}
      >
        {`“${quote}”`}
      </Text>
      <View style={styles.person}>
        <CircleHeadshot hideRing profile={person} size={46} />
        <View style={styles.name}>
          <Text color={textColor ?? colors.fg} lineHeight={1.3} size={14} weight={600}>
            {fullName}
          </Text>
          <Text color={textColor ?? colors.semiMuted} lineHeight={1.3} size={14}>
            {specialty}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    gap: 20,
    overflow: 'hidden',
    padding: 30,
    paddingBottom: 20,
    borderRadius: 10,
  },
  logo: { width: 80, height: 32 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  name: { flexShrink: 1 },
});
