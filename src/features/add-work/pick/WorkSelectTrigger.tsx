import { type ReactNode, useRef, useState } from 'react';

import { useApiClient } from '@/core/AppContext';
import { distinctBy } from '@/core/lists';
import { LEAVING, useSubmitRequest } from '@/core/requests/useSubmitRequest';
import { t } from '@/core/texts/translations';
import { reportError } from '@/core/tracking/reportError';
import type { Profile } from '@/domain/profile/profile';
import type { ProfileWorkType } from '@/domain/works/profileWorkCollection';
import type { Work } from '@/domain/works/work';
import { usePaginatedFetcher } from '@/ui/lists/usePaginatedFetcher';

import { fetchOfferedWorks } from './fetchOfferedWorks';
import { WorkSelectModal } from './WorkSelectModal';

const PAGE_SIZE = 50;

interface WorkPickerProps {
  /** Whose works are offered. */
  readonly profile: Pick<Profile, 'slug'>;
  readonly worksType: ProfileWorkType;
  /** Those that are chosen elsewhere already. */
  readonly excludeWorkSlugs?: readonly string[];
  readonly onSelect: (works: readonly Work[]) => unknown;
  /** The picker closed, and nothing was chosen. */
  readonly onCancel?: () => void;
}

interface WorkSelectTriggerProps extends WorkPickerProps {
  /** Opens the picker from the start. */
  readonly initialOpen?: boolean;
  /** Draws what opens the picker. */
  readonly children: (open: () => void) => ReactNode;
}

/** Lets the member choose among works that are on the service already. */
export function WorkSelectTrigger({ children, initialOpen = false, ...picker }: WorkSelectTriggerProps) {
  const [isOpen, setIsOpen] = useState(initialOpen);
  return (
    <>
      {children(() => setIsOpen(true))}
      {isOpen ? <WorkPicker {...picker} onClose={() => setIsOpen(false)} /> : null}
    </>
  );
}

/** One opening: nothing is chosen yet, and the works come anew. */
function WorkPicker(props: WorkPickerProps & { readonly onClose: () => void }) {
  const { profile, worksType, excludeWorkSlugs = [], onSelect, onCancel, onClose } = props;
  const apiClient = useApiClient();
  const [chosen, setChosen] = useState<readonly Work[]>([]);
  const [submitState, submit] = useSubmitRequest();
  const hasChosen = useRef(false);
  const isOffered = ({ slug }: Work) => !excludeWorkSlugs.includes(slug);
  const { req, fetchMore } = usePaginatedFetcher<Work>({
    fetchLimit: PAGE_SIZE,
    fetchData: ({ offset, limit }) =>
      fetchOfferedWorks(apiClient, { slug: profile.slug, type: worksType, offset, limit, isOffered }),
  });
  const offered = req.data && distinctBy(req.data.filter(isOffered), ({ id }) => id);

  const toggle = (work: Work) =>
    setChosen((works) => {
      const others = works.filter(({ slug }) => slug !== work.slug);
      return others.length < works.length ? others : [...works, work];
    });

  const select = async () => {
    try {
      await onSelect(chosen);
      hasChosen.current = true;
    } catch (error) {
      reportError(error);
    }
    return LEAVING;
  };

  return (
    <WorkSelectModal
      list={{ req: { ...req, data: offered }, fetchMore }}
      onClose={() => {
        onClose();
        if (!hasChosen.current) onCancel?.();
      }}
      onSelectWork={toggle}
      onSubmit={() => submit(select)}
      selectedWorks={chosen}
      submitLabel={t('addSelectedWorks', { workCount: chosen.length || '' })}
      submitState={submitState}
      title={t('selectWork')}
    />
  );
}
