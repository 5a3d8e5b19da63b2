// @vitest-environment node
import { calls } from '../../../service/calls/calls';
import { createService, type Service } from '../../../service/createService';
import { ServiceClient } from '../../../test/ServiceClient';
import type { Publication } from './publication';
import {
  addSubmissionsFromCategory,
  createPublication,
  deleteEditorial,
  deletePublication,
  fetchEditorials,
  fetchPublication,
  publishPublication,
  updatePublication,
} from './publicationApi';

let service: Service;
let editor: ServiceClient;
let reader: ServiceClient;

beforeAll(async () => {
  service = await createService();
  [editor, reader] = [new ServiceClient(service.url), new ServiceClient(service.url)];
  await editor.logIn('helenesanderviken');
  await reader.logIn('mirelapetrosian');
});
afterAll(() => service.close());

const shared = { releaseExclusivity: true, addPublisherCredits: true, stockList: null } as const;
const slugsOf = ({ owner, slug }: Publication) => ({ orgSlug: owner.slug, pubSlug: slug });

function createIssue(client: ServiceClient) {
  const call = service.db.get(calls).all.find(({ slug }) => slug === 'the-long-evening')!;
  return createPublication(client, {
    ...shared,
    orgSlug: 'verande',
    slug: null,
    submissionCategoryId: call.id,
    title: 'Evenings',
    publicationType: 'print',
    contentCategorySlug: 'fashion',
    releaseDate: null,
    publicationUrl: null,
    viewUrl: null,
  });
}

test('an issue is filled, renamed, brought out and given up by its magazine, and by nobody else', async () => {
  await expect(createIssue(reader)).rejects.toThrow();
  const draft = await createIssue(editor);
  const { id: publicationId, submissionCategoryId } = draft;
  await expect(fetchPublication(reader, slugsOf(draft))).rejects.toThrow();

  const added = { publicationId, submissionCategoryId, sendNotifications: false };
  await addSubmissionsFromCategory(editor, added);
  const editorials = await fetchEditorials(editor, { ...slugsOf(draft), publicOnly: false });
  await deleteEditorial(editor, { editorialId: editorials[0]!.id });
  await addSubmissionsFromCategory(editor, added); // brings back what is missing, and nothing twice
  expect(await fetchEditorials(editor, { ...slugsOf(draft), publicOnly: false })).toHaveLength(
    editorials.length,
  );

  const { owner: _o, id: _i, slug: _s, status: _t, cover: _c, ...fields } = draft;
  const renamed = await updatePublication(editor, {
    ...fields,
    ...shared,
    ...slugsOf(draft),
    title: 'Late Evenings',
    publishedMessage: null,
  });
  expect(renamed.slug).toBe('late-evenings');

  const words = { makePublic: true, publishedMessage: 'It is out.', sendNotifications: false };
  const published = await publishPublication(editor, renamed, { publicationId, ...words });
  expect(published).toMatchObject({ status: 'published', title: 'Late Evenings' });
  expect((await fetchPublication(reader, slugsOf(published))).id).toBe(publicationId);

  await expect(deletePublication(reader, { publicationId })).rejects.toThrow();
  await deletePublication(editor, { publicationId });
  await expect(fetchPublication(editor, slugsOf(published))).rejects.toThrow();
});

test('publishing stops where the words could not be saved', async () => {
  const draft = await createIssue(editor);
  service.next(`/v2/publications/verande/${draft.slug}`, { status: 500, answer: 'Oh no' });
  const options = {
    publicationId: draft.id,
    makePublic: true,
    publishedMessage: '',
    sendNotifications: true,
  };
  await expect(publishPublication(editor, draft, options)).rejects.toThrow();
  expect((await fetchPublication(editor, slugsOf(draft))).status).toBe('draft');
});
