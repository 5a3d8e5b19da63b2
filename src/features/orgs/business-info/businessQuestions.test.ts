import type { Profile } from '@/domain/profile/profile';

import { getBusinessQuestions } from './businessQuestions';

test.each<[Profile['organizationAccountType'], string, string]>([
  ['agency', 'Modeling Agency', 'yearsInBusiness numEmployees rosterSize additionalInfo'],
  ['agency', 'PR Agency', 'yearsInBusiness numEmployees additionalInfo'],
  ['brand', 'Fashion Brand', 'yearsInBusiness marketingBudget numEmployees additionalInfo'],
  ['business', 'Showroom', 'yearsInBusiness marketingBudget numEmployees additionalInfo'],
  ['business', 'Photography Studio', 'yearsInBusiness numEmployees additionalInfo'],
  [null, 'Showroom', 'yearsInBusiness numEmployees additionalInfo'],
])('%s, %s: %s', (organizationAccountType, defaultSpecialtyName, names) => {
  const questions = getBusinessQuestions({ organizationAccountType, defaultSpecialtyName });
  expect(questions.map(({ name }) => name).join(' ')).toBe(names);
});
