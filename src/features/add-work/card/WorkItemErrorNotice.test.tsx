import { fireEvent, screen } from '@testing-library/react';

import { ana, createSession } from '../../../../test/members';
import { renderInApp } from '../../../../test/renderInApp';
import { createCredit, createWork } from '../../../../test/works';
import { renderPortfolioWorkError } from '../add/PortfolioWorkError';
import { AddWorkError, type AddWorkErrorCode } from '../set/AddWorkError';
import { type WorkSetFrame, WorkSetFrameContext } from '../set/EditableWorkSetContext';
import { AddPortfolioWorkError } from '../set/portfolioRules';
import { createTempWorkFromSyncedWork } from '../set/tempWork';
import type { FailedWorkItem, TempWork } from '../set/workSet';
import { WorkItemErrorNotice } from './WorkItemErrorNotice';

const bo = { ...ana, id: 8, slug: 'bo' };
const othersWork = createWork({ credits: [createCredit({ creditedProfile: bo })] });

interface Failure extends Partial<Pick<FailedWorkItem, 'work'>> {
  readonly errorCode: AddWorkErrorCode;
  readonly rootCause?: Error;
  readonly forProfile?: typeof ana;
  readonly fileInfo?: TempWork['_fileInfo'];
}

function show({ errorCode, rootCause, work = null, forProfile = ana, fileInfo = null }: Failure) {
  const tempWork = createTempWorkFromSyncedWork({ work: othersWork, forProfile, uploader: ana });
  const item: FailedWorkItem = {
    id: 1,
    order: 0,
    status: 'failed',
    error: new AddWorkError(errorCode, rootCause),
    work,
    collectionEntry: null,
    tempWork: { ...tempWork, _fileInfo: fileInfo },
  };
  const workSet = {
    forProfile,
    editorSession: createSession(),
    canRemoveWorkItems: true,
    addSelfCredit: vi.fn(() => new Promise<void>(() => {})),
  };
  renderInApp(
    <WorkSetFrameContext value={workSet as Partial<WorkSetFrame> as WorkSetFrame}>
      <WorkItemErrorNotice item={item} renderError={renderPortfolioWorkError} />
    </WorkSetFrameContext>,
  );
  return workSet;
}

const getButtons = () => screen.getAllByRole('button').map(({ textContent }) => textContent);

test.each<Failure & { readonly offers: string[] }>([
  { errorCode: 'uploadFailed', offers: ['Retry'] },
  { errorCode: 'uploadFailed', work: othersWork, offers: [] }, // it arrived, and was refused
  { errorCode: 'syncFailed', work: othersWork, offers: ['Retry'] },
  { errorCode: 'deleted', work: othersWork, offers: ['Bring photo back'] },
  { errorCode: 'canEditNoCredit', work: othersWork, offers: ['Add credit'] },
  { errorCode: 'imageTooSmall', offers: [] },
  { errorCode: 'somethingNew' as AddWorkErrorCode, offers: [] },
  {
    errorCode: 'validationFailed',
    rootCause: new AddPortfolioWorkError('creditedCannotPost'),
    offers: ['Contact Support'],
  },
])('a photo with the error $errorCode offers $offers', ({ offers, ...failure }) => {
  show(failure);
  expect(getButtons()).toEqual([...offers, 'Remove photo']);
});

const fileInfo = { crc32: 5, size: 6 } as unknown as TempWork['_fileInfo'];

test.each([
  { who: 'a photographer with the file', fileInfo, button: 'Claim credit', status: 'approved' },
  { who: 'a photographer without it', fileInfo: null, button: 'Claim credit', status: 'suggested' },
  {
    who: 'a model with the file',
    fileInfo,
    forProfile: { ...ana, defaultSpecialtyName: 'Model' },
    button: 'Request credit',
    status: 'suggested',
  },
])('$who who holds the copyright gets an $status credit', ({ button, status, who: _who, ...failure }) => {
  const { addSelfCredit } = show({ errorCode: 'addedByOther', work: othersWork, ...failure });
  fireEvent.click(screen.getByRole('checkbox'));
  fireEvent.click(screen.getByText(button));
  const info = { copyrightHolder: true, status, fileInfo: failure.fileInfo };
  expect(addSelfCredit).toHaveBeenCalledWith(expect.anything(), info);
});

test('who took their name off a photo of theirs gets it back, since they have its file', () => {
  const { addSelfCredit } = show({ errorCode: 'canEditNoCredit', work: othersWork, fileInfo });
  fireEvent.click(screen.getByText('Add credit'));
  const info = { copyrightHolder: false, status: 'approved', fileInfo };
  expect(addSelfCredit).toHaveBeenCalledWith(expect.anything(), info);
});

test('a request that was sent can only be withdrawn', () => {
  const credits = [...othersWork.credits, createCredit({ id: 2, status: 'suggested' })];
  show({ errorCode: 'addedByOther', work: { ...othersWork, credits } });
  expect(getButtons()).toEqual(['Withdraw request', 'Remove photo']);
});
