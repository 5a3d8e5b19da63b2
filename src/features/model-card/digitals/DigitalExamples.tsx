import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import { t } from '@/core/texts/translations';
import { SimpleButton } from '@/ui/controls/SimpleButton';
import { CheckThickIcon } from '@/ui/icons/CheckThickIcon';
import type { IconProps } from '@/ui/icons/iconProps';
import { XThickIcon } from '@/ui/icons/XThickIcon';
import { ImageAsset } from '@/ui/media/ImageAsset';
import type { ImageAssetName } from '@/ui/media/imageAssets';

const PICTURE_RATIO = 880 / 325;

/** How digitals should look, and how not. */
export function DigitalExamples({
  width,
  onContinue,
}: {
  readonly width: number;
  readonly onContinue: () => void;
}) {
  return (
    <View style={styles.column}>
      <Example
        color="#04DB00"
        icon={CheckThickIcon}
        label={t('goodDigitals')}
        name="modelDigitalsExampleGood"
        width={width}
      />
      <Example
        color="#F44336"
        icon={XThickIcon}
        label={t('badDigitals')}
        name="modelDigitalsExampleBad"
        width={width}
      />
      <SimpleButton onPress={onContinue} style="primary" textWeight={600}>
        {t('continue')}
      </SimpleButton>
    </View>
  );
}

interface ExampleProps {
  readonly name: ImageAssetName;
  readonly label: string;
  readonly color: string;
  readonly icon: ComponentType<IconProps>;
  readonly width: number;
}

function Example({ name, label, color, icon: Icon, width }: ExampleProps) {
  const inner = width - 2 * styles.frame.borderWidth;
  return (
    <View>
      <View style={[styles.frame, { width, borderColor: color }]}>
        <ImageAsset accessibilityLabel={label} height={inner / PICTURE_RATIO} name={name} width={inner} />
      </View>
      <View style={[styles.mark, { backgroundColor: color }]}>
        <Icon color="#ffffff" size={12} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 20 },
  frame: { overflow: 'hidden', borderWidth: 2, borderRadius: 10 },
  mark: {
    position: 'absolute',
    top: -8,
    right: -8,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
});
