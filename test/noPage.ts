// What our modules read of a page while they load, for tests that run beside the service, where there is none.
vi.stubGlobal('window', { location: { hostname: 'localhost' } });
vi.stubGlobal('navigator', { languages: ['en-US'] });
afterAll(() => {
  vi.unstubAllGlobals();
});
