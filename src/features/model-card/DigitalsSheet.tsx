import { type ReactNode, useState } from 'react';

import type { Profile, ProfileDetail } from '@/domain/profile/profile';
import { ThemeProvider, type ThemeType, useTheme } from '@/ui/theme/themes';

import { DIGITALS_EDITORS, type DigitalsEditor } from './digitalStrip';
import { ModelDigitalsEditorModal } from './ModelDigitalsEditorModal';

interface DigitalsSheetProps {
  /** The model. */
  readonly profile: Profile;
  readonly detail: ProfileDetail | null;
  /** The page's by default. */
  readonly theme?: ThemeType;
  readonly onRefresh: () => unknown;
  /** Gets what opens the sheet. */
  readonly children: (onEditDigitals: (editor: DigitalsEditor) => void) => ReactNode;
}

interface OpenSheet {
  readonly editor: DigitalsEditor;
  /** The page may change its own meanwhile. */
  readonly theme: ThemeType;
}

/**
 * Holds the sheet for digitals beside the view that opens it: with the first digital, or without the last one, another view
 * can take its place while the member goes on.
 */
export function DigitalsSheet({ profile, detail, onRefresh, children, ...props }: DigitalsSheetProps) {
  const { theme: pageTheme } = useTheme();
  const { theme = pageTheme } = props;
  const [open, setOpen] = useState<OpenSheet | null>(null);
  return (
    <>
      {children((editor) => setOpen({ editor, theme }))}
      {open && detail ? (
        <ThemeProvider type={open.theme}>
          <ModelDigitalsEditorModal
            {...DIGITALS_EDITORS[open.editor]}
            detail={detail}
            onClose={() => {
              setOpen(null);
              onRefresh();
            }}
            profile={profile}
          />
        </ThemeProvider>
      ) : null}
    </>
  );
}
