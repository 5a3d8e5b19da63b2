import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { Credit } from '@/domain/works/work';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Text } from '@/ui/theme/Text';

interface RepListProps {
  /** One for each profile, as they stand when the list opens. */
  readonly credits: readonly Credit[];
  /** Takes a credit as it is to become. */
  readonly onChange: (credit: Credit) => void;
}

/** The portfolios that a member looks after, each with a button that hides the work there or puts it back. */
export function RemovePortfolioWorkRepList({ credits: initialCredits, onChange }: RepListProps) {
  // A press shows at once, whatever the service is still doing.
  const [credits, setCredits] = useState(initialCredits);

  const toggle = (credit: Credit) => {
    const changed = { ...credit, showInPortfolio: !credit.showInPortfolio };
    setCredits((old) => old.map((other) => (other.id === credit.id ? changed : other)));
    onChange(changed);
  };

  return (
    <View style={styles.list}>
      {credits.map((credit) => {
        const { fullName } = credit.creditedProfile;
        const label = t(credit.showInPortfolio ? 'hide' : 'reAdd');
        return (
          <View key={credit.id} style={styles.row}>
            <Text numberOfLines={2} size={16} style={styles.name} weight={500}>
              {fullName}
            </Text>
            <View style={styles.button}>
              <SimpleButton
                accessibilityLabel={`${label} ${fullName}`}
                height={36}
                onPress={() => toggle(credit)}
                style="outline"
                textSize={14}
              >
                {label}
              </SimpleButton>
            </View>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, minHeight: 44 },
  name: { flex: 1 },
  button: { width: 100 },
});
