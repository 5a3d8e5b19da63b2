import { registerRoot } from '@/platform/root';

import { GalleryApp } from './GalleryApp';

registerRoot(GalleryApp);
