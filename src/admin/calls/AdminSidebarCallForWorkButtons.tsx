import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { Profile } from '@/domain/profile/profile';
import {
  getAdminRoute,
  getEditCallForWorkRoute,
  getPublisherDashboardRoute,
} from '@/navigation/routeHelpers';
import { useToggleState } from '@/ui/controls/useToggleState';
import { ClockIcon } from '@/ui/icons/ClockIcon';
import { EditIcon } from '@/ui/icons/EditIcon';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { PublisherDashboardIcon } from '@/ui/icons/PublisherDashboardIcon';
import { SettingsOutlineIcon } from '@/ui/icons/SettingsOutlineIcon';

import { AdminSidebarButton } from '../profiles/actions/AdminSidebarButton';
import { CallForWorkQuickEditModal } from './CallForWorkQuickEditModal';
import { CallForWorkSponsoredListingsModal } from './sponsored/CallForWorkSponsoredListingsModal';

interface AdminSidebarCallForWorkButtonsProps {
  readonly category: SubmissionCategory;
  readonly org: Profile;
  readonly onRefresh: () => void;
}

export function AdminSidebarCallForWorkButtons(props: AdminSidebarCallForWorkButtonsProps) {
  const { category, org, onRefresh } = props;
  const [isEditing, , edit, endEditing] = useToggleState(false);
  const [hasListings, toggleListings] = useToggleState(false);
  const categoryId = category.id;

  return (
    <View style={styles.grid}>
      <AdminSidebarButton
        icon={SettingsOutlineIcon}
        label={t('settings')}
        route={getEditCallForWorkRoute({ orgSlug: org.slug, categoryId })}
      />
      <AdminSidebarButton
        icon={PublisherDashboardIcon}
        label={t('dashboard')}
        route={getPublisherDashboardRoute({ slug: org.slug, categoryId })}
      />
      <AdminSidebarButton icon={EditIcon} label={t('quickEdit')} onPress={edit} />
      <AdminSidebarButton
        icon={InfoCircleOutlineIcon}
        label={t('admin')}
        route={getAdminRoute(`/category/${categoryId}`)}
      />
      <AdminSidebarButton icon={ClockIcon} label="Sponsored" onPress={toggleListings} />
      {isEditing ? (
        <CallForWorkQuickEditModal category={category} onClose={endEditing} onSaveCategory={onRefresh} />
      ) : null}
      {hasListings ? (
        <CallForWorkSponsoredListingsModal
          callForWork={category}
          onClose={toggleListings}
          onRefresh={onRefresh}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({ grid: { flexDirection: 'row', flexWrap: 'wrap' } });
