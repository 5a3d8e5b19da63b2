import type { ApiClient } from '@/core/api/ApiClient';
import { useApiClient } from '@/core/AppContext';
import { normalizeError } from '@/core/errors';
import { useFetcher } from '@/core/requests/useFetcher';
import { t } from '@/core/texts/translations';
import { getWorkMetadata, processWorkMetadata } from '@/domain/works/workMetadataApi';
import { showConfirmDialog } from '@/ui/dialogs/alertDialogs';

export interface MetadataOptions {
  /** In percent. */
  readonly minConfidenceLevel: number;
  readonly maxLabels: number;
  /** A fraction. */
  readonly minClassifierProbability: number;
  readonly processExif: boolean;
  readonly overwriteExistingAutoClassifications: boolean;
}

export type MetadataContext = ReturnType<typeof useAdminWorkMetadata>;

/** What the analysis of one work's picture found, and the action that runs it again. */
export function useAdminWorkMetadata(slug: string) {
  const apiClient = useApiClient();
  const { req, actions } = useFetcher(fetchMetadata, { slug });
  // What was found in another work's picture says nothing about this one.
  const workMetadata = req.data?.slug === slug ? req.data.metadata : null;

  /** Runs the analysis again and ends with it, however it ends. */
  const process = async (options: MetadataOptions) => {
    if (workMetadata?.processingStatus === 'processing_complete') {
      const isSure = await showConfirmDialog({
        title: t('areYouSure'),
        message: t('workMetadataAlreadyProcessed'),
        confirmLabel: t('processWorkMetadata'),
      });
      if (!isSure) return;
    }
    actions.start();
    try {
      const metadata = await processWorkMetadata(apiClient, { slug, opts: options });
      actions.success({ slug, metadata });
    } catch (error) {
      actions.fail(normalizeError(error));
    }
  };
  return { workMetadata, loading: req.loading, error: req.loading ? null : req.error, process };
}

async function fetchMetadata(apiClient: ApiClient, { slug }: { readonly slug: string }) {
  return { slug, metadata: await getWorkMetadata(apiClient, { slug }) };
}
