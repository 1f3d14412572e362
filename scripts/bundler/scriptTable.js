/**
 * The browser's scripts after the first. Each holds the screens whose paths begin as listed (the longest match
 * wins) with all that they import, less what the first script and those in `after` have brought already.
 * What matches none, such as a library behind `import()`, gets a script of its own. A new screen needs no line
 * here, unless the app can start on it.
 */
const SCRIPTS = [
  {
    name: 'guest-home',
    holds: ['app/screens/App/guest-tabs/GuestNavigator.', 'app/screens/App/today-tab/TodayTab.'],
    after: [],
  },
  {
    name: 'host-home',
    holds: [
      'app/screens/App/host/navigators/HostNavigator',
      'app/screens/App/host/navigators/HostHomeStack.',
      'app/screens/App/host/home/HostHomeScreen.',
    ],
    after: [],
  },
  // The first tab of the oldest host navigator.
  {
    name: 'host-bookings',
    holds: ['app/screens/App/host/home/HostReservationsScreen.'],
    after: ['host-home'],
  },
  {
    name: 'guest',
    holds: ['app/screens/', 'app/domain/', 'app/components/', 'node_modules/@gorhom/bottom-sheet/'],
    after: ['guest-home'],
  },
  {
    name: 'host',
    holds: ['app/screens/App/host/', 'app/domain/hosting/'],
    after: ['guest', 'host-home'],
  },
  { name: 'debug', holds: ['app/screens/App/debug/'], after: ['guest'] },
];

module.exports = { SCRIPTS };
