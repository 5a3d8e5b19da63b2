import { StyleSheet, View } from 'react-native';

import { config } from '@/core/settings/config';
import type { Work } from '@/domain/works/work';
import { getTextContentWithEmbeds } from '@/features/rich-text/links/getTextContentWithEmbeds';
import { TextWithMentions } from '@/features/rich-text/mentions/TextWithMentions';
import { ContentWithShowMore } from '@/ui/controls/ContentWithShowMore';
import { AlertBox } from '@/ui/theme/AlertBox';
import { GradientText } from '@/ui/theme/gradients';
import { NiceDate } from '@/ui/theme/NiceDate';
import { type FontWeight, Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { Example } from './Example';
import { Sample } from './Sample';
import { fetchWorks } from './samples';

const WEIGHTS: readonly FontWeight[] = [300, 400, 500, 600, 700];
const SIZES = [12, 14, 16, 20, 28];
const COLORS = [
  'fg',
  'slightlyMuted',
  'semiMuted',
  'muted',
  'veryMuted',
  'destructiveFg',
  'successText',
] as const;

const TODAY = Date.now();

export function Texts() {
  const { colors } = useTheme();
  return (
    <>
      <Example name="weights and sizes">
        {WEIGHTS.map((weight, index) => (
          <Text key={weight} size={SIZES[index]} weight={weight}>
            {`Light on water, ${weight}`}
          </Text>
        ))}
      </Example>
      <Example inRow name="colours">
        {COLORS.map((name) => (
          <Text color={colors[name]} key={name} weight={500}>
            {name}
          </Text>
        ))}
      </Example>
      <Example name="gradient, dates">
        <GradientText gradientStyle={styles.gradient}>
          <Text size={20} weight={700}>
            Get published
          </Text>
        </GradientText>
        <Text>
          <NiceDate date="2024-03-05" style="long" /> · <NiceDate date={TODAY} style="concise" time />
        </Text>
      </Example>
      <Example name="notices">
        <View style={styles.column}>
          <AlertBox type="info">Calls for work close at midnight, your time.</AlertBox>
          <AlertBox type="warning">
            Two people in the team have not approved their credits yet, so this work cannot be sent.
          </AlertBox>
          <AlertBox type="error">The card was refused.</AlertBox>
        </View>
      </Example>
      <Example name="a long text, folded">
        <ContentWithShowMore maxHeight={100} showLess>
          <Text lineHeight={1.4} size={16}>
            {'We shoot on the pier before the first ferry. '.repeat(9)}
          </Text>
        </ContentWithShowMore>
      </Example>
      <Example name="a comment">
        <Text lineHeight={1.4} size={16}>
          <TextWithMentions text="So still! @[Odette Verhaeghen](odetteverhaeghen) this is the light we spoke of, see vela.example.com/harbour" />
        </Text>
      </Example>
      <Example name="messages with cards">
        <Sample load={fetchWorks}>{([work]) => (work ? <Messages work={work} /> : null)}</Sample>
      </Example>
    </>
  );
}

function Messages({ work }: { readonly work: Work }) {
  const messages = [
    `${config.appUrl}/works/${work.slug} Would you shoot this again in winter?`,
    `This is her: ${config.appUrl}/odetteverhaeghen`,
    `${config.appUrl}/verande/submissions/the-long-evening`,
    `${config.appUrl}/contact?subject=Prints`,
    `${config.appUrl}/works/gone-for-good`,
  ];
  return (
    <View style={styles.column}>
      {messages.map((body) => (
        <Message body={body} key={body} />
      ))}
    </View>
  );
}

function Message({ body }: { readonly body: string }) {
  const { beforeEmbed, textNodes, afterEmbed } = getTextContentWithEmbeds({
    body,
    allowEmbeds: true,
    trim: true,
  });
  return (
    <View style={styles.column}>
      {beforeEmbed}
      {textNodes.length > 0 ? <Text size={16}>{textNodes}</Text> : null}
      {afterEmbed}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 8 }, gradient: { width: 160, height: 26 } });
