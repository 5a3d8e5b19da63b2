import type { SubmissionCategory } from '@/domain/calls/submissionCategory';

import { CallForWorkCard } from './CallForWorkCard';

interface OrgCallCardProps {
  readonly call: SubmissionCategory;
  readonly groupId?: string | null;
}

/** A call among others of the same organisation, whose logo stands nearby. */
export function OrgCallCard({ call, groupId }: OrgCallCardProps) {
  return (
    <CallForWorkCard
      aspectRatio={2.5}
      category={call}
      groupId={groupId}
      infoSize={12}
      showGenre
      showLogo={false}
      showMedium
      showOnlyOnPelgra
      showTitle
      titleSize={14}
    />
  );
}
