import isDeepEqual from 'fast-deep-equal';

/** Later, somebody else may be using the app, or the service may know more. */
const FRESH_MS = 10_000;

/**
 * Holds an answer that was asked for before the view that needs it could ask: the phone waits for the service and draws
 * at the same time.
 */
export function createAhead<TQuestion, TAnswer>() {
  let held: { question: TQuestion; answer: Promise<TAnswer>; askedAt: number } | null = null;

  const find = (question: TQuestion) => {
    const isFresh = held !== null && Date.now() - held.askedAt < FRESH_MS;
    return isFresh && isDeepEqual(held!.question, question) ? held!.answer : null;
  };

  return {
    /** Asks, unless the answer to this very question is held already. */
    ask(question: TQuestion, ask: () => Promise<TAnswer>) {
      if (find(question)) return;
      const answer = ask();
      held = { question, answer, askedAt: Date.now() };
      // A failure is as good as no answer: whoever needs one asks again.
      answer.catch(() => {
        if (held?.answer === answer) held = null;
      });
    },
    /** Gives the answer to this very question, once. */
    take(question: TQuestion): Promise<TAnswer> | null {
      const answer = find(question);
      held = null;
      return answer;
    },
    forget() {
      held = null;
    },
  };
}
