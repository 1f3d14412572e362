/*
 * Checks that private texts stay out of the logged variables and out of errors that quote them,
 * while harmless values remain readable.
 */
import { variablesForLog, withoutSecretsOf } from './variablesForLog';

test.each([
  ['a photo', { image_url: 'data:image/png;base64,iVBORw0KGgo=' }],
  ['the address of a photo of the way in', { access_photos: ['https://pictures.test/7351.jpg'] }],
  ['a door code', { special_access_instruction: 'The gate opens with 7351.' }],
  ['the code that opens an Instagram account', { accessCode: 'AQ7351' }],
  ['a message', { message: 'It is 7351.' }],
  ["a host's automated message", { messageContent: 'The side gate opens with 7351.' }],
  ['the words that go with a booking', { host_message: 'Is it still 7351?' }],
  ['the words that go with an offer', { note: 'Come in with 7351.' }],
  ['why a request was declined', { decline_reason: 'Smokes7351' }],
  ["a guest's answers to a survey", { survey_response: { gate: '7351' } }],
  ['whatever else a person wrote', { comment: 'Ring\n7351' }],
])('keeps %s out of the log', (_, secret) => {
  // The secret lies one level down, so the check has to reach nested fields too.
  const logged = variablesForLog({ data: { firstname: 'Mia', ...secret } });
  expect(logged).toContain('"firstname":"Mia"');
  expect(logged).toContain('[redacted]');
  // Each sample holds one of these two marks, so a part left over would show as well.
  expect(logged).not.toMatch(/iVBOR|7351/);
});

test('what an error quotes of them is kept out as well, and the rest of it stays readable', () => {
  const variables = {
    access_photos: ['https://pictures.test/7351.jpg'],
    comments: ['Ring 7351'],
    message: 'OK',
  };
  // The address is secret by its field, "Ring 7351" by its blank. "OK" is too short to be
  // replaced, or `TOKEN` would be torn apart.
  const error = 'TOKEN EXPIRED at https://pictures.test/7351.jpg: "Ring 7351"';
  expect(withoutSecretsOf(variables, { error })).toEqual({
    error: 'TOKEN EXPIRED at [redacted]: "[redacted]"',
  });
});
