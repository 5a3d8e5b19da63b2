import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import { fetchFileNaming, parseFileNaming } from './fetchFileNaming';

test.each([
  ['attachment; filename="tear sheet.pdf"; size=12', { basename: 'tear sheet', extension: 'pdf' }],
  ['attachment; filename=report.2026.csv; size=12', { basename: 'report', extension: 'csv' }],
  ['attachment; filename="report"', { filename: 'report' }],
  ['attachment; filename=""', undefined],
  ['inline', undefined],
])('%s names %o', (disposition, naming) => {
  expect(parseFileNaming(disposition)).toEqual(naming);
});

test('a request for a name ends before the file comes', async () => {
  let isOver = false;
  const server = createServer((_request, response) => {
    response.on('close', () => (isOver = true));
    response.writeHead(200, { 'Content-Disposition': 'attachment; filename="photos.zip"' });
    response.write('The first of many pieces');
  });
  await new Promise<void>((done) => server.listen(0, done));
  onTestFinished(() => void server.close());
  onTestFinished(() => server.closeAllConnections());

  const { port } = server.address() as AddressInfo;
  expect(await fetchFileNaming(`http://localhost:${port}`)).toEqual({ basename: 'photos', extension: 'zip' });
  await expect.poll(() => isOver).toBe(true);
});
