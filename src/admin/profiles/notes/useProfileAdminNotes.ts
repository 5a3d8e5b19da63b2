import { useEffect, useEffectEvent, useState } from 'react';

import { useFetcher } from '@/core/requests/useFetcher';
import { useReading, useReread } from '@/core/requests/useReread';
import type { ProfileSlug } from '@/domain/profile/profile';
import { fetchProfileAdminNotes, type ProfileAdminNote } from '@/domain/profile/staffProfileApi';

import { getNotesThing } from './addNoteOnce';

type Notes = readonly ProfileAdminNote[];

/** The notes on a profile, the newest first. Those that the caller has are not asked for again, and replace older ones. */
export function useProfileAdminNotes({ slug }: ProfileSlug, initialNotes: Notes | undefined) {
  const [isReloaded, setIsReloaded] = useState(false);
  const enabled = !initialNotes || isReloaded;
  const { req, refresh, actions } = useFetcher<ProfileSlug, Notes>(
    fetchProfileAdminNotes,
    { slug },
    { initialData: initialNotes ?? null, enabled },
  );
  const takeOver = useEffectEvent((notes: Notes) => actions.success(notes));
  useEffect(() => {
    if (initialNotes) takeOver(initialNotes); // colleagues write, too
  }, [initialNotes]);
  const reading = useReading();
  const reload = () => {
    reading.begin();
    if (enabled) void refresh();
    else setIsReloaded(true);
  };
  useReread(getNotesThing(slug), reading, reload);
  return {
    // Whoever tries again sees that something happens.
    req: { data: req.data && sortNotes(req.data), error: req.loading ? null : req.error },
    reload,
    removeNote: ({ id }: ProfileAdminNote) => {
      reading.begin(); // nothing else is new
      actions.success((notes) => notes?.filter((note) => note.id !== id));
    },
    fail: actions.fail,
  };
}

const sortNotes = (notes: Notes): Notes => [...notes].sort((a, b) => b.dateCreated - a.dateCreated);
