import { StyleSheet, View } from 'react-native';

import { useToggleState } from '@/ui/controls/useToggleState';
import { NiceDate } from '@/ui/theme/NiceDate';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import type { LevelChange } from '../info/adminModeProfileInfo';
import { AdminPanel } from './AdminPanel';
import { getCurrentLevelText, getLevelName } from './levelHistory';
import { PanelButton } from './PanelButton';

interface ProfileLevelHistoryDisplayProps {
  readonly profileId: number;
  /** The newest first. */
  readonly levelHistory: readonly LevelChange[];
}

/** Where the profile stands, and how it got there. */
export function ProfileLevelHistoryDisplay({ profileId, levelHistory }: ProfileLevelHistoryDisplayProps) {
  const [isOpen, toggle] = useToggleState(false);
  const [current] = levelHistory;
  if (!current) return null;
  return (
    <View style={styles.lines}>
      <Text>{getCurrentLevelText(current, profileId)}</Text>
      <PanelButton isOpen={isOpen} onPress={toggle}>
        View history
      </PanelButton>
      {isOpen ? (
        <AdminPanel>
          {levelHistory.map((change) => (
            <Change change={change} key={change.id} />
          ))}
        </AdminPanel>
      ) : null}
    </View>
  );
}

function Change({ change }: { readonly change: LevelChange }) {
  const { colors } = useTheme();
  const name = getLevelName(change.securityLevel);
  if (!name) return null;
  return (
    <View>
      <Text weight={600}>{name}</Text>
      {change.reason ? <Text>{change.reason}</Text> : null}
      <Text color={colors.semiMuted} size={12}>
        <NiceDate date={change.dateCreated} time />
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: 4 } });
