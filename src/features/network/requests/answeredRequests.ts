/** How many invitations stand in the box at a time. */
export const SHOWN_REQUESTS = 3;

interface RequestRows {
  /** In their order on the screen. */
  readonly visible: readonly number[];
  /** Accepted or declined, here or before. */
  readonly answered: ReadonlySet<number>;
  /** Answered in this box. */
  readonly answeredHere: ReadonlySet<number>;
  readonly last: number | null;
}

export function startRequestRows(ids: readonly number[], answered: ReadonlySet<number>): RequestRows {
  const waiting = ids.filter((id) => !answered.has(id));
  return { visible: waiting.slice(0, SHOWN_REQUESTS), answered, answeredHere: new Set(), last: null };
}

interface Answer {
  readonly id: number;
  readonly isAnswered: boolean;
}

/** An answer stays in view until the next one is given; then somebody new takes its place. */
export function markRequest(
  rows: RequestRows,
  { id, isAnswered }: Answer,
  ids: readonly number[],
): RequestRows {
  const answered = change(rows.answered, id, isAnswered);
  let { visible } = rows;
  if (isAnswered && id !== rows.last) {
    for (const old of rows.visible.filter((one) => rows.answered.has(one))) {
      const next = ids.find((one) => !answered.has(one) && one !== id && !visible.includes(one));
      if (next !== undefined) visible = visible.map((one) => (one === old ? next : one));
    }
  }
  return { visible, answered, answeredHere: change(rows.answeredHere, id, isAnswered), last: id };
}

function change(ids: ReadonlySet<number>, id: number, isIn: boolean): ReadonlySet<number> {
  const changed = new Set(ids);
  if (isIn) changed.add(id);
  else changed.delete(id);
  return changed;
}
