import type { Profile } from '@/domain/profile/profile';
import type { ProfileAdminNote } from '@/domain/profile/staffProfileApi';

import { ProfileAdminNotes } from '../notes/ProfileAdminNotes';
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
