import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import type { Work } from '@/domain/works/work';
import { MinimalCreditsModal } from '@/features/work/detail/credits/MinimalCreditsModal';
import { WorkEmbedCard } from '@/features/work/detail/embed/WorkEmbedCard';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { lightColors } from '@/ui/theme/palette';
import { ThemeProvider } from '@/ui/theme/themes';

import { Example } from './Example';
import { Sample } from './Sample';
import { fetchWorks } from './samples';

/** What no screen of the app shows yet: a work on another site, and its credits for a newcomer. */
export function OpenedWorks() {
  return <Sample load={fetchWorks}>{(works) => <OpenedWorkExamples works={works} />}</Sample>;
}

function OpenedWorkExamples({ works }: { readonly works: readonly Work[] }) {
  const [opened, setOpened] = useState<Work | null>(null);
  const [first, second, third] = works as [Work, Work, Work];
  // A team of many, for whom the card has one line too few.
  const team = works.flatMap(({ credits }) => credits);

  return (
    <>
      <Example name="credits for a newcomer">
        <View style={styles.column}>
          <SimpleButton onPress={() => setOpened(first)} style="outline">
            Open credits
          </SimpleButton>
          <SimpleButton onPress={() => setOpened({ ...first, deletedDate: 1 })} style="outline">
            Open a deleted photo
          </SimpleButton>
        </View>
      </Example>
      {opened ? <MinimalCreditsModal onClose={() => setOpened(null)} work={opened} /> : null}
      <Example name="on another site">
        <View style={styles.column}>
          <WorkEmbedCard viewerProfileId={null} width={340} work={{ ...first, credits: team }} />
          <ThemeProvider type="light">
            <View style={styles.lightPage}>
              <WorkEmbedCard viewerProfileId={null} width={300} work={{ ...second, caption: null }} />
            </View>
          </ThemeProvider>
          <WorkEmbedCard viewerProfileId={null} width={400} work={{ ...third, hasSensitiveContent: true }} />
        </View>
      </Example>
    </>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  lightPage: { backgroundColor: lightColors.bg },
});
