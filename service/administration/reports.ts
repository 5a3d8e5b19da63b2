import type { ProfileReport } from '@/admin/profiles/info/adminModeProfileInfo';

import type { Db } from '../db';
import { members } from '../profile/members';
import type { Call } from '../server/call';

const DAY = 86_400_000;

interface StoredReport extends ProfileReport {
  readonly profileId: number;
}

/** What members told us of each other. */
export function reports(db: Db): StoredReport[] {
  const profileId = db.get(members).bySlug('mirelapetrosian')?.id ?? 0;
  return [
    {
      id: 1,
      profileId,
      dateReported: db.startedAt - 210 * DAY,
      reportType: 'They are violating my copyright',
      reportText: 'The third picture of the sea series is mine. She has taken it down since.',
    },
    {
      id: 2,
      profileId,
      dateReported: db.startedAt - 30 * DAY,
      reportType: 'They are not who they claim to be',
      reportText: null,
    },
  ];
}

export function keepReport(call: Call, profileId: number) {
  const all = call.db.get(reports);
  const [reportType, reportText] = [call.bodyText('reportType') ?? '', call.bodyText('reportText')];
  all.push({ id: all.length + 1, profileId, dateReported: Date.now(), reportType, reportText });
}
