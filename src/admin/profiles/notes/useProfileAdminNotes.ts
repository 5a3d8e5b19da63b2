import { useEffect, useEffectEvent, useState } from 'react';

import type { ApiClient } from '@/core/api/ApiClient';
import { useFetcher } from '@/core/requests/useFetcher';
import { useReading, useReread } from '@/core/requests/useReread';
import type { ProfileSlug } from '@/domain/profile/profile';
import { fetchProfileAdminNotes, type ProfileAdminNote } from '@/domain/profile/staffProfileApi';

import { getNotesThing } from './addNoteOnce';

type Notes = readonly ProfileAdminNote[];

/** The notes on a profile, the newest first. Those that the caller has are not asked for again, and replace older ones. */
export function useProfileAdminNotes({ slug }: ProfileSlug, initialNotes: Notes | undefined) {
  const [reloads, setReloads] = useState(0);
  const { req, actions } = useFetcher<Subject, Notes>(
    fetchNotes,
    { slug, reloads },
    { initialData: initialNotes ?? null, enabled: !initialNotes || reloads > 0 },
  );
  const takeOver = useEffectEvent((notes: Notes) => actions.success(notes));
  useEffect(() => {
    if (initialNotes) takeOver(initialNotes); // colleagues write, too
  }, [initialNotes]);
  const reading = useReading();
  const reload = () => {
    reading.begin();
    setReloads((count) => count + 1);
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

interface Subject extends ProfileSlug {
  readonly reloads: number;
}

const fetchNotes = (apiClient: ApiClient, { slug }: Subject) => fetchProfileAdminNotes(apiClient, { slug });

const sortNotes = (notes: Notes): Notes => [...notes].sort((a, b) => b.dateCreated - a.dateCreated);
