import type { Profile } from '@/features/profile/profile';

import { ProfileAdminNotes } from '../notes/ProfileAdminNotes';
import type { ProfileAdminNote } from '../staffProfileApi';
import { AdminPanel } from './AdminPanel';

interface ProfileNotesDisplayProps {
  readonly profile: Profile;
  readonly notes: readonly ProfileAdminNote[];
}

export function ProfileNotesDisplay({ profile, notes }: ProfileNotesDisplayProps) {
  return (
    <AdminPanel>
      <ProfileAdminNotes notes={notes} profile={profile} />
    </AdminPanel>
  );
}
