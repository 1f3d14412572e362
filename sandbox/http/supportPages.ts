const note = (what: string) => `
  <aside><strong>This is sandbox text.</strong> On the real page you would ${what} here.</aside>`;

/** The bodies of the pages that the contact options open, by their path on the web site. */
export const supportPages = new Map([
  [
    'support/request-a-call',
    `<h2>We call you</h2>
    <p>Somebody from our team rings the number on your account, usually within two hours.</p>
    <h2>Every day, 8 AM to 8 PM</h2>
    <p>Is it about a booking? Keep its date and the name of the place at hand.</p>${note('ask for the call')}`,
  ],
  [
    'support/book-a-meeting',
    `<h2>15 minutes, face to face</h2>
    <p>Plan a party, go through a booking or get your listing ready for summer with one of our team.</p>
    <h2>Weekdays, 9 AM to 5 PM</h2>
    <p>The link to the video call comes by email. There is nothing to install.</p>${note('pick a time')}`,
  ],
]);
