import type { Profile } from '@/domain/profile/profile';

import { businessKinds, findBusinessKind } from './businessKinds';

/** Stands for a kind of business at the head of a page. */
export function BusinessDrawing({ org }: { readonly org: Profile }) {
  const { organizationAccountType, defaultSpecialtyName } = org;
  const kind = findBusinessKind(organizationAccountType, defaultSpecialtyName) ?? businessKinds[4];
  return <kind.Icon color={kind.color} size={100} weight="duotone" />;
}
