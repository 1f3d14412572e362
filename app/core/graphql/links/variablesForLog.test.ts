import { variablesForLog } from './variablesForLog';

test('keeps a photo out of the log', () => {
  const data = { firstname: 'Mia', image_url: 'data:image/png;base64,iVBORw0KGgo=' };
  expect(JSON.parse(variablesForLog({ data }))).toEqual({
    data: { firstname: 'Mia', image_url: '[redacted]' },
  });
});
