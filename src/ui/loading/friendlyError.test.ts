import { getFriendlyErrorInfo } from './friendlyError';

const url = 'https://pelgra.example/api/v2/works/vela?x=1';

test.each([
  ['nothing', null, { title: 'Something went wrong', message: null }],
  [
    'a user error in the words of the service, whatever its status',
    {
      name: 'ApiUserError',
      message: '',
      json: { data: { message: 'Too small' } },
      response: { status: 404 },
    },
    { title: 'Something went wrong', message: 'Too small' },
  ],
  [
    'a missing record without its address',
    { name: 'ApiNotFoundError', message: '', info: { url } },
    { title: 'Not found', message: 'We could not find what you are looking for.' },
  ],
  [
    'any other 404 with its query',
    { name: 'ApiUnknownError', message: '', info: { url }, response: { status: 404 } },
    {
      title: 'Something went wrong',
      message: 'We could not find what you are looking for.\n/api/v2/works/vela?x=1',
    },
  ],
  [
    'maintenance',
    { name: 'ApiBadResponse', message: '', rootError: new Error('<h1>Maintenance in Progress</h1>') },
    { title: 'Back in a moment', message: expect.any(String) },
  ],
  [
    'a failure of the service without what only we understand',
    { name: 'ApiAppError', message: 'API request failed', response: { status: 500 } },
    { title: 'Something went wrong', message: 'Please try again.' },
  ],
  [
    'what the app itself says about it',
    new Error('Link does not appear to be valid'),
    { title: 'Something went wrong', message: 'Link does not appear to be valid' },
  ],
])('tells %s', (_name, error, info) => {
  expect(getFriendlyErrorInfo(error)).toEqual(info);
});
