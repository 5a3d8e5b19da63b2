import type { ApiClient } from '@/core/api/ApiClient';
import { canProfileFollow } from '@/domain/profile/permissions';
import { fetchProfileDetail } from '@/domain/profile/profileApi';
import { followProfile } from '@/domain/profile/profileNetworkApi';

/** Who comes by an invite follows its sender from then on. Nobody waits for that, or needs to know when it fails. */
export async function followInviteSender(apiClient: ApiClient, slug: string): Promise<void> {
  try {
    const sender = await fetchProfileDetail({ apiClient, slug });
    if (sender.followed || (sender.collabed && canProfileFollow(sender))) return;
  } catch (error) {
    console.log('Error fetching profile detail', error);
    return;
  }
  await followProfile({ apiClient, slug }).catch((error: unknown) =>
    console.log('Error following profile', error),
  );
}
