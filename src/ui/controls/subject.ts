import { createContext, use } from 'react';

/** What the controls within are about, where others like them stand beside: "Photo 2", a person's name. */
export const SubjectContext = createContext('');

/** Tells controls from those of the next subject, for whoever hears them one after the other. */
export function useSubjectLabels(): (label: string) => string {
  const subject = use(SubjectContext);
  return (label) => (subject ? `${label}, ${subject}` : label);
}
