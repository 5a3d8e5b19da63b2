import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { Textarea } from '@/ui/controls/Textarea';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { LoadingContent } from '@/ui/loading/LoadingContent';
import { HeroCard } from '@/ui/media/HeroCard';
import { getWorkImageInfo } from '@/ui/media/imageUrls';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getDefaultChoices, lastChoicesRef, parseChoices } from './classifierChoices';
import { classifyImage, type ClassifierRow } from './classifyImage';

interface AdminClassifyWorkModalProps {
  readonly work: Work;
  readonly onClose: () => void;
}

/** Shows how well words of the staff's choice describe a work. */
export function AdminClassifyWorkModal({ work, onClose }: AdminClassifyWorkModalProps) {
  const { isMobile } = useTheme();
  const [text, setText] = useState(getDefaultChoices);
  const [hasRun, setHasRun] = useState(false);
  const [req, submit, { reset }] = useSubmitRequest<readonly ClassifierRow[]>();

  const run = async () => {
    if (!text) return;
    reset();
    setHasRun(true);
    const { url } = getWorkImageInfo(work, { size: 'verySmall' });
    await submit(() => classifyImage({ url, choices: parseChoices(text) }));
  };

  return (
    <ContentModal accessibilityLabel={t('classify')} onClose={onClose} topSnapPoint="90%">
      <View style={styles.picture}>
        <HeroCard aspectRatio={0.8} shadeOpacity={0} size="verySmall" work={work} />
      </View>
      <View style={[styles.columns, !isMobile && styles.besideEachOther]}>
        <View style={!isMobile && styles.column}>
          <Textarea
            accessibilityLabel={t('classifyChoices')}
            defaultValue={text}
            maxHeight={270}
            minHeight={270}
            onChange={(typed) => {
              lastChoicesRef.current = typed;
              setText(typed);
            }}
            placeholder={t('classifyChoicesPlaceholder')}
          />
          <View style={styles.run}>
            <SimpleButton onPress={() => void run()} style="primary">
              {t('runClassifier')}
            </SimpleButton>
          </View>
        </View>
        <View style={!isMobile && styles.column}>
          {hasRun ? (
            <LoadingContent req={{ ...req, refresh: run }} spinnerTimeout={0}>
              {(rows) => rows.map((row, index) => <ScoreRow key={index} row={row} />)}
            </LoadingContent>
          ) : null}
        </View>
      </View>
    </ContentModal>
  );
}

const BAR_WIDTH = 200;

function ScoreRow({ row: { text, score } }: { readonly row: ClassifierRow }) {
  const { colors } = useTheme();
  return (
    <View style={styles.row}>
      <Text numberOfLines={1} size={13} style={styles.choice}>
        {text}
      </Text>
      <View style={styles.bar}>
        <View
          style={[styles.score, { width: Math.round(score * BAR_WIDTH), backgroundColor: colors.accent }]}
        />
        <Text size={13} style={styles.percent} weight={500}>
          {Math.round(score * 100)}%
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: 150, alignSelf: 'center', marginTop: 30 },
  columns: { gap: 20, padding: 20 },
  besideEachOther: { flexDirection: 'row' },
  column: { flex: 1 },
  run: { marginTop: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 6 },
  choice: { width: 140, flexShrink: 1 }, // small phones have no room for both
  bar: { width: BAR_WIDTH, height: 30, justifyContent: 'center' },
  score: { position: 'absolute', top: 0, bottom: 0, left: 0, borderRadius: 4 },
  percent: { marginLeft: 8 },
});
