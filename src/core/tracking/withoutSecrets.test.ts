import { cleanBreadcrumb } from './withoutSecrets';

const host = 'https://api.pelgra.com/api';

test.each([
  {
    step: { category: 'fetch', data: { method: 'GET', url: `${host}/v2/app-session?invite=abc&limit=2` } },
    left: { category: 'fetch', data: { method: 'GET', url: `${host}/v2/app-session?invite=…&limit=2` } },
  },
  {
    step: { category: 'xhr', data: { url: `${host}/v2/invites/abc/claim?X-Signature=1f` } },
    left: { category: 'xhr', data: { url: `${host}/v2/invites/…/claim?X-Signature=…` } },
  },
  {
    step: {
      category: 'console',
      message: 'Opened pelgra://reset?token=abc',
      data: { arguments: [{ body: 'Hi' }] },
    },
    left: { category: 'console', message: 'Opened pelgra://reset?token=…', data: undefined },
  },
  {
    step: { category: 'touch', data: { path: ['WorkCard'] } },
    left: { category: 'touch', data: { path: ['WorkCard'] } },
  },
])('a crash report keeps of a $step.category step only what is harmless', ({ step, left }) => {
  expect(cleanBreadcrumb(step)).toEqual(left);
});
