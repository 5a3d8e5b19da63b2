import type { ApiClient } from '@/core/api/ApiClient';
import { apiPath } from '@/core/api/apiPath';
import { type ApiResponse, extractRequiredRecord } from '@/core/api/apiRecords';
import { change, noteChange } from '@/core/requests/changes';
import { changeStored } from '@/core/requests/changeStored';
import { giveNullForGone } from '@/core/requests/findLastTitled';
import { removeOnce } from '@/core/requests/refusals';
import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { createFileForm } from '@/platform/fileForm';
import type { PickedFile } from '@/ui/media/pickedFile';

import type { Editorial, Publication } from './publication';

type PublicationFields = Pick<
  Publication,
  | 'submissionCategoryId'
  | 'title'
  | 'publicationType'
  | 'contentCategorySlug'
  | 'releaseDate'
  | 'publicationUrl'
  | 'viewUrl'
  | 'stockList'
>;

interface PublicationBody extends PublicationFields {
  readonly orgSlug: string;
  readonly releaseExclusivity: true;
  readonly addPublisherCredits: true;
}

interface NewPublicationBody extends PublicationBody {
  readonly slug: null;
}

interface ChangedPublicationBody extends PublicationBody {
  readonly pubSlug: string;
  readonly description: string | null;
  readonly publishedMessage: string | null;
}

export interface PublicationSlugs {
  readonly orgSlug: string;
  readonly pubSlug: string;
}

interface PublicationId {
  readonly publicationId: number;
}

/** Names all publications for their changes: some are known by their slugs, some by their ids. */
export const PUBLICATIONS = 'publication';

const changeById = <TAnswer>(id: number, send: () => Promise<TAnswer>) =>
  change(`${PUBLICATIONS}/${id}`, send);

export function fetchPublication(
  apiClient: ApiClient,
  { orgSlug, pubSlug }: PublicationSlugs,
): Promise<Publication> {
  const path = apiPath`/v2/publications/${orgSlug}/${pubSlug}`;
  return apiClient.getRequiredRecord<Publication>(path, 'publication');
}

export async function createPublication(
  apiClient: ApiClient,
  body: NewPublicationBody,
): Promise<Publication> {
  const path = apiPath`/v2/publications/${body.orgSlug}`;
  return readPublication(await change(`${PUBLICATIONS}/new`, () => apiClient.post(path, body)));
}

export async function updatePublication(
  apiClient: ApiClient,
  body: ChangedPublicationBody,
): Promise<Publication> {
  const path = apiPath`/v2/publications/${body.orgSlug}/${body.pubSlug}`;
  return readPublication(
    await change(`${PUBLICATIONS}/${body.orgSlug}/${body.pubSlug}`, () => apiClient.post(path, body)),
  );
}

/** Lays these changes over the record as it is by then: the service takes it as a whole. */
export function changePublication(
  apiClient: ApiClient,
  { id, owner, slug }: Publication,
  changes: Partial<ChangedPublicationBody>,
): Promise<Publication> {
  return changeStored(
    `publication/${id}`,
    () => fetchPublication(apiClient, { orgSlug: owner.slug, pubSlug: slug }),
    (stored) => updatePublication(apiClient, getPublicationBody(stored, changes)),
  );
}

function getPublicationBody(
  publication: Publication,
  changes: Partial<ChangedPublicationBody>,
): ChangedPublicationBody {
  return {
    orgSlug: publication.owner.slug,
    pubSlug: publication.slug,
    submissionCategoryId: publication.submissionCategoryId,
    title: publication.title,
    publicationType: publication.publicationType,
    contentCategorySlug: publication.contentCategorySlug,
    description: publication.description,
    releaseDate: publication.releaseDate,
    publicationUrl: publication.publicationUrl,
    viewUrl: publication.viewUrl,
    publishedMessage: null,
    releaseExclusivity: true,
    addPublisherCredits: true,
    stockList: publication.stockList,
    ...changes,
  };
}

interface PublishOptions extends PublicationId {
  readonly makePublic: boolean;
  readonly publishedMessage: string;
  readonly sendNotifications: boolean;
}

/** Saves the words for those whose work is in it, then brings it out. */
export async function publishPublication(
  apiClient: ApiClient,
  publication: Publication,
  { publicationId, makePublic, publishedMessage, sendNotifications }: PublishOptions,
): Promise<Publication> {
  await changePublication(apiClient, publication, { publishedMessage });
  const path = apiPath`/v2/publications/${publicationId}/mark-published`;
  const options = { makePublic, sendNotifications };
  return readPublication(await changeById(publicationId, () => apiClient.post(path, options)));
}

export async function deletePublication(apiClient: ApiClient, { publicationId }: PublicationId) {
  const path = apiPath`/v2/publications/${publicationId}`;
  await changeById(publicationId, () => apiClient.delete(path));
}

/** Gives whether the draft is gone: one that a colleague has brought out meanwhile stays. */
export async function discardDraft(
  apiClient: ApiClient,
  { id: publicationId, owner, slug }: Publication,
): Promise<boolean> {
  const find = () => fetchPublication(apiClient, { orgSlug: owner.slug, pubSlug: slug });
  const latest = await find().catch(giveNullForGone);
  if (latest?.status === 'published') {
    noteChange(`${PUBLICATIONS}/${publicationId}`);
    return false;
  }
  await removeOnce(() => deletePublication(apiClient, { publicationId }), find);
  return true;
}

export async function uploadCover(
  apiClient: ApiClient,
  { file, publicationId }: PublicationId & { readonly file: PickedFile },
) {
  const path = apiPath`/v2/publications/${publicationId}/cover`;
  await changeById(publicationId, () => apiClient.upload(path, createFileForm('file', file)).response);
}

export async function removeCover(apiClient: ApiClient, { publicationId }: PublicationId) {
  const path = apiPath`/v2/publications/${publicationId}/cover`;
  await changeById(publicationId, () => apiClient.delete(path));
}

/** The first hundred; no publication has more. */
export function fetchEditorials(
  apiClient: ApiClient,
  { orgSlug, pubSlug, publicOnly }: PublicationSlugs & { readonly publicOnly: boolean },
): Promise<Editorial[]> {
  const path = apiPath`/v2/publications/${orgSlug}/${pubSlug}/editorials`;
  return apiClient.getRequiredRecords<Editorial>(path, 'editorial', { publicOnly, offset: 0, limit: 100 });
}

export async function deleteEditorial(
  apiClient: ApiClient,
  { editorialId }: { readonly editorialId: number },
) {
  const path = apiPath`/v2/editorials/${editorialId}`;
  await change(`${PUBLICATIONS}/editorial/${editorialId}`, () => apiClient.delete(path));
}

/** The calls whose accepted submissions can be added. */
export function fetchSubmissionCategories(
  apiClient: ApiClient,
  { publicationId }: PublicationId,
): Promise<SubmissionCategory[]> {
  const path = apiPath`/v2/publications/${publicationId}/submission-categories`;
  return apiClient.getRequiredRecords<SubmissionCategory>(path, 'submissionCategory');
}

interface AddedSubmissions extends PublicationId {
  readonly submissionCategoryId: number;
  readonly sendNotifications: boolean;
}

export async function addSubmissionsFromCategory(apiClient: ApiClient, added: AddedSubmissions) {
  const { publicationId, submissionCategoryId, sendNotifications } = added;
  const path = apiPath`/v2/publications/${publicationId}/add-submissions-by-category`;
  const body = { publicationId, submissionCategoryId, sendNotifications };
  await changeById(publicationId, () => apiClient.post(path, body));
}

function readPublication(answer: ApiResponse): Publication {
  return extractRequiredRecord(answer, 'publication', 'Expected publication in response');
}
