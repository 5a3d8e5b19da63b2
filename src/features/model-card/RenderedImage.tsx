import { t } from '@/core/texts/translations';

import { DIGITAL_RADIUS, DigitalFrame, type RenderedDigitalProps } from './DigitalFrame';
import { DIGITAL_LABELS } from './digitalLabels';
import { ImageCard } from './ImageCard';

export function RenderedImage(props: RenderedDigitalProps) {
  const { item, layoutWidth, layoutHeight } = props;
  return (
    <DigitalFrame {...props}>
      <ImageCard
        accessibilityLabel={t(DIGITAL_LABELS[item.digital.shotType])}
        borderRadius={DIGITAL_RADIUS}
        height={layoutHeight}
        previewUrl={item.previewUrl}
        sourceUrl={item.sourceUrl}
        width={layoutWidth}
      />
    </DigitalFrame>
  );
}
