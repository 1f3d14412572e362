import { variablesForLog } from './variablesForLog';

test.each([
  ['a photo', { image_url: 'data:image/png;base64,iVBORw0KGgo=' }],
  ['the photos of the way in', { access_photos: ['data:image/png;base64,iVBORw0KGgo='] }],
  ['a door code', { special_access_instruction: 'The gate opens with 7351.' }],
  ['the code that opens an Instagram account', { accessCode: 'AQ7351' }],
])('keeps %s out of the log', (_, secret) => {
  const logged = variablesForLog({ data: { firstname: 'Mia', ...secret } });
  expect(logged).toContain('"firstname":"Mia"');
  expect(logged).toContain('[redacted]');
  expect(logged).not.toMatch(/iVBOR|7351/);
});
