import { t } from '@/core/texts/translations';
import { formatAllowedPixelDimensions } from '@/domain/calls/imageRequirementRules';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import type { AddSubmissionWorkErrorCode } from '@/domain/submissions/AddSubmissionWorkError';
import { getStoredWork } from '@/features/add-work/set/workItems';
import type { EditableWorkSetItem } from '@/features/add-work/set/workSet';
import { getFileExtension } from '@/ui/media/attachments';

import { isLargeEnough } from '../../submissionWorkRules';

interface SubmissionWorkProblem {
  readonly message: string;
  /** Support may know better. */
  readonly showSupport: boolean;
}

/** What a call has against a photo, in the member's words. */
export function getSubmissionWorkProblem(
  errorCode: AddSubmissionWorkErrorCode,
  item: EditableWorkSetItem,
  category: Pick<SubmissionCategory, 'imageRequirements' | 'strictImageRequirements' | 'allowedExtensions'>,
): SubmissionWorkProblem {
  switch (errorCode) {
    case 'doesNotMeetImageRequirements': {
      const { width, height } = getStoredWork(item) ?? item.tempWork;
      const dimensions = `${width}×${height}`;
      const allowedDimensions = formatAllowedPixelDimensions(category.imageRequirements);
      const hasOtherProportions =
        category.strictImageRequirements && isLargeEnough({ width, height }, category);
      const message = allowedDimensions
        ? t(`submitWorkError.${hasOtherProportions ? 'otherProportions' : errorCode}`, {
            dimensions,
            allowedDimensions,
          })
        : t('submitWorkError.doesNotMeetImageRequirementsNoAllowedDimensions', { dimensions });
      return { message, showSupport: false };
    }
    case 'invalidExtension': {
      const source = item.tempWork._source;
      const extension = source.type === 'file' ? getFileExtension(source.file.name) : t('unknownExtension');
      const expectedExtensions = category.allowedExtensions.filter((name) => name !== 'mp4').join(', ');
      const message = expectedExtensions
        ? t('submitWorkError.invalidExtension', { extension, expectedExtensions })
        : t('submitWorkError.invalidExtensionNoExpected');
      return { message, showSupport: false };
    }
    case 'submissionExclusivityRequired':
    case 'submissionExclusivityTaken':
    case 'submissionWorkCannotBePublic':
      return { message: t(`submitWorkError.${errorCode}`), showSupport: false };
    default:
      return { message: t(`submitWorkError.${errorCode}`), showSupport: true };
  }
}
