import isDeepEqual from 'fast-deep-equal';

/** Later, somebody else may be using the app, or the service may know more. */
const FRESH_MS = 10_000;

/**
 * Holds an answer that was asked for before the view that needs it could ask: the phone waits for the service and draws
 * at the same time.
 */
export function createAhead<TQuestion, TAnswer>() {
  let held: { question: TQuestion; answer: Promise<TAnswer>; askedAt: number } | null = null;

  return {
    ask(question: TQuestion, ask: () => Promise<TAnswer>) {
      const answer = ask();
      answer.catch(() => {}); // whoever takes the answer hears of it
      held = { question, answer, askedAt: Date.now() };
    },
    /** Gives the answer to this very question, once. */
    take(question: TQuestion): Promise<TAnswer> | null {
      const found = held;
      held = null;
      const isFresh = found !== null && Date.now() - found.askedAt < FRESH_MS;
      return isFresh && isDeepEqual(found.question, question) ? found.answer : null;
    },
  };
}
