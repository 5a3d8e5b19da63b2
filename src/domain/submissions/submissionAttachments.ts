import type { ApiClient } from '@/core/api/ApiClient';
import { createListeners } from '@/core/createListeners';
import { normalizeError } from '@/core/errors';
import { change } from '@/core/requests/changes';
import { dropUnsent, onUnsentOwner } from '@/core/storage/unsent';
import { reportError } from '@/core/tracking/reportError';
import type { PickedFile } from '@/ui/media/pickedFile';
import { keepUnsentFiles, restoreUnsentFiles, type UnsentFile } from '@/ui/media/unsentFiles';

import {
  createStoredItem,
  createTempAttachment,
  createTempAttachmentFromDropbox,
  createTempAttachmentFromGoogleDrive,
  type SubmissionAttachmentItem,
  type ThirdPartyFile,
} from './attachmentItems';
import type { Submission, SubmissionAttachment } from './submission';
import { fetchDetailedSubmission } from './submissionApi';
import {
  removeAttachmentFromSubmission,
  uploadSubmissionAttachmentFromFile,
  uploadSubmissionAttachmentFromUrl,
} from './submissionAttachmentApi';
import { getSubmissionThings } from './submissionThings';

type Purpose = SubmissionAttachment['purpose'];

interface NewFile {
  readonly placeholder: SubmissionAttachment;
  /** For a file of the phone, which has to outlast the running app. */
  readonly unsent?: UnsentFile;
  readonly upload: () => {
    readonly attachmentPromise: Promise<SubmissionAttachment>;
    readonly abort: (() => void) | null;
  };
}

interface AttachmentsOptions {
  readonly submissionId: number;
  readonly forProfileSlug: string;
  /** What the service has. */
  readonly initialAttachments: readonly SubmissionAttachment[];
}

type AttachmentList = ReturnType<typeof createAttachmentList>;

/** By submission: a file may be on its way for minutes, and outlasts the view that shows it. */
const listsById = new Map<number, AttachmentList>();

onUnsentOwner(() => listsById.clear());

/** The files of one submission, as its submitter adds and removes them, with those still on their way. */
export function openSubmissionAttachments(apiClient: ApiClient, options: AttachmentsOptions): AttachmentList {
  const { submissionId, initialAttachments } = options;
  const known = listsById.get(submissionId);
  const list = known ?? createAttachmentList(apiClient, options);
  listsById.set(submissionId, list);
  list.begin(initialAttachments);
  if (!known) void restoreUnsentFiles(getSubmissionThings(submissionId).unsentDocuments).then(list.restore);
  return list;
}

/** The submission is about to be read: its record will have all that arrived, unless it was taken out elsewhere. */
export const expectFreshAttachments = (submissionId: number) => listsById.get(submissionId)?.expectFresh();

/** It was read while its files show. */
export const refreshAttachments = ({ id, attachments }: Pick<Submission, 'id' | 'attachments'>) =>
  listsById.get(id)?.refresh(attachments);

/** Adds again what did not arrive. What the phone doesn't keep, such as a file of a cloud drive, has to be picked again. */
export const retryAttachments = (submissionId: number) => listsById.get(submissionId)?.retry();

/** A file that the member added, and that did not arrive. */
export function getLostAttachment(submissionId: number): SubmissionAttachment | undefined {
  const items = listsById.get(submissionId)?.getItems() ?? [];
  return items.find(({ isTemp, error }) => isTemp && error)?.attachment;
}

/** The submission is gone. */
export function forgetSubmissionAttachments(submissionId: number): void {
  listsById.delete(submissionId);
  dropUnsent(getSubmissionThings(submissionId).unsentDocuments);
}

function createAttachmentList(
  apiClient: ApiClient,
  { submissionId, forProfileSlug }: Omit<AttachmentsOptions, 'initialAttachments'>,
) {
  let items: readonly SubmissionAttachmentItem[] = [];
  const unsentByKey = new Map<number, UnsentFile>();
  /** What the service took since its record was last asked for: that may lack it. */
  const newKeys = new Set<number>();
  const { subscribe, tell } = createListeners();

  const setItems = (next: readonly SubmissionAttachmentItem[]) => {
    items = next;
    tell();
  };
  const findItem = (key: number) => items.find((item) => item.key === key);
  const updateItem = (key: number, changes: Partial<SubmissionAttachmentItem>) =>
    setItems(items.map((item) => (item.key === key ? { ...item, ...changes } : item)));
  const failItem = (key: number, error: unknown) =>
    updateItem(key, { abort: null, error: normalizeError(error) });
  const dropItem = (key: number) => setItems(items.filter((item) => item.key !== key));

  const { documents, unsentDocuments } = getSubmissionThings(submissionId);
  /** Null once the service has it, or nobody wants it any more. */
  const keepUnsent = (key: number, unsent: UnsentFile | null) => {
    if (unsent) unsentByKey.set(key, unsent);
    else unsentByKey.delete(key);
    // An upload may end after its member has left.
    if (listsById.get(submissionId) === list) keepUnsentFiles(unsentDocuments, [...unsentByKey.values()]);
  };

  const removeStored = ({ id: attachmentId }: SubmissionAttachment) =>
    removeAttachmentFromSubmission(apiClient, { submissionId, attachmentId });

  /** Taken out before anybody knew whether they had arrived: an answer may have got lost. */
  const unwantedUuids = new Set<string>();
  const removeUnwanted = () =>
    change(documents, async () => {
      const uuids = [...unwantedUuids];
      if (uuids.length === 0) return;
      const { attachments } = await fetchDetailedSubmission(apiClient, submissionId);
      await Promise.all(attachments.filter(({ uuid }) => uuids.includes(uuid)).map(removeStored));
      for (const uuid of uuids) unwantedUuids.delete(uuid);
    }).catch(reportError);

  const addFile = async ({ placeholder: { id: key }, upload }: NewFile) => {
    if (!findItem(key)) return;
    try {
      const { attachmentPromise, abort } = upload();
      updateItem(key, { abort });
      const attachment = await attachmentPromise;
      keepUnsent(key, null);
      dropItem(attachment.id); // listed already, where the draft was opened again before this answer came
      if (findItem(key)) {
        newKeys.add(key);
        updateItem(key, { attachment, isTemp: false, abort: null });
      } else if (!unwantedUuids.has(attachment.uuid)) {
        removeStored(attachment).catch(reportError); // the member took it back while the service was storing it
      }
    } catch (error) {
      failItem(key, error);
    }
  };

  const sendFile = (file: NewFile) =>
    change(documents, () => addFile(file)).catch((error: unknown) => failItem(file.placeholder.id, error));

  /** All show at once, and are sent one after the other. */
  const addFiles = async (files: readonly NewFile[]) => {
    const added = files.map(({ placeholder }) => ({ ...createStoredItem(placeholder), isTemp: true }));
    setItems([...items, ...added]);
    for (const { placeholder, unsent } of files) if (unsent) keepUnsent(placeholder.id, unsent);
    await Promise.all(files.map(sendFile));
  };

  const describeFile = (unsent: UnsentFile, shown?: SubmissionAttachment): NewFile => {
    const { file, isGone } = unsent;
    const purpose = unsent.purpose as Purpose;
    const placeholder = shown ?? createTempAttachment(file, purpose);
    return {
      placeholder,
      unsent,
      upload() {
        const { uploadInfo } = unsentByKey.get(placeholder.id) ?? unsent;
        if (isGone && !uploadInfo) throw new Error('The file is gone');
        return uploadSubmissionAttachmentFromFile(apiClient, {
          file,
          uploadInfo,
          purpose,
          submissionId,
          forProfileSlug,
          onStored(stored) {
            if (findItem(placeholder.id)) keepUnsent(placeholder.id, { ...unsent, uploadInfo: stored });
          },
        });
      },
    };
  };

  /** One that is listed keeps its name: the member may be asked about it just now. */
  const createKnownItem = (attachment: SubmissionAttachment): SubmissionAttachmentItem => {
    const known = items.find((item) => item.attachment.id === attachment.id);
    return { ...createStoredItem(attachment), key: known?.key ?? attachment.id };
  };

  /** What was added here stays in the list until the service's own has it. */
  const getItemsWith = (listed: readonly SubmissionAttachment[]) => {
    // The service may have one already whose answer is still to come: that says so.
    const awaitedUuids = items.flatMap(({ key, isTemp, error }) =>
      isTemp && !error ? (unsentByKey.get(key)?.uploadInfo?.uuid ?? []) : [],
    );
    const stored = listed.filter(({ uuid }) => !unwantedUuids.has(uuid) && !awaitedUuids.includes(uuid));
    const isAddedHere = ({ key, attachment, isTemp }: SubmissionAttachmentItem) =>
      (isTemp || newKeys.has(key)) && !stored.some(({ id }) => id === attachment.id);
    // Of what failed, only the answer may have got lost.
    const hasArrived = ({ key, error }: SubmissionAttachmentItem) => {
      const sent = error && unsentByKey.get(key)?.uploadInfo;
      return Boolean(sent) && stored.some(({ uuid }) => uuid === sent?.uuid);
    };
    const arrived = items.filter(hasArrived);
    // The lists are also read while a view is drawn: that is no moment to store anything.
    for (const { key } of arrived) queueMicrotask(() => keepUnsent(key, null));
    const added = items.filter((item) => isAddedHere(item) && !arrived.includes(item));
    return [...stored.map(createKnownItem), ...added];
  };

  const list = {
    getItems: () => items,
    subscribe,

    begin(stored: readonly SubmissionAttachment[]) {
      items = getItemsWith(stored);
    },
    refresh: (stored: readonly SubmissionAttachment[]) => setItems(getItemsWith(stored)),

    expectFresh: () => newKeys.clear(),

    /** Goes on with what an earlier run of the app left. The service may have some of it: only the answer got lost. */
    restore: (files: readonly UnsentFile[]) => {
      const arrivedUuids = new Set(items.map(({ attachment }) => attachment.uuid));
      const missing = files.filter(({ uploadInfo }) => !uploadInfo || !arrivedUuids.has(uploadInfo.uuid));
      if (files.length > 0 && missing.length === 0) dropUnsent(unsentDocuments);
      if (missing.length > 0) void addFiles(missing.map((file) => describeFile(file)));
    },

    retry: () => {
      for (const { key, attachment, isTemp, error } of items) {
        const unsent = unsentByKey.get(key);
        if (!isTemp || !error || !unsent) continue;
        updateItem(key, { error: null });
        void sendFile(describeFile(unsent, attachment));
      }
      if (unwantedUuids.size > 0) void removeUnwanted();
    },

    onAddAttachments: (files: readonly PickedFile[], purpose: Purpose): Promise<void> =>
      addFiles(files.map((file) => describeFile({ file, purpose, uploadInfo: null }))),

    onAddThirdPartyAttachments: (files: readonly ThirdPartyFile[], purpose: Purpose): Promise<void> =>
      addFiles(
        files.map((picked) => ({
          placeholder:
            picked.type === 'drive'
              ? createTempAttachmentFromGoogleDrive(picked.file, purpose)
              : createTempAttachmentFromDropbox(picked.file, purpose),
          upload: () => ({
            attachmentPromise: uploadSubmissionAttachmentFromUrl(apiClient, {
              ...getLink(picked),
              submissionId,
              purpose,
            }),
            abort: null,
          }),
        })),
      ),

    onRemoveAttachmentItem: async ({ key }: SubmissionAttachmentItem): Promise<void> => {
      const item = findItem(key);
      if (!item) return;
      const uuid = unsentByKey.get(key)?.uploadInfo?.uuid;
      keepUnsent(key, null);
      if (item.isTemp) {
        dropItem(key);
        abortQuietly(item);
        if (uuid) unwantedUuids.add(uuid);
        if (uuid) void removeUnwanted();
        return;
      }
      try {
        await removeStored(item.attachment);
        dropItem(key);
      } catch (error) {
        failItem(key, error);
      }
    },
  };
  return list;
}

function getLink({ type, file }: ThirdPartyFile) {
  return type === 'drive'
    ? {
        uploadMethod: type,
        url: file.downloadUrl,
        filename: file.name,
        accessToken: file.accessToken,
      }
    : { uploadMethod: type, url: file.link, filename: file.name };
}

function abortQuietly({ abort }: SubmissionAttachmentItem) {
  try {
    abort?.();
  } catch {
    // A file that comes through all the same is removed when it arrives.
  }
}
