import { fireEvent, screen } from '@testing-library/react';
import { useState } from 'react';

import type { Submission } from '@/domain/submissions/submission';
import { restoreSubmissionInfo } from '@/domain/submissions/submissionInfoSaves';
import type { Work } from '@/domain/works/work';
import type { EditableWorkSetItem } from '@/features/add-work/set/workSet';

import { wait } from '../../../../../test/drag';
import { createDelayedAnswer } from '../../../../../test/PretendApi';
import { renderInApp } from '../../../../../test/renderInApp';
import { createSubmission, serveSubmission } from '../../../../../test/submissions';
import { createCredit, createWork } from '../../../../../test/works';
import { followSubmissionInfo, getInitialEditableSubmissionInfo } from './editableSubmissionInfo';
import { SubmitSubmissionInfoSection } from './SubmitSubmissionInfoSection';

const SAVE = 'POST /v2/submissions/77/update-info';
const nothing = { title: '', description: '', optOutUpsells: false };

function Screen({ submission }: { readonly submission: Submission }) {
  const [info, setInfo] = useState(() => getInitialEditableSubmissionInfo(submission));
  return (
    <>
      <output>{info.title}</output>
      <SubmitSubmissionInfoSection
        editableInfo={info}
        onChangeEditableInfo={setInfo}
        submission={submission}
      />
    </>
  );
}

function open(changes: Partial<Submission> = {}) {
  vi.useFakeTimers();
  const submission = createSubmission(changes);
  void restoreSubmissionInfo(submission);
  const apiClient = serveSubmission(submission);
  const view = renderInApp(<Screen submission={submission} />, { apiClient });
  return { apiClient, ...view, getSaved: () => apiClient.received(SAVE) };
}

const type = (label: string, value: string) =>
  fireEvent.change(screen.getByLabelText(label), { target: { value } });
const press = (name: RegExp, role = 'radio') => fireEvent.click(screen.getByRole(role, { name }));

test('texts are saved a second after the last key, and the rest at once', async () => {
  const { getSaved } = open();
  type('Title', 'Sa');
  await wait(900);
  type('Title', 'Salt');
  await wait(900);
  expect([getSaved(), screen.getByRole('status').textContent]).toEqual([[], '']);
  await wait(200);
  expect([getSaved(), screen.getByRole('status').textContent]).toEqual([
    [{ ...nothing, title: 'Salt' }],
    'Salt',
  ]);

  press(/^No offers/);
  press(/^No offers/);
  await wait(0);
  expect(getSaved().slice(1)).toEqual([{ title: 'Salt', description: '', optOutUpsells: true }]);
});

test('the last words before the screen goes away are saved', async () => {
  const { getSaved, unmount } = open();
  type('Title', 'Salt');
  type('Submission Statement', 'About the sea');
  unmount();
  await wait(0);
  expect(getSaved().at(-1)).toEqual({ ...nothing, title: 'Salt', description: 'About the sea' });
});

test('only the outcome of the latest save shows', async () => {
  const first = createDelayedAnswer();
  const { apiClient, getSaved } = open();
  apiClient.on(SAVE, first.answer);
  type('Title', 'Salt');
  await wait(1000);
  type('Title', 'Sea');
  await wait(1000);
  apiClient.on(SAVE, new Error('offline'));
  first.resolve({});
  await wait(0);
  expect(screen.getByRole('alert')).toBeTruthy();

  apiClient.on(SAVE, {});
  press(/Retry/, 'button');
  await wait(0);
  expect(screen.queryByRole('alert')).toBeNull();
  expect(getSaved().at(-1)).toEqual({ ...nothing, title: 'Sea' });
});

test('offers for a submission that was sent can only be agreed to, after a question', async () => {
  const { getSaved } = open({ status: 'submitted', optOutUpsells: true });
  press(/may send me offers/);
  await wait(500);
  press(/Cancel/, 'button');
  await wait(500);
  expect(getSaved()).toEqual([]);
  press(/may send me offers/);
  await wait(500);
  press(/Agree/, 'button');
  await wait(0);
  expect(getSaved()).toEqual([nothing]);
});

const own = (copyrightHolder: boolean, more = {}) =>
  createWork({ credits: [createCredit({ copyrightHolder, ...more })] });
const submit = (works: readonly Work[]) =>
  createSubmission({
    workEntries: works.map((work, order) => ({
      id: order,
      order,
      work,
      exclusivityTaken: false,
      deletedDate: null,
    })),
  });

test.each([
  { name: 'no works', works: [], declared: false },
  { name: 'own works', works: [own(true), own(true)], declared: true },
  { name: 'one of somebody else', works: [own(true), own(false)], declared: false },
  { name: 'a credit that was only suggested', works: [own(true, { status: 'suggested' })], declared: false },
])('the declaration begins with what the credits say: $name', ({ works, declared }) => {
  expect(getInitialEditableSubmissionInfo(submit(works)).copyrightDeclared).toBe(declared);
});

const added = { ...own(false), id: 9 };
test.each([
  { what: 'follows credits that were changed elsewhere', before: false, latest: [own(true)], after: true },
  { what: 'stays where the member knows better', before: true, latest: [own(false)], after: true },
  { what: 'stays when photos are added here', before: false, latest: [own(false), added], after: false },
  { what: 'stays made then, too', said: true, before: true, latest: [own(true), added], after: true },
])('the declaration $what', ({ said = false, before, latest, after }) => {
  const shownItems = [
    { tempWork: { _source: { type: 'initialCollection' } }, work: own(said) },
    { tempWork: { _source: { type: 'file' } }, work: added },
  ] as EditableWorkSetItem[];
  const info = { ...nothing, copyrightDeclared: before };
  expect(followSubmissionInfo(info, submit(latest), shownItems).copyrightDeclared).toBe(after);
});
