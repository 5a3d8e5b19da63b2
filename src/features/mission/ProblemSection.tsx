import { StyleSheet, View } from 'react-native';

import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { SplitHeading } from './MissionHeading';

const PARAGRAPHS = [
  'Someone has a picture in mind and can’t find the artist to make it. The artist lives around the corner and waits for the phone to ring.',
  'Pelgra brings artists, agencies, brands and publishers together in one network, where every picture names all who made it.',
  'Not who you know. Not how loud you are. It is about the work.',
];

/** Why all this is needed. */
export function ProblemSection() {
  const { colors } = useTheme();
  return (
    <View style={styles.section}>
      <SplitHeading first="The photography" second="industry is broken" />
      <View style={styles.texts}>
        {PARAGRAPHS.map((paragraph) => (
          <Text color={colors.offFg} key={paragraph} lineHeight={1.5} size={18}>
            {paragraph}
          </Text>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: {
    width: '100%',
    maxWidth: 760,
    alignSelf: 'center',
    gap: 40,
    paddingVertical: 70,
    paddingHorizontal: 25,
  },
  texts: { gap: 22 },
});
