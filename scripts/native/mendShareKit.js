// Runs after every install, so in plain JavaScript.
const fs = require('node:fs');

function mend(name, fault, remedy) {
  const file = require.resolve(`react-native-share/android/src/main/java/cl/json/social/${name}.java`);
  fs.writeFileSync(file, fs.readFileSync(file, 'utf8').replace(fault, remedy));
}

// The kit listens for the app that was picked, but addresses the news to a class by its name. Android brings
// such news only to what a manifest declares, and so every share would end as a cancelled one.
mend('TargetChosenReceiver', /^\s*intent\.setClass\(.*\);\n/m, '');

// The kit sends a text as it would a picture. For that, many an app for texts asks whom to write to, whoever was
// chosen before; this is how Android's documentation has a text begun.
mend(
  'SMSShare',
  /^ *\/\/ {2}extra params here\n/m,
  `        if (!hasValidKey("urls", options)) {
            this.getIntent().setAction(Intent.ACTION_SENDTO);
            this.getIntent().setData(Uri.parse("smsto:" + options.getString("recipient")));
            this.getIntent().putExtra("sms_body", options.getString("message"));
        }
`,
);
