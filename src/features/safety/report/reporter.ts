import type { RouteProp } from '@react-navigation/native';

export interface LoggedInReporter {
  readonly profileId: number;
  /** Null while it is not known. */
  readonly email: string | null;
  readonly fullName: string;
}

export type Reporter = LoggedInReporter | { readonly email: string; readonly fullName: string };

export function isLoggedInReporter(reporter: Reporter): reporter is LoggedInReporter {
  return 'profileId' in reporter;
}

/** How an e-mail calls who reports. */
export function describeReporter(reporter: Reporter): string {
  const { fullName, email } = reporter;
  return isLoggedInReporter(reporter)
    ? `a member ${fullName} with id ${reporter.profileId}.`
    : `an external user with email: ${email} and name: ${fullName}`;
}

export interface ReportDetails {
  readonly reportType: string;
  readonly reportText?: string | null;
  readonly reporter: Reporter;
  /** The screen that the member reports from. */
  readonly route: Pick<RouteProp<Record<string, object | undefined>>, 'key' | 'name' | 'params'>;
}

/** What only members can report. */
export type MemberReport = Pick<ReportDetails, 'reportType' | 'reportText'> & {
  readonly reporter: LoggedInReporter;
};
