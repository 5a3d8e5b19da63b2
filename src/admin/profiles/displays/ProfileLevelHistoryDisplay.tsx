import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { useToggleState } from '@/ui/controls/useToggleState';
import { Text } from '@/ui/theme/Text';

import type { LevelChange } from '../info/adminModeProfileInfo';
import { AdminPanel } from './AdminPanel';
import { getCurrentLevelText, getLevelName } from './levelHistory';
import { LogTime } from './LogEntry';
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
        {t('viewLevelHistory')}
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
  const name = getLevelName(change.securityLevel);
  if (!name) return null;
  return (
    <View>
      <Text weight={600}>{name}</Text>
      {change.reason ? <Text>{change.reason}</Text> : null}
      <LogTime date={change.dateCreated} />
    </View>
  );
}

const styles = StyleSheet.create({ lines: { gap: 4 } });
