import type { ComponentType } from 'react';

import { InvariantError } from '@/core/errors';

import { MostPopular } from './MostPopular';
import { StaffSelections } from './StaffSelections';
import { StuffILove } from './StuffILove';

export interface WordMarkProps {
  readonly width: number;
  readonly height: number;
}

const WORD_MARKS: Readonly<Record<string, ComponentType<WordMarkProps>>> = {
  'most-popular': MostPopular,
  'staff-selections': StaffSelections,
  loved: StuffILove,
};

/** A list's name as a drawing. */
export function WorkListGraphic({ id }: { readonly id: string }) {
  const WordMark = Object.hasOwn(WORD_MARKS, id) ? WORD_MARKS[id] : null;
  if (!WordMark) throw new InvariantError(`No graphic for list id: ${id}`);
  return <WordMark height={100} width={250} />;
}
