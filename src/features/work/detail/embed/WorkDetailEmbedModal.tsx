import { useState } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { isMobileWidth } from '@/core/settings/thisPlatform';
import { t } from '@/core/texts/translations';
import type { Work } from '@/domain/works/work';
import { BottomNavSpacer } from '@/navigation/navDimensions';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { ContentModal } from '@/ui/dialogs/ContentModal';
import { SheetTitle } from '@/ui/dialogs/SheetTitle';
import { KeyboardSpacer } from '@/ui/scrolling/KeyboardSpacer';
import { ScrollToFocusedInput } from '@/ui/scrolling/ScrollToFocusedInput';
import { EvenlySplitRow } from '@/ui/theme/EvenlySplitRow';
import type { ThemeType } from '@/ui/theme/themes';

import { EmbedCodeField } from './EmbedCodeField';
import { getEmbedCode, getWorkAddress, getWorkEmbedDimensions } from './workEmbed';

interface WorkDetailEmbedModalProps {
  readonly work: Work;
  readonly collectionId: string;
  readonly viewerProfileId: number | null;
  readonly onClose: () => void;
}

/** Gives the code that shows a work on another site. */
export function WorkDetailEmbedModal(props: WorkDetailEmbedModalProps) {
  const { work, collectionId, viewerProfileId, onClose } = props;
  const windowWidth = useWindowDimensions().width;
  const [requestedWidth, setRequestedWidth] = useState(340);
  const [theme, setTheme] = useState<ThemeType>('dark');

  const { width, height } = getWorkEmbedDimensions(requestedWidth, work, viewerProfileId);
  const code = getEmbedCode(getWorkAddress(work.slug, collectionId, { embed: true, theme, width }), height);

  return (
    <ContentModal header={<SheetTitle size={14}>{t('embedWork')}</SheetTitle>} onClose={onClose}>
      <View style={{ paddingHorizontal: isMobileWidth(windowWidth) ? 15 : 30 }}>
        <EvenlySplitRow spacer={20}>
          <Field label={t('width')}>
            <Input
              onChange={(text) => setRequestedWidth(Number.parseInt(text, 10) || 0)}
              placeholder="300"
              type="number"
              value={requestedWidth || ''}
            />
          </Field>
          <Field label={t('theme')}>
            <RadioSelect
              inline
              onChange={(value) => setTheme(value === 'light' ? 'light' : 'dark')}
              options={[
                { value: 'dark', label: t('dark') },
                { value: 'light', label: t('light') },
              ]}
              value={theme}
            />
          </Field>
        </EvenlySplitRow>
        <EmbedCodeField code={code} />
      </View>
      <ScrollToFocusedInput offset={100} />
      <KeyboardSpacer />
      <BottomNavSpacer />
    </ContentModal>
  );
}
