import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { UnclaimedLevel } from '@/core/vocabulary/enums';
import type { ProfileRep } from '@/domain/profile/profile';
import { CircleHeadshot } from '@/features/people/headshot/CircleHeadshot';
import { getProfileRoute } from '@/navigation/routeHelpers';
import { IconButton } from '@/ui/controls/IconButton';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { UnderlineButton } from '@/ui/controls/UnderlineButton';
import { XThinIcon } from '@/ui/icons/XThinIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';
import { useIsCramped } from '@/ui/theme/useTextScale';

import type { TeamActionName } from './useTeamActions';

interface RepRowProps {
  readonly rep: ProfileRep;
  /** What the viewer may do about who owns the account. */
  readonly ownerAction: 'setOwner' | 'removeOwner' | null;
  readonly isBusy: boolean;
  readonly onEdit: () => void;
  readonly onAct: (action: TeamActionName) => void;
}

/** Somebody of a team, and what can be changed about them. */
export function RepRow({ rep, ownerAction, isBusy, onEdit, onAct }: RepRowProps) {
  const { colors } = useTheme();
  const isCramped = useIsCramped();
  const { repProfile, title, isOwner } = rep;
  const { fullName, slug, securityLevel } = repProfile;

  return (
    <View style={isCramped ? styles.lines : styles.row}>
      <Link {...getProfileRoute(slug)} style={[styles.person, isCramped ? null : styles.rest]}>
        <CircleHeadshot hideRing profile={repProfile} size={48} />
        <View style={styles.words}>
          <Text numberOfLines={3} size={16} weight={600}>
            {isOwner ? `${fullName} (${t('owner')})` : fullName}
          </Text>
          {title ? (
            <Text color={colors.muted} numberOfLines={2} size={14}>
              {title}
            </Text>
          ) : null}
          {securityLevel === UnclaimedLevel ? <PendingBadge /> : null}
        </View>
      </Link>
      <View style={styles.actions}>
        <View style={styles.buttons}>
          <View style={styles.edit}>
            <SimpleButton
              accessibilityLabel={`${t('edit')}: ${fullName}`}
              height={32}
              onPress={onEdit}
              style="outline"
              textSize={14}
            >
              {t('edit')}
            </SimpleButton>
          </View>
          {isOwner ? (
            <View style={styles.noButton} />
          ) : (
            <IconButton
              box={32}
              color={colors.semiMuted}
              disabled={isBusy}
              icon={XThinIcon}
              label={`${t('removeTeamMember')}: ${fullName}`}
              onPress={() => onAct('removeRep')}
              size={14}
            />
          )}
        </View>
        {ownerAction ? (
          <UnderlineButton disabled={isBusy} height={28} onPress={() => onAct(ownerAction)} textSize={13}>
            {t(ownerAction)}
          </UnderlineButton>
        ) : null}
      </View>
    </View>
  );
}

function PendingBadge() {
  const { colors } = useTheme();
  return (
    <View style={[styles.badge, { backgroundColor: colors.panel2 }]}>
      <Text color={colors.semiMuted} size={12} weight={500}>
        {t('pending')}
      </Text>
    </View>
  );
}

/** Stands for somebody until the team has come anew. */
export function NewRepRow({ fullName }: { readonly fullName: string }) {
  const profile = { slug: '', fullName, headshotUuid: null, profileLevel: 'basic' } as const;
  return (
    <View style={[styles.row, styles.faint]}>
      <View style={[styles.person, styles.rest]}>
        <CircleHeadshot hideRing profile={profile} size={48} />
        <Text numberOfLines={2} size={16} style={styles.words} weight={600}>
          {fullName}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, paddingVertical: 10 },
  faint: { opacity: 0.5 },
  lines: { gap: 10, paddingVertical: 10 },
  rest: { flex: 1 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 2 },
  badge: {
    alignSelf: 'flex-start',
    marginTop: 2,
    paddingVertical: 2,
    paddingHorizontal: 8,
    borderRadius: 10,
  },
  actions: { alignItems: 'flex-end', gap: 4 },
  buttons: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  edit: { width: 64 },
  noButton: { width: 32 },
});
