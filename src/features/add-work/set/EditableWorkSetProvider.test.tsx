import { act, render, screen } from '@testing-library/react';
import { Component, type ReactNode, StrictMode, useEffect } from 'react';

import * as tracking from '@/core/tracking/tracking';

import { AppProviders } from '../../../../test/AppProviders';
import { ana, createSession } from '../../../../test/members';
import { PretendApi } from '../../../../test/PretendApi';
import { createWork } from '../../../../test/works';
import type { WorkSetOptions } from './createWorkSet';
import { type EditableWorkSet, useEditableWorkSetContext } from './EditableWorkSetContext';
import { EditableWorkSetProvider } from './EditableWorkSetProvider';
import { validateTempWorkForPortfolio } from './portfolioRules';

class Boundary extends Component<{ readonly children: ReactNode }, { readonly error?: Error }> {
  override state: { readonly error?: Error } = {};
  static getDerivedStateFromError = (error: Error) => ({ error });
  override render() {
    return this.state.error ? this.state.error.message : this.props.children;
  }
}

let workSet: EditableWorkSet;

function Status() {
  const present = useEditableWorkSetContext();
  useEffect(() => {
    workSet = present;
  });
  return present.workItems.map(({ status }) => status).join();
}

const work = createWork({ caption: 'Dawn', credits: [] });
const editing: WorkSetOptions = {
  purpose: 'edit',
  forProfile: ana,
  editorSession: createSession(),
  collabs: [],
  initialCollection: [{ work, entry: { id: 1, order: 1 }, securityInfo: null }],
  validateTempWork: validateTempWorkForPortfolio,
  validateSyncedWork: () => null,
};

const metadata = { processingStatus: 'processing_complete', imageClassifierStatus: 'processing_failed' };

function createApi() {
  return new PretendApi()
    .on('GET /v2/works/w1/get-or-process-metadata', { workMetadata: [metadata] })
    .on('GET /v2/works/w1/metadata-assigned-categories', { workMetadata: [metadata] });
}

function draw(view: ReactNode, apiClient = createApi()) {
  render(
    <AppProviders apiClient={apiClient} session={createSession()}>
      <Boundary>{view}</Boundary>
    </AppProviders>,
  );
  return apiClient;
}

test('a work opens for editing with no request but the look at its picture, also when it is mounted twice', async () => {
  const trackEvent = vi.spyOn(tracking, 'trackEvent');
  const apiClient = draw(
    <StrictMode>
      <EditableWorkSetProvider {...editing}>
        <Status />
      </EditableWorkSetProvider>
    </StrictMode>,
  );
  await screen.findByText('synced');
  await vi.waitFor(() => expect(workSet.workItems[0]).toMatchObject({ workMetadata: metadata }));
  expect(apiClient.requests.map(({ name }) => name).toSorted()).toEqual([
    'GET /v2/works/w1/get-or-process-metadata',
    'GET /v2/works/w1/metadata-assigned-categories',
  ]);
  expect(trackEvent).not.toHaveBeenCalled();
  trackEvent.mockRestore();
});

test('a broken assumption stops the set, a refused credit does not', async () => {
  const apiClient = createApi().on('POST /v2/works/w1/credits', new Error('Refused'));
  vi.spyOn(console, 'error').mockReturnValue();
  draw(
    <EditableWorkSetProvider {...editing}>
      <Status />
    </EditableWorkSetProvider>,
    apiClient,
  );
  await screen.findByText('synced');
  const [item] = workSet.workItems;
  const newCredit = {
    creditedProfile: ana,
    specialtyNames: ['Model'],
    copyrightHolder: false,
    coord: null,
    status: 'approved',
  } as const;
  await expect(workSet.addCredit(item!, newCredit)).rejects.toThrow('Refused');
  expect(screen.getByText('synced')).toBeTruthy();

  expect(workSet.canRemoveWorkItems).toBe(false);
  await act(() => workSet.removeWorkItem(item!));
  await screen.findByText('Missing removeWorkFromCollection in removeWorkItem');
});

test('each photo is counted when it arrives, and when it fails', async () => {
  const trackEvent = vi.spyOn(tracking, 'trackEvent');
  draw(
    <EditableWorkSetProvider
      {...editing}
      addWorkToCollection={({ work: { id }, order }) => ({ id, order })}
      initialCollection={null}
      purpose="portfolio"
    >
      <Status />
    </EditableWorkSetProvider>,
  );
  const small = createWork({ id: 2, width: 10, height: 10 });
  await act(() =>
    workSet.addWorks([
      { type: 'portfolio', work },
      { type: 'portfolio', work: small },
    ]),
  );
  await screen.findByText('synced,failed');
  const common = {
    addWorkDestination: 'portfolio',
    addWorkSource: 'url',
    uploadMethod: 'portfolio',
    workType: 'image',
  };
  expect(trackEvent.mock.calls.map(([, event]) => event)).toEqual([
    {
      type: 'failedAddWork',
      data: {
        ...common,
        addWorkError: 'imageTooSmall',
        addedCredit: false,
        existingWorkSlug: null,
        canEditWork: false,
        forProfileSlug: 'ana',
      },
    },
    { type: 'finishedAddWork', data: common },
  ]);
  trackEvent.mockRestore();
});

test('outside a set there is none', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  draw(<Status />);
  expect(screen.getByText('Missing work set context')).toBeTruthy();
});
