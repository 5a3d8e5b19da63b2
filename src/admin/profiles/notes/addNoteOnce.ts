import { addOnce } from '@/admin/kit/addOnce';
import type { ApiClient } from '@/core/api/ApiClient';
import { change } from '@/core/requests/changes';
import { getProfileThing } from '@/core/session/profileThing';
import { addProfileAdminNote, fetchProfileAdminNotes } from '@/domain/profile/staffProfileApi';

/** Names the notes on a profile for their changes. */
export const getNotesThing = (slug: string) => `${getProfileThing(slug)}/notes`;

interface NewNote {
  readonly profileSlug: string;
  readonly note: string;
  readonly authorId: number;
}

export async function addNoteOnce(apiClient: ApiClient, { authorId, ...request }: NewNote): Promise<void> {
  const { profileSlug, note } = request;
  await change(getNotesThing(profileSlug), () =>
    addOnce(`profile-note/${profileSlug}`, {
      fetchList: () => fetchProfileAdminNotes(apiClient, { slug: profileSlug }),
      isSame: (one) => one.createdByProfile.id === authorId && one.note.trim() === note.trim(),
      add: () => addProfileAdminNote(apiClient, request),
    }),
  );
}
