import { getDownloadStatus } from './downloadStatus';

test.each([
  { type: 'image/jpeg', name: 'photo.jpg', gives: 200 },
  { type: 'application/json; charset=utf-8', name: 'photo.jpg', gives: 403 },
  { type: 'application/json', name: 'export.json', gives: 200 },
  { status: 404, type: 'application/json', name: 'photo.jpg', gives: 404 },
])('$type for $name counts as $gives', ({ status = 200, type, name, gives }) => {
  expect(getDownloadStatus(new Response('', { status, headers: { 'content-type': type } }), name)).toBe(
    gives,
  );
});
