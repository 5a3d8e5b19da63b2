import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { RequiredMarker } from '@/ui/controls/RequiredMarker';
import { Text } from '@/ui/theme/Text';

interface CopyrightDeclarationProps {
  readonly isDeclared: boolean;
  /** The call takes works from their copyright owner only. */
  readonly ownerOnly: boolean;
  readonly onChange: (isDeclared: boolean) => void;
}

/** Whose the photos are. */
export function CopyrightDeclaration({ isDeclared, ownerOnly, onChange }: CopyrightDeclarationProps) {
  return (
    <View style={styles.column}>
      <View style={styles.heading}>
        <Text accessibilityRole="header" size={16} weight={600}>
          {t('copyrightDeclarationTitle')}
        </Text>
        {isDeclared ? null : <RequiredMarker textSize={12} />}
      </View>
      {ownerOnly ? (
        <CheckboxWithLabel checked={isDeclared} onChange={onChange} textLineHeight={1.3}>
          {t('iAmCopyrightHolderSubmission')}
        </CheckboxWithLabel>
      ) : (
        <RadioSelect
          onChange={onChange}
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
