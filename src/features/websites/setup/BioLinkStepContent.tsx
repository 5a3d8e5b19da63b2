import { Spinner2 } from '@/ui/controls/Spinner2';

import { PageStepContent, type PageStepProps } from './PageStepContent';

const INTRO_MS = 200;

/** Shows the member their page of links; the wizard ends here. */
export function BioLinkStepContent(props: PageStepProps) {
  return (
    <PageStepContent {...props} intro={<Spinner2 timeout={INTRO_MS} />} introMs={INTRO_MS} page="links" />
  );
}
