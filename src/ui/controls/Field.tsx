/*
 * Stacks an input under its label and groups inputs into titled sections. Field derives one
 * plain-text name from its label or section title and passes it down through FieldLabelContext,
 * with the id of the drawn label where there is one, so that the input inside can name itself.
 * FormSectionTitle draws the heading both for a whole section and for a single field.
 */
import { type ReactNode, useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { HelpDocIcon } from '@/ui/help/HelpDocIcon';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { FieldLabelContext } from './fieldLabel';

interface FieldProps {
  readonly label?: ReactNode;
  readonly sectionTitle?: ReactNode;
  readonly helpArticleId?: string;
  readonly render?: () => ReactNode;
  readonly children?: ReactNode;
}

/** An input below its label. */
export function Field({ label, sectionTitle, helpArticleId, render, children }: FieldProps) {
  // Goes into the context only when LabelText is drawn with it, so an input is never given an id
  // that no element carries.
  const id = useId();
  // An empty string counts as no label text. With label '' and sectionTitle 'Size' the name is
  // 'Size' and no id is passed on; a label that is an element leads to the same.
  const isText = typeof label === 'string' && label !== '';
  const name = isText ? label : typeof sectionTitle === 'string' ? sectionTitle : undefined;

  return (
    <View style={styles.field}>
      {label || sectionTitle ? (
        <NativeLabel>
          <View style={styles.label}>
            {sectionTitle ? (
              <View style={styles.sectionTitle}>
                <FormSectionTitle helpArticleId={helpArticleId}>{sectionTitle}</FormSectionTitle>
              </View>
            ) : null}
            {isText ? <LabelText id={id}>{label}</LabelText> : label}
          </View>
        </NativeLabel>
      ) : null}
      <FieldLabelContext value={{ text: name, id: isText ? id : undefined }}>
        {render ? render() : children}
      </FieldLabelContext>
    </View>
  );
}

export function LabelText({ id, children }: { readonly id?: string; readonly children?: ReactNode }) {
  const { colors } = useTheme();
  return (
    <Text color={colors.formFieldLabelFg} id={id} size={15}>
      {children}
    </Text>
  );
}

/**
 * A plain View that ties nothing to the input by itself; the tie is the context value set in
 * Field.
 */
export function NativeLabel({ children }: { readonly children?: ReactNode }) {
  return <View>{children}</View>;
}

interface FormSectionProps {
  readonly title?: ReactNode;
  readonly helpArticleId?: string;
  readonly style?: StyleProp<ViewStyle>;
  readonly children?: ReactNode;
}

/**
 * The heading row and its padding of 20 stay even without a title.
 */
export function FormSection({ title, helpArticleId, style, children }: FormSectionProps) {
  return (
    <View style={[styles.section, style]}>
      <View style={styles.sectionHead}>
        <FormSectionTitle helpArticleId={helpArticleId}>{title}</FormSectionTitle>
      </View>
      {children}
    </View>
  );
}

interface FormSectionTitleProps {
  readonly size?: number;
  readonly helpArticleId?: string;
  readonly children?: ReactNode;
}

export function FormSectionTitle({ size = 18, helpArticleId, children }: FormSectionTitleProps) {
  const { colors } = useTheme();
  return (
    <View style={styles.titleRow}>
      <Text accessibilityRole="header" color={colors.fg} size={size} style={styles.title} weight={600}>
        {children}
      </Text>
      {helpArticleId ? (
        <View style={styles.help}>
          <HelpDocIcon articleId={helpArticleId} color={colors.muted} display="modal" size={16} />
        </View>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  field: { paddingBottom: 24 },
  label: { paddingBottom: 6 },
  sectionTitle: { paddingBottom: 6 },
  section: { paddingTop: 20 },
  sectionHead: { paddingBottom: 20 },
  titleRow: { flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1 },
  help: { marginLeft: 5 },
});
