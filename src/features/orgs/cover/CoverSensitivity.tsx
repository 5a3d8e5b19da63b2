import type { Work } from '@/domain/works/work';
import { SensitiveContentToggle } from '@/features/add-work/SensitiveContentToggle';
import { useToggleSensitiveContent } from '@/features/add-work/useToggleSensitiveContent';
import { WorkSensitiveContentMarker } from '@/features/safety/sensitive-content/WorkSensitiveContentMarker';
import { SlideIn } from '@/ui/theme/SlideIn';

interface CoverSensitivityProps {
  readonly work: Pick<Work, 'slug' | 'hasSensitiveContent'>;
  /** What the analysis of a new cover said before the work itself does. */
  readonly isDetected: boolean;
  readonly onChanged: () => void;
}

/** Says whether a cover counts as sensitive, and changes that. */
export function CoverSensitivity({ work, isDetected, onChanged }: CoverSensitivityProps) {
  const { slug, hasSensitiveContent } = work;
  const setSensitiveContent = useToggleSensitiveContent();
  return (
    <SlideIn>
      {isDetected || hasSensitiveContent ? (
        <WorkSensitiveContentMarker onRefreshWork={onChanged} work={work} />
      ) : (
        <SensitiveContentToggle
          onToggleSensitiveContent={() =>
            void setSensitiveContent({ slug, hasSensitiveContent: true }).then(onChanged)
          }
        />
      )}
    </SlideIn>
  );
}
