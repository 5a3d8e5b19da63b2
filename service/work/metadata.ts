import type { Db } from '../db';
import { random } from '../random';
import type { StoredWork } from './works';

/** When the image analysis of a work ran; works without an entry wait for theirs. */
export const analyses = (_db: Db) => new Map<number, number>();

/** What the automatic analysis found in a picture. */
export function describeWork(work: StoredWork, analysedAt: number) {
  const r = random('analysis', work.id);
  const [genre = 'fashion', ...others] = work.tags.filter((tag) => tag !== 'global-feed');
  const label = (name: string, parentName?: string) => ({ name, parentName, confidence: r.whole(70, 99) });
  const probability = r.between(0.5, 0.95);
  return {
    dateCreated: analysedAt,
    dateUpdated: null,
    processingStatus: 'processing_complete',
    imageClassifierStatus: 'processing_complete',
    imageFeaturesStatus: 'processing_complete',
    processingFailedReason: null,
    imageClassifierFailedReason: null,
    imageFeaturesFailedReason: null,
    failureCount: 0,
    metadataJson: {
      imageLabels: [label('Person'), label('Clothing'), label('Coat', 'Clothing')],
      text: [],
      faces: [],
      celebrities: [],
      sensitiveContentLabels: work.hasSensitiveContent ? [label('Exposed Skin', 'Suggestive')] : [],
    },
    imageInfoExif: {
      FNumber: r.pick([2, 2.8, 4]),
      FocalLength: r.pick([35, 50, 85]),
      ISO: r.pick([100, 200, 400]),
    },
    imageClassifierJson: {
      probabilities: Object.fromEntries(
        [genre, ...others].map((tag, index) => [tag, probability / (index + 1)]),
      ),
    },
    sensitiveContentReason: work.hasSensitiveContent ? 'suggestive' : null,
    workHasSensitiveContent: work.hasSensitiveContent,
  };
}
