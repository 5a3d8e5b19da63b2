import { View } from 'react-native';

import { t } from '@/core/texts/translations';
import { PublisherAccountStatus } from '@/core/vocabulary/enums';
import type { ManagedRep } from '@/domain/profile/profile';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { AdminPanel } from './AdminPanel';
import { PublisherStatusText } from './PublisherStatusText';
import { RepName } from './RepName';

/** The organisations that the member acts for. */
export function ManagedOrgsDisplay({ reps }: { readonly reps: readonly ManagedRep[] }) {
  const { colors } = useTheme();
  return (
    <AdminPanel>
      {reps.map(({ id, managedProfile, title, isOwner }) => {
        const status = managedProfile.publisherAccountStatus;
        return (
          <View key={id}>
            <RepName isOwner={isOwner} profile={managedProfile} />
            {status ? (
              <PublisherStatusText
                plainColor={colors.semiMuted}
                status={status}
                suffix={
                  status === PublisherAccountStatus.DeletedLocked ? ` (${t('closed').toLowerCase()})` : ''
                }
              />
            ) : null}
            {title ? <Text color={colors.semiMuted}>{title}</Text> : null}
          </View>
        );
      })}
    </AdminPanel>
  );
}
