import type { ComponentType } from 'react';

import { Artwork } from './artwork';
import { Attachments } from './attachments';
import { Buttons } from './buttons';
import { Credits } from './credits';
import { Dialogs } from './dialogs';
import { FormPage } from './form';
import { Icons } from './icons';
import { Images } from './images';
import { Inputs } from './inputs';
import { Loading } from './loading';
import { OpenedWorks } from './openedWorks';
import { People } from './people';
import { Pickers } from './pickers';
import { Pills } from './pills';
import { Selects } from './selects';
import { Sheets } from './sheets';
import { Texts } from './texts';
import { Toasts } from './toasts';
import { Uploads } from './uploads';
import { Works } from './works';

interface Family {
  /** What the page's address ends in. */
  readonly path: string;
  readonly title: string;
  readonly View: ComponentType;
}

export const families: readonly Family[] = [
  { path: 'buttons', title: 'Buttons', View: Buttons },
  { path: 'inputs', title: 'Inputs', View: Inputs },
  { path: 'selects', title: 'Selects', View: Selects },
  { path: 'pickers', title: 'Pickers', View: Pickers },
  { path: 'pills', title: 'Pills and switches', View: Pills },
  { path: 'form', title: 'A form', View: FormPage },
  { path: 'sheets', title: 'Sheets', View: Sheets },
  { path: 'dialogs', title: 'Dialogs', View: Dialogs },
  { path: 'toasts', title: 'Toasts', View: Toasts },
  { path: 'icons', title: 'Icons', View: Icons },
  { path: 'images', title: 'Images', View: Images },
  { path: 'artwork', title: 'Artwork', View: Artwork },
  { path: 'attachments', title: 'Attachments', View: Attachments },
  { path: 'uploads', title: 'Uploads', View: Uploads },
  { path: 'people', title: 'People', View: People },
  { path: 'works', title: 'Works and genres', View: Works },
  { path: 'credits', title: 'Credits', View: Credits },
  { path: 'opened-works', title: 'Opened works', View: OpenedWorks },
  { path: 'texts', title: 'Texts', View: Texts },
  { path: 'loading', title: 'Loading and progress', View: Loading },
];
