import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { useFetcher } from '@/core/requests/useFetcher';
import { useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { getViewerProfile, isLoggedIn, type Session } from '@/core/session/session';
import { useSession } from '@/core/session/SessionProvider';
import { isValidEmail } from '@/core/texts/strings';
import { t } from '@/core/texts/translations';
import { fetchProfileAccount } from '@/domain/profile/profileApi';
import { useRoute } from '@/navigation/useRouteParams';
import { Field } from '@/ui/controls/Field';
import { Input } from '@/ui/controls/Input';
import { RadioSelect } from '@/ui/controls/RadioSelect';
import { Textarea } from '@/ui/controls/Textarea';
import { useUnsavedChangesPrompt } from '@/ui/controls/useUnsavedChangesPrompt';
import { FormModal } from '@/ui/dialogs/FormModal';
import { Text } from '@/ui/theme/Text';
import { useTheme } from '@/ui/theme/themes';

import { getReportReasons, needsContactEmail, REPORT_TEXTS, type ReportContent } from './reportContent';
import type { Reporter } from './reporter';
import { sendReport } from './sendReport';

interface ReportContentModalProps {
  readonly content: ReportContent;
  /** Stands above the fields. */
  readonly description?: ReactNode;
  readonly onSubmit: () => void;
  readonly onClose: () => void;
}

interface ReportValues {
  readonly reportType?: string;
  readonly reportText?: string | null;
  readonly fullName?: string | null;
  readonly email?: string | null;
}

/** Asks what is wrong with something, and tells the people who look after it. */
export function ReportContentModal(props: ReportContentModalProps) {
  const { content, description, onSubmit, onClose } = props;
  const apiClient = useApiClient();
  const route = useRoute();
  const session = useSession();
  const { colors } = useTheme();
  const { email } = useProfileContactEmail(getViewerProfile(session)?.slug ?? null);
  const [submitState, send] = useSubmitRequest();
  const [isDirty, setIsDirty] = useUnsavedChangesPrompt(false);
  const { title, question } = REPORT_TEXTS[content.type];

  async function getReporter(values: ReportValues): Promise<Reporter> {
    if (!isLoggedIn(session)) return { email: values.email ?? '', fullName: values.fullName ?? '' };
    const { id, slug, fullName } = session.profile;
    const isKnown = email !== null || !needsContactEmail(content);
    // Whoever is quicker than their account waits for it.
    return { profileId: id, email: isKnown ? email : await fetchContactEmail(apiClient, { slug }), fullName };
  }

  const submit = async (values: ReportValues) => {
    const { reportType } = values;
    const reportText = values.reportText === null ? '' : values.reportText; // emptied, not left alone
    const marks = getMarks(values, session);
    if (marks || !reportType) return marks;

    const error = await send(async () => {
      const reporter = await getReporter(values);
      await sendReport(apiClient, { content, reportType, reportText, reporter, route });
    });
    if (error) return error;
    onSubmit();
    setIsDirty(false);
    return undefined;
  };

  return (
    <FormModal<ReportValues>
      isDirty={isDirty}
      onChange={() => setIsDirty(true)}
      onClose={onClose}
      onSubmit={submit}
      submitLabel={t('report')}
      submitState={submitState}
      title={t(title)}
    >
      {typeof description === 'string' ? (
        <Text color={colors.muted} style={styles.description}>
          {description}
        </Text>
      ) : (
        description
      )}
      {isLoggedIn(session) ? null : (
        <>
          <Field label={t('yourFullName')}>
            <Input
              autoCapitalize="words"
              autoCorrect={false}
              name="fullName"
              placeholder={t('enterYourFullName')}
              textContentType="name"
            />
          </Field>
          <Field label={t('email')}>
            <Input name="email" placeholder={t('enterYourEmail')} type="email" />
          </Field>
        </>
      )}
      <Field label={t(question)}>
        <RadioSelect
          name="reportType"
          options={getReportReasons(content).map(({ label, value }) => ({ label: t(label), value }))}
          wrapOption
        />
      </Field>
      <Field label={t('reportProvideAnyAdditionalDetails')}>
        <Textarea name="reportText" />
      </Field>
    </FormModal>
  );
}

/** The fields that keep the report from being sent. */
function getMarks({ reportType, fullName, email }: ReportValues, session: Session) {
  const marks = {
    ...(!reportType && { reportType: true }),
    ...(!isLoggedIn(session) && getReporterMarks(fullName, email)),
  };
  return Object.keys(marks).length > 0 ? marks : undefined;
}

function getReporterMarks(fullName: string | null | undefined, email: string | null | undefined) {
  if (!fullName || !email) return { fullName: true, email: true };
  return isValidEmail(email) ? null : { email: true };
}

/** Where a member gets answers from support. */
export function useProfileContactEmail(slug: string | null) {
  const { req } = useFetcher(fetchContactEmail, { slug });
  return { email: req.data, loading: req.loading, error: req.error };
}

async function fetchContactEmail(
  apiClient: ApiClient,
  { slug }: { readonly slug: string | null },
): Promise<string | null> {
  if (!slug) return null;
  const { account } = await fetchProfileAccount(apiClient, { slug });
  return account?.email ?? null;
}

const styles = StyleSheet.create({ description: { marginBottom: 20 } });
