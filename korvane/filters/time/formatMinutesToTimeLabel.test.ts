import { formatMinutesToTimeLabel } from './formatMinutesToTimeLabel';

test.each([
  [0, '12:00AM'],
  [510, '8:30AM'],
  [720, '12:00PM'],
  [785, '1:05PM'],
  [1440, '12:00AM'],
  [-30, '11:30PM'],
])('%i minutes after midnight read %s', (minutes, label) => {
  expect(formatMinutesToTimeLabel(minutes)).toBe(label);
});
