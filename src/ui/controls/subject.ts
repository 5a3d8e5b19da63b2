import { createContext, use } from 'react';

import { useFieldLabel } from './fieldLabel';

/** What the controls within are about, where others like them stand beside: "Photo 2", a person's name. */
export const SubjectContext = createContext('');

/** Tells controls from those of the next subject, for whoever hears them one after the other. */
export function useSubjectLabels(): (label: string) => string {
  const subject = use(SubjectContext);
  return (label) => (subject ? `${label}, ${subject}` : label);
}

/** Tells an answer from that of the next question: "Any, Open to". */
export function useAnswerLabels(): (answer: string) => string {
  const question = useFieldLabel() ?? '';
  return (answer) =>
    answer.toLowerCase().includes(question.toLowerCase()) ? answer : `${answer}, ${question}`;
}
