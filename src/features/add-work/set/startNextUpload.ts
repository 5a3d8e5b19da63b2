import type { UploadProgress } from '@/core/api/sendUpload';
import { InvariantError, normalizeError } from '@/core/errors';
import type { Profile } from '@/domain/profile/profile';
import type { Work } from '@/domain/works/work';
import type { WorkWithSecurityInfo } from '@/domain/works/workSecurityInfo';
import { preloadImageUrl } from '@/ui/media/imageSizes';
import { getWorkImageUrl, WORK_IMAGE_SIZES } from '@/ui/media/imageUrls';

import { AddWorkError } from './AddWorkError';
import { debounce } from './debounce';
import { uploadWork, type WorkUpload } from './uploadWork';
import { applyRule, findStoredFile } from './validateWorkItems';
import { getSortedWorkItems } from './workItems';
import type { EditableWorkSetItem, QueuedWorkItem, TempWork, WorkSetRules } from './workSet';
import { isItemWanted, type WorkSetTools } from './workSetTools';

const PROGRESS_PAUSE_MS = 1000;

/** One at a time, in the order in which the set is shown. */
export function getNextQueuedItemToUpload(
  workItems: readonly EditableWorkSetItem[],
): QueuedWorkItem | undefined {
  if (workItems.some(({ status }) => status === 'uploading')) return undefined;
  return workItems.find((item) => item.status === 'queued');
}

/** Sends the next picked file, if none is on its way. Completes when its upload has ended either way. */
export async function startNextUpload(
  tools: WorkSetTools,
  {
    forProfile,
    validateSyncedWork,
  }: Pick<WorkSetRules, 'validateSyncedWork'> & { readonly forProfile: Profile },
): Promise<void> {
  const { dispatch, getItemsById } = tools;
  const item = getNextQueuedItemToUpload(getSortedWorkItems(getItemsById()));
  if (!item) return;
  const itemId = item.id;

  // The member may take a photo away while it is on its way.
  const isThere = () => itemId in getItemsById();
  const onProgress = createProgressReport((progress) => {
    if (isThere()) dispatch({ type: 'UPLOAD_PROGRESSED', itemId, progress });
  });
  const upload = uploadPatiently(tools, item, { forProfile, onProgress });
  dispatch({ type: 'UPLOAD_STARTED', itemId, abort: upload.abort });

  let reached: WorkWithSecurityInfo | undefined;
  try {
    reached = await upload.workPromise;
    const { work, ...flags } = reached;
    const error = applyRule(() => validateSyncedWork(work, flags));
    if (error) throw error;
    preloadWorkSizes(work).catch((failure: unknown) => console.error('Image preload failed', failure));
    dispatch({ type: 'UPLOAD_COMPLETED', itemId, work, fileInfo: flags.fileInfo });
  } catch (error) {
    if (!reached && error instanceof InvariantError) throw error;
    if (!isThere()) return;
    const { work, fileInfo } = reached ?? {};
    dispatch({ type: 'UPLOAD_FAILED', itemId, error: normalizeError(error), work, fileInfo });
  }
}

/** After a lost connection the file is sent again, unless it had arrived and only the answer was lost. */
function uploadPatiently(
  tools: WorkSetTools,
  item: QueuedWorkItem,
  params: { readonly forProfile: Profile; readonly onProgress: (progress: UploadProgress) => void },
): WorkUpload {
  const { apiClient, keepTrying } = tools;
  const { tempWork, isFileUnchecked } = item;
  const source = tempWork._source;
  let transfer: WorkUpload | undefined;
  let isStopped = false;
  const isWanted = () => !isStopped && isItemWanted(tools, item.id);
  const mayHaveArrived = isFileUnchecked || hasTwin(tools, item);

  const workPromise = keepTrying(
    async (attempt) => {
      if (source.type === 'file' && (mayHaveArrived || attempt > 0)) {
        const found = await findStoredFile(apiClient, source.file);
        if (found) return found;
        if (!isWanted()) throw new AddWorkError('uploadFailed');
      }
      transfer = uploadWork({ apiClient, tempWork, ...params });
      return transfer.workPromise;
    },
    { isWanted },
  );
  const abort = () => {
    isStopped = true;
    transfer?.abort?.();
  };
  return { workPromise, abort: source.type === 'file' ? abort : undefined };
}

/** The member may have picked a file again before the first copy arrived. */
function hasTwin({ getItemsById }: WorkSetTools, { id, tempWork }: QueuedWorkItem): boolean {
  const getSize = ({ _source }: TempWork) => (_source.type === 'file' ? _source.file.blob.size : null);
  const size = getSize(tempWork);
  return Object.values(getItemsById()).some((other) => other.id !== id && getSize(other.tempWork) === size);
}

/** A long transfer reports all the time: one report a second is enough, and the last one always comes. */
function createProgressReport(report: (progress: UploadProgress) => void) {
  let lastReport = Date.now();
  const reportNow = (progress: UploadProgress) => {
    lastReport = Date.now();
    report(progress);
  };
  const reportInPause = debounce(reportNow, PROGRESS_PAUSE_MS);
  return (progress: UploadProgress) => {
    reportInPause(progress);
    if (Date.now() - lastReport >= PROGRESS_PAUSE_MS) reportNow(progress);
  };
}

/** So that the new work shows at once, wherever it appears next. */
export async function preloadWorkSizes(work: Work): Promise<void> {
  await Promise.all(
    Object.values(WORK_IMAGE_SIZES).map((box) => preloadImageUrl(getWorkImageUrl(work, box))),
  );
}
