import { addOnce } from '@/admin/kit/addOnce';
import type { ApiClient } from '@/core/api/ApiClient';

import { addProfileAdminNote, fetchProfileAdminNotes } from '../staffProfileApi';

interface NewNote {
  readonly profileSlug: string;
  readonly note: string;
  readonly authorId: number;
}

export async function addNoteOnce(apiClient: ApiClient, { authorId, ...request }: NewNote): Promise<void> {
  const { profileSlug, note } = request;
  await addOnce(`profile-note/${profileSlug}`, {
    fetchList: () => fetchProfileAdminNotes(apiClient, { slug: profileSlug }),
    isSame: (one) => one.createdByProfile.id === authorId && one.note.trim() === note.trim(),
    add: () => addProfileAdminNote(apiClient, request),
  });
}
