import type { ComponentType } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { CallForWorkQuickEditModal } from '@/admin/calls/CallForWorkQuickEditModal';
import { isLoggedIn, type Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { isRep, isStaffAdmin } from '@/domain/profile/permissions';
import type { Profile } from '@/domain/profile/profile';
import {
  getAdminRoute,
  getEditCallForWorkRoute,
  getPublisherDashboardRoute,
} from '@/navigation/routeHelpers';
import { useToggleState } from '@/ui/controls/useToggleState';
import { EditIcon } from '@/ui/icons/EditIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { SettingsOutlineIcon } from '@/ui/icons/SettingsOutlineIcon';
import { SubmissionsIcon } from '@/ui/icons/SubmissionsIcon';
import { Link } from '@/ui/navigation/Link';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

/** Up to the next tool beside it, and on a small phone the one below. */
const TOUCH_MARGIN = { top: 14, bottom: 14, left: 7, right: 7 };

/** Whether the viewer looks after the calls of this publisher. */
export function shouldShowCallForWorkEditSection(session: Session, org: Pick<Profile, 'id'>): boolean {
  return isLoggedIn(session) && (isRep(session, org) || isStaffAdmin(session));
}

interface CallForWorkDetailEditSectionProps {
  readonly org: Profile;
  readonly category: SubmissionCategory;
  readonly onSaveCategory: () => void;
}

/** The ways to change a call, for those who look after it. */
export function CallForWorkDetailEditSection(props: CallForWorkDetailEditSectionProps) {
  const { org, category, onSaveCategory } = props;
  const session = useSession();
  const [isEditing, , openEdit, closeEdit] = useToggleState(false);
  if (!shouldShowCallForWorkEditSection(session, org)) return null;

  return (
    <View style={styles.row}>
      {isStaffAdmin(session) ? (
        <>
          <Pressable accessibilityRole="button" hitSlop={TOUCH_MARGIN} onPress={openEdit}>
            <Tool icon={EditIcon} label={t('quickEdit')} />
          </Pressable>
          <Link {...getAdminRoute(`/category/${category.id}`)} hitSlop={TOUCH_MARGIN}>
            <Tool icon={InfoCircleOutlineIcon} iconSize={16} label={t('admin')} />
          </Link>
        </>
      ) : null}
      <Link
        {...getEditCallForWorkRoute({ orgSlug: org.slug, categoryId: category.id })}
        hitSlop={TOUCH_MARGIN}
      >
        <Tool icon={SettingsOutlineIcon} label={t('settings')} />
      </Link>
      <Link
        {...getPublisherDashboardRoute({ slug: org.slug, categoryId: category.id })}
        hitSlop={TOUCH_MARGIN}
      >
        <Tool icon={SubmissionsIcon} label={t('dashboard')} />
      </Link>
      {isEditing ? (
        <CallForWorkQuickEditModal category={category} onClose={closeEdit} onSaveCategory={onSaveCategory} />
      ) : null}
    </View>
  );
}

interface ToolProps {
  readonly icon: ComponentType<IconProps>;
  readonly iconSize?: number;
  readonly label: string;
}

function Tool({ icon: Icon, iconSize = 14, label }: ToolProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.tool}>
      <Icon color={colors.semiMuted} size={iconSize} />
      <Text color={colors.semiMuted} size={12} weight={500}>
        {label}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 15, rowGap: 28 },
  tool: { flexDirection: 'row', alignItems: 'center', gap: 5 },
});
