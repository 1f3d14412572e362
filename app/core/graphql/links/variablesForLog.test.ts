import { variablesForLog, withoutSecretsOf } from './variablesForLog';

test('keeps a photo out of the log', () => {
  const data = { firstname: 'Mia', image_url: 'data:image/png;base64,iVBORw0KGgo=' };
  expect(JSON.parse(variablesForLog({ data }))).toEqual({
    data: { firstname: 'Mia', image_url: '[redacted]' },
  });
});

test.each(['accessCode', 'access_code'])('keeps the "%s" of another service out of the log', (field) => {
  const variables = { listingId: 1, [field]: 'AQ-secret' };
  expect(variablesForLog(variables)).not.toContain('AQ-secret');
  expect(JSON.stringify(withoutSecretsOf(variables, { message: 'AQ-secret is used up' }))).not.toContain(
    'AQ-',
  );
});
