import { type ReactNode, useState } from 'react';

import type { SubmissionCategory } from '@/domain/calls/submissionCategory';
import { CallsForWorkModal } from '@/features/calls/list/CallsForWorkModal';

import { useOrgCallsFetcher } from './useOrgCallsFetcher';

interface CallsForWorkModalOptions {
  readonly groupId: string;
  readonly refreshKey?: string | null;
}

/** All calls of one publisher in a sheet, and what opens it for the publisher of a call. The caller draws the sheet. */
export function useCallsForWorkModal({
  groupId,
  refreshKey,
}: CallsForWorkModalOptions): [ReactNode, (call: SubmissionCategory) => void] {
  const [org, setOrg] = useState<SubmissionCategory['owner'] | null>(null);
  const modal = org ? (
    <OrgCallsModal groupId={groupId} onClose={() => setOrg(null)} org={org} refreshKey={refreshKey} />
  ) : null;
  return [modal, ({ owner }) => setOrg(owner)];
}

interface OrgCallsModalProps extends CallsForWorkModalOptions {
  readonly org: SubmissionCategory['owner'];
  readonly onClose: () => void;
}

function OrgCallsModal({ org, groupId, refreshKey, onClose }: OrgCallsModalProps) {
  const { req, refresh } = useOrgCallsFetcher({ slug: org.slug, refreshKey });
  return <CallsForWorkModal groupId={groupId} onClose={onClose} org={org} req={{ ...req, refresh }} />;
}
