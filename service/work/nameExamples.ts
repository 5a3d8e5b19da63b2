import { EXAMPLE_WORKS } from '@/features/discover/photos/exampleSearches';

import { getStrayPrint } from '../pictures/strayPrint';
import type { StoredWork } from './works';

/** The app knows the works by name that its photo search begins with. */
export function nameExamples(all: readonly StoredWork[]) {
  for (const { slug, image } of EXAMPLE_WORKS) {
    const print = getStrayPrint(image.uuid);
    const isFit = (work: StoredWork) =>
      work.print === print &&
      !work.isPrivate &&
      !work.deletedDate &&
      !work.muted &&
      !work.hasSensitiveContent &&
      !EXAMPLE_WORKS.some((example) => example.slug === work.slug);
    const work = all.findLast(isFit);
    if (work) Object.assign(work, { slug, uuid: image.uuid });
  }
}
