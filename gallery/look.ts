import { createContext, use } from 'react';
import { Dimensions } from 'react-native';

import type { ThemeType } from '@/ui/theme/themes';

/** How the gallery shows its examples. The page's address holds it, so that a reload changes nothing. */
export interface GalleryLook {
  readonly theme: ThemeType;
  /** Grows texts as far as the phone's setting may. */
  readonly hasLargeText: boolean;
}

interface LookContext extends GalleryLook {
  readonly setLook: (look: GalleryLook) => void;
}

export const LookProvider = createContext<LookContext | null>(null);

export function useLook(): LookContext {
  const look = use(LookProvider);
  if (!look) throw new Error('The gallery has no look');
  return look;
}

export function readAddress(): GalleryLook & { readonly family: string } {
  const { pathname, searchParams } = new URL(window.location.href);
  return {
    family: pathname.slice(1),
    theme: searchParams.get('theme') === 'light' ? 'light' : 'dark',
    hasLargeText: searchParams.get('text') === 'large',
  };
}

export function showLook({ theme, hasLargeText }: GalleryLook, family: string) {
  const query = new URLSearchParams({ theme, ...(hasLargeText && { text: 'large' }) });
  window.history.replaceState(null, '', `/${family}?${query}`);
}

/** Does what the phone's setting for the size of texts does; browsers know it on phones only. */
export function growTexts(scale: number) {
  if (typeof document !== 'undefined')
    document.documentElement.style.setProperty('text-size-adjust', `${scale * 100}%`);
  Object.assign(Dimensions.get('window'), { fontScale: scale });
}
