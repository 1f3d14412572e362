// Runs after every install, so in plain JavaScript.
const fs = require('node:fs');

const receiver = require.resolve(
  'react-native-share/android/src/main/java/cl/json/social/TargetChosenReceiver.java',
);

// The kit listens for the app that was picked, but addresses the news to a class by its name. Android brings
// such news only to what a manifest declares, and so every share would end as a cancelled one.
const source = fs.readFileSync(receiver, 'utf8');
fs.writeFileSync(receiver, source.replace(/^\s*intent\.setClass\(.*\);\n/m, ''));
