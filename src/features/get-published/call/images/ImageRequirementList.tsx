import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { describeImageRequirement, getLongestSidePixels } from '@/domain/calls/imageRequirementRules';
import type { CallImageRequirement, SubmissionCategory } from '@/domain/calls/submissionCategory';
import { Tooltip } from '@/ui/controls/Tooltip';
import { useToggleState } from '@/ui/controls/useToggleState';
import { NonFatalErrorBoundary } from '@/ui/loading/NonFatalErrorBoundary';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { ImageLine } from './ImageLine';

interface ImageRequirementListProps {
  /** Alternatives of each other, one at least. */
  readonly requirements: readonly CallImageRequirement[];
  readonly category: Pick<SubmissionCategory, 'strictImageRequirements'>;
}

/** How large the images have to be. */
export function ImageRequirementList({ requirements, category }: ImageRequirementListProps) {
  const pixels = getLongestSidePixels(requirements);
  if (pixels !== null) return <ImageLine>{t('atLeastXPixelsLongestSide', { pixels })}</ImageLine>;

  const fromNarrowest = [...requirements].sort((a, b) => (a.minWidthPixels || 0) - (b.minWidthPixels || 0));
  return (
    <>
      {requirements.length > 1 ? (
        <View style={styles.heading}>
          <ImageLine>{`${t('allowedSizes')} (`}</ImageLine>
          <StrictnessControl isStrict={category.strictImageRequirements} />
          <ImageLine>):</ImageLine>
        </View>
      ) : null}
      {fromNarrowest.map((requirement) => (
        // A size that nobody can read is left out; the others still stand.
        <NonFatalErrorBoundary key={requirement.id} renderFallback={() => null} sendReport>
          <ImageRequirementItem requirement={requirement} />
        </NonFatalErrorBoundary>
      ))}
    </>
  );
}

export function ImageRequirementItem({ requirement }: { readonly requirement: CallImageRequirement }) {
  const { text, resolution } = describeImageRequirement(requirement);
  return (
    <>
      <ImageLine>{`∙ ${text}`}</ImageLine>
      {resolution ? <ImageLine>{`   ${resolution}`}</ImageLine> : null}
    </>
  );
}

/** Says how exactly the sizes are meant, and explains it on a press. */
function StrictnessControl({ isStrict }: { readonly isStrict: boolean }) {
  const { colors } = useTheme();
  const [isExplaining, toggle] = useToggleState(false);
  return (
    <Tooltip
      bg={colors.panel2}
      placement="bottom"
      tip={t(isStrict ? 'strictImageRequirementsDesc' : 'flexibleImageRequirementsDesc')}
      visible={isExplaining}
    >
      <Pressable accessibilityRole="button" aria-expanded={isExplaining} hitSlop={12} onPress={toggle}>
        <Text color={colors.semiMuted} lineHeight={1.4} size={14} textDecoration="underline">
          {t(isStrict ? 'strictRules' : 'flexibleRules')}
        </Text>
      </Pressable>
    </Tooltip>
  );
}

const styles = StyleSheet.create({ heading: { flexDirection: 'row', flexWrap: 'wrap', zIndex: 1 } });
