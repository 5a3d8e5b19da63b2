import { Pressable, StyleSheet, View } from 'react-native';

import type { LoggedInSession } from '@/core/session/session';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { WorkFeedHorizontal } from '@/features/photos/rows/WorkFeedHorizontal';
import { Gradient } from '@/platform/Gradient';
import { BlockIcon } from '@/ui/icons/BlockIcon';
import { getTransparentColor } from '@/ui/theme/palette';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { CreditLine } from './CreditLine';
import { getCreditForReview } from './creditReview';

interface VerifyCreditGroupProps {
  readonly works: readonly Work[];
  /** All that the member did; empty when nobody credited them. */
  readonly specialtyNames: string;
  readonly viewerSession: LoggedInSession;
  readonly onEdit: () => void;
}

/** The works in a row, each with what the member did for it. */
export function VerifyCreditGroup({ works, specialtyNames, viewerSession, onEdit }: VerifyCreditGroupProps) {
  const { colors } = useTheme();
  const { profile } = viewerSession;

  return (
    <View style={styles.group}>
      <View>
        <WorkFeedHorizontal
          align="left"
          bookendBorderRadius={10}
          renderWorkOverlay={({ credits }) => (
            <Pressable
              accessibilityLabel={getCreditText(credits, profile.id) ?? t('noCredit')}
              accessibilityRole="button"
              onPress={onEdit}
              style={styles.overlay}
            >
              <CreditLabel text={getCreditText(credits, profile.id)} />
            </Pressable>
          )}
          scrollStep={320}
          showLove={false}
          showPublicationCredit={false}
          workHeight={200}
          workMarginRight={1}
          works={works}
        />
        <Gradient
          colors={[getTransparentColor(colors.bg, 0), colors.bg]}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={styles.fade}
        />
      </View>
      {specialtyNames ? (
        <CreditLine profile={profile} text={specialtyNames} title={profile.fullName} />
      ) : (
        <CreditLine
          text={`${t('photosCount', { count: works.length })} you're not credited on`}
          title={t('notCredited')}
        />
      )}
    </View>
  );
}

const getCreditText = (credits: Work['credits'], profileId: number) =>
  getCreditForReview(credits, profileId)?.specialtyNames.join(', ') ?? null;

function CreditLabel({ text }: { readonly text: string | null }) {
  const { colors } = useTheme();
  return (
    <View style={styles.label}>
      {text === null ? <BlockIcon color={colors.semiMuted} size={14} /> : null}
      <Text
        center
        color={text === null ? colors.semiMuted : colors.fg}
        numberOfLines={2}
        size={12}
        style={styles.words}
        weight={500}
      >
        {text ?? t('noCredit')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 15 },
  overlay: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  label: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    minHeight: 30,
    paddingVertical: 5,
    paddingHorizontal: 8,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  words: { flexShrink: 1 },
  fade: { position: 'absolute', top: 0, right: 0, bottom: 0, width: 15, pointerEvents: 'none' },
});
