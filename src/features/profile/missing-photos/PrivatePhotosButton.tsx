import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { getProfileWorksCollectionId } from '@/domain/works/profileWorkCollection';
import { WorkFeedModal } from '@/features/feed/WorkFeedModal';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { LockIcon } from '@/ui/icons/LockIcon';
import { Text } from '@/ui/theme/Text';
import { DarkTheme, useTheme } from '@/ui/theme/themes';

interface PrivatePhotosButtonProps {
  readonly profileSlug: string;
  readonly count: number;
}

/** Leads to the photos that only their owner sees. */
export function PrivatePhotosButton({ profileSlug, count }: PrivatePhotosButtonProps) {
  const { colors } = useTheme();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={[styles.section, { borderColor: colors.divider }]}>
      <View style={styles.button}>
        <SimpleButton height={40} onPress={() => setIsOpen(true)} style="outline">
          <View style={styles.label}>
            <LockIcon color={colors.fg} size={16} />
            <Text size={14} weight={500}>
              {`${count} private photos`}
            </Text>
          </View>
        </SimpleButton>
      </View>
      {isOpen ? (
        <DarkTheme>
          <WorkFeedModal
            collectionId={getProfileWorksCollectionId(profileSlug, 'private')}
            excludeSensitiveContent={false}
            onClose={() => setIsOpen(false)}
          />
        </DarkTheme>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignItems: 'center', paddingTop: 30, borderTopWidth: 1 },
  button: { width: 220 },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
