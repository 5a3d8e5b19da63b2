import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { RequiredMarker } from '@/ui/controls/RequiredMarker';
import { Text } from '@/ui/theme/Text';

interface CopyrightDeclarationProps {
  readonly initialDeclared: boolean;
  /** The call takes works from their copyright owner only. */
  readonly ownerOnly: boolean;
  readonly onChange: (isDeclared: boolean) => void;
}

/** Whose the photos are. */
export function CopyrightDeclaration({ initialDeclared, ownerOnly, onChange }: CopyrightDeclarationProps) {
  const [isDeclared, setIsDeclared] = useState(initialDeclared);
  const choose = (value: boolean) => {
    setIsDeclared(value);
    onChange(value);
  };

  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" size={16} weight={600}>
          {t('copyrightDeclarationTitle')}
        </Text>
        {isDeclared ? null : <RequiredMarker textSize={12} />}
      </View>
      {ownerOnly ? (
        <CheckboxWithLabel checked={isDeclared} onChange={choose} textLineHeight={1.3}>
          {t('iAmCopyrightHolderSubmission')}
        </CheckboxWithLabel>
      ) : (
        <RadioSelect
          onChange={choose}
          options={[
            { value: false, label: t('iHavePermissionToSubmit') },
            { value: true, label: t('iAmCopyrightHolderSubmissionWorks') },
          ]}
          value={isDeclared}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 15 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 10 },
});
