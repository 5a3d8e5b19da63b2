import { Pressable, StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useAsTimePasses } from '@/core/texts/useAsTimePasses';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import { ProfileListModal } from '@/features/network/ProfileListModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { WorkSquareThumbnail } from '../card/WorkSquareThumbnail';
import { getMidnight } from './groupNotifications';

export interface WorkLoves {
  readonly work: Work;
  readonly profiles: readonly Profile[];
  /** Of the newest love. */
  readonly date: number;
}

interface WorkLovesNotificationModalProps extends WorkLoves {
  readonly onViewWork: () => void;
  readonly onClose: () => void;
}

/** Everyone who loved a work on one day, to love something of theirs. */
export function WorkLovesNotificationModal(props: WorkLovesNotificationModalProps) {
  const { work, profiles, date, onClose } = props;
  return (
    <ProfileListModal
      name={`loves/${date}`}
      owner={work.slug}
      fetchPage={async () => ({ data: profiles, complete: true, areOlder: true })}
      onClose={onClose}
      title={<LovesTitle {...props} />}
      workDetailRouteName="standalone-work-detail"
    />
  );
}

function LovesTitle({ work, profiles, date, onViewWork }: WorkLovesNotificationModalProps) {
  const { colors } = useTheme();
  const day = useAsTimePasses(() => getDayText(date));
  return (
    <View style={[styles.title, { borderBottomColor: colors.divider }]}>
      <Pressable accessibilityLabel={t('viewPhoto')} accessibilityRole="button" onPress={onViewWork}>
        <WorkSquareThumbnail work={work} />
      </Pressable>
      <View>
        <Text accessibilityRole="header" size={15} weight={500}>
          {t('loves', { count: profiles.length })}
        </Text>
        <Text color={colors.mutedText} size={13}>
          {day}
        </Text>
      </View>
    </View>
  );
}

function getDayText(date: number): string {
  const now = Date.now();
  if (date >= getMidnight(now)) return t('today');
  if (date >= getMidnight(now, -1)) return t('yesterday');
  return new Date(date).toLocaleDateString(undefined, { month: 'long', day: 'numeric' });
}

const styles = StyleSheet.create({
  title: {
    minHeight: 65,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    paddingBottom: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
});
