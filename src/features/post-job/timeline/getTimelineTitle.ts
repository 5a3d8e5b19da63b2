import type { JobPost } from '@/domain/jobs/jobPost';
import { getSpecialtyPlural, isApprovedSpecialty } from '@/domain/specialties/specialties';

export function getTimelineTitle({
  specialtyName,
  maxAcceptedContracts,
}: Pick<JobPost, 'specialtyName' | 'maxAcceptedContracts'>): string {
  if (maxAcceptedContracts === 1) return `When do you need this ${specialtyName.toLowerCase()} by?`;
  const people = isApprovedSpecialty(specialtyName) ? getSpecialtyPlural(specialtyName) : 'people';
  return `When do you need these ${people.toLowerCase()} by?`;
}
