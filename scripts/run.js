// Runs before anything is installed, on whatever Node there is: keep the syntax old.
const needed = require('../package.json').engines.node.replace('>=', '');

function rank(version) {
  return version.split('.').reduce((sum, part) => sum * 1000 + parseInt(part, 10), 0);
}

if (rank(process.versions.node) < rank(needed)) {
  const problem = `Lagunex needs Node ${needed} or newer and this is ${process.versions.node}`;
  console.error(`${problem}: get a newer one from https://nodejs.org and try again.`);
  process.exit(1);
}

require('./install.js').installWhatIsMissing();
require('./native/mendKits.js');
require('tsx/cjs');
require('./main.ts').main(process.argv[2]);
