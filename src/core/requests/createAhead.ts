import isDeepEqual from 'fast-deep-equal';

/** Later, somebody else may be using the app, or the service may know more. */
const FRESH_MS = 10_000;

interface Held<TQuestion, TAnswer> {
  readonly question: TQuestion;
  readonly answer: Promise<TAnswer>;
  readonly askedAt: number;
  arrived?: { readonly answer: TAnswer };
}

/**
 * Holds an answer that was asked for before the view that needs it could ask: the phone waits for the service and draws
 * at the same time.
 */
export function createAhead<TQuestion, TAnswer>() {
  let held: Held<TQuestion, TAnswer> | null = null;

  const find = (question: TQuestion) => {
    const isFresh = held !== null && Date.now() - held.askedAt < FRESH_MS;
    return isFresh && isDeepEqual(held!.question, question) ? held : null;
  };

  return {
    /** Asks, unless the answer to this very question is held already. */
    ask(question: TQuestion, ask: () => Promise<TAnswer>) {
      if (find(question)) return;
      const asked: Held<TQuestion, TAnswer> = { question, answer: ask(), askedAt: Date.now() };
      held = asked;
      asked.answer.then(
        (answer) => (asked.arrived = { answer }),
        () => {
          // A failure is as good as no answer: whoever needs one asks again.
          if (held === asked) held = null;
        },
      );
    },
    /** Gives the answer to this very question, once. */
    take(question: TQuestion): Promise<TAnswer> | null {
      const answer = find(question)?.answer ?? null;
      held = null;
      return answer;
    },
    /** Gives the answer, once, if it is here by now: the view that needs it shows it in its first picture. */
    takeArrived(question: TQuestion): TAnswer | null {
      const arrived = find(question)?.arrived;
      if (!arrived) return null;
      held = null;
      return arrived.answer;
    },
    forget() {
      held = null;
    },
  };
}
