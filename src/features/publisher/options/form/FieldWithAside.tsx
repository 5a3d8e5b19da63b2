import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { Field } from '@/ui/controls/Field';
import type { HelpArticleId } from '@/ui/help/helpArticles';
import { HelpDocModalToggle } from '@/ui/help/HelpDocModal';
import { InfoCircleOutlineIcon } from '@/ui/icons/InfoCircleOutlineIcon';
import { useTheme } from '@/ui/theme/themes';

interface FieldWithAsideProps {
  readonly label: string;
  /** Stands at the right end of the label's line. */
  readonly aside: ReactNode;
  readonly children: ReactNode;
}

export function FieldWithAside({ label, aside, children }: FieldWithAsideProps) {
  return (
    <View>
      <Field label={label}>{children}</Field>
      <View style={styles.aside}>{aside}</View>
    </View>
  );
}

interface HelpedFieldProps extends Omit<FieldWithAsideProps, 'aside'> {
  readonly articleId: HelpArticleId;
  readonly articleSection?: string;
}

/** A field that the help center explains. */
export function HelpedField({ articleId, articleSection, ...field }: HelpedFieldProps) {
  return (
    <FieldWithAside
      {...field}
      aside={<HelpToggle articleId={articleId} articleSection={articleSection} subject={field.label} />}
    />
  );
}

interface HelpToggleProps extends Pick<HelpedFieldProps, 'articleId' | 'articleSection'> {
  /** What the article tells of. */
  readonly subject: string;
}

export function HelpToggle({ subject, ...article }: HelpToggleProps) {
  const { colors } = useTheme();
  return (
    <HelpDocModalToggle {...article} accessibilityLabel={`${t('help')}: ${subject}`} hitSlop={13}>
      <InfoCircleOutlineIcon color={colors.semiMuted} size={18} />
    </HelpDocModalToggle>
  );
}

const styles = StyleSheet.create({ aside: { position: 'absolute', top: 0, right: 0 } });
