import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import type { WorkMetadata } from '@/domain/works/workMetadata';
import { CheckboxWithLabel } from '@/ui/controls/Checkbox';
import { Field } from '@/ui/controls/Field';
import { NumberInput } from '@/ui/controls/NumberInput';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { NiceError } from '@/ui/loading/NiceError';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { MetadataHeading } from './MetadataChip';
import type { MetadataContext, MetadataOptions } from './useAdminWorkMetadata';
import { WorkMetadataDisplay } from './WorkMetadataDisplay';
import { getMetadataPasses } from './WorkMetadataStatusDisplay';

interface WorkMetadataModalProps {
  readonly metadataCtx: MetadataContext;
  /** Loads the work again. */
  readonly onRefresh: () => void;
  readonly onClose: () => void;
}

const DEFAULT_OPTIONS: MetadataOptions = {
  minConfidenceLevel: 60,
  maxLabels: 10,
  minClassifierProbability: 0.15,
  processExif: false,
  overwriteExistingAutoClassifications: false,
};

/** Runs the analysis of a work's picture again, and shows all that it found. */
export function WorkMetadataModal({ metadataCtx, onRefresh, onClose }: WorkMetadataModalProps) {
  const { workMetadata, loading, error, process } = metadataCtx;
  const [options, setOptions] = useState(DEFAULT_OPTIONS);
  const change = (changes: Partial<MetadataOptions>) =>
    setOptions((previous) => ({ ...previous, ...changes }));

  const run = async () => {
    await process(options);
    onRefresh();
  };

  return (
    <ContentModal
      header={<MetadataHeading>{t('viewMetadata')}</MetadataHeading>}
      onClose={onClose}
      topSnapPoint="90%"
    >
      <View style={styles.options}>
        <View style={styles.numbers}>
          {(['minConfidenceLevel', 'maxLabels', 'minClassifierProbability'] as const).map((name) => (
            <View key={name} style={styles.number}>
              <Field label={t(name)}>
                <NumberInput
                  defaultValue={DEFAULT_OPTIONS[name]}
                  hasDecimal
                  onChange={(text) => change({ [name]: Number(text) || 0 })}
                />
              </Field>
            </View>
          ))}
        </View>
        {(['processExif', 'overwriteExistingAutoClassifications'] as const).map((name) => (
          <View key={name} style={styles.checkbox}>
            <CheckboxWithLabel checked={options[name]} onChange={(isOn) => change({ [name]: isOn })}>
              {t(name)}
            </CheckboxWithLabel>
          </View>
        ))}
        <View style={styles.button}>
          <SimpleButton disabled={loading} loading={loading} onPress={() => void run()} style="primary">
            {t(loading ? 'processingWorkMetadata' : 'processWorkMetadata')}
          </SimpleButton>
        </View>
      </View>
      {error ? (
        <View style={styles.error}>
          <NiceError buttonLabel={t('retry')} error={error} onButtonPress={run} />
        </View>
      ) : (
        <View style={styles.result}>
          <Result isRunning={loading} workMetadata={workMetadata} />
        </View>
      )}
    </ContentModal>
  );
}

interface ResultProps {
  readonly workMetadata: WorkMetadata | null;
  readonly isRunning: boolean;
}

function Result({ workMetadata, isRunning }: ResultProps) {
  const isUnderWay =
    workMetadata && getMetadataPasses(workMetadata).some(({ status }) => status === 'processing');
  if (workMetadata && !isUnderWay) return <WorkMetadataDisplay workMetadata={workMetadata} />;
  if (!workMetadata) return <Notice text={t('noWorkMetadata')} />;
  return <Notice text={t(isRunning ? 'processingWorkMetadata' : 'workMetadataNeedsProcessing')} />;
}

function Notice({ text }: { readonly text: string }) {
  const { colors } = useTheme();
  return (
    <Text center color={colors.semiMuted} size={16}>
      {text}
    </Text>
  );
}

const styles = StyleSheet.create({
  options: { paddingHorizontal: 20 },
  numbers: { flexDirection: 'row', alignItems: 'flex-end', gap: 10 }, // however many lines the labels take
  number: { flex: 1 },
  checkbox: { marginTop: 5, marginBottom: 20 },
  button: { width: 300, maxWidth: '100%', alignSelf: 'center' },
  error: { marginVertical: 10 },
  result: { marginVertical: 20, paddingHorizontal: 20 },
});
