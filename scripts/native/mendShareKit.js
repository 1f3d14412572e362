// Runs after every install, so in plain JavaScript.
const fs = require('node:fs');

function mend(path, fault) {
  const file = require.resolve(`react-native-share/${path}`);
  fs.writeFileSync(file, fs.readFileSync(file, 'utf8').replace(fault, ''));
}

// The kit listens for the app that was picked, but addresses the news to a class by its name. Android brings
// such news only to what a manifest declares, and so every share would end as a cancelled one.
mend('android/src/main/java/cl/json/social/TargetChosenReceiver.java', /^\s*intent\.setClass\(.*\);\n/m);

// It hands one picture over as a set of them. From a set, apps for texts take no words along.
mend('src/helpers/options.ts', /^ *if \(options\.url\) options\.urls = \[options\.url\];\n/m);
