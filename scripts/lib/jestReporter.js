// Plain JavaScript, since Jest loads it as it is.
const path = require('node:path');
const { DefaultReporter } = require('@jest/reporters');

/** A test file that was joined with others is the outermost title of its tests. */
const fileOf = (test, [outermost = ''] = []) =>
  /\.test\.tsx?$/.test(outermost) ? outermost : path.relative(process.cwd(), test.path);

/** Sends runJest.ts what Jest would print: each failure when it happens, each file when it ends. */
module.exports = class extends DefaultReporter {
  account = '';

  log(text) {
    this.account += `${text}\n`;
  }

  onRunStart(...details) {
    super.onRunStart(...details);
    process.send({ files: 0, tests: [] });
  }

  onTestCaseResult(test, { ancestorTitles, title, failureMessages: [error] }) {
    if (!error) return;
    const file = fileOf(test, ancestorTitles);
    const titles = [...ancestorTitles, title].filter((each) => each !== file);
    process.send({ file, title: titles.join(' › '), error });
  }

  onTestResult(test, result, ...others) {
    const { failureMessage, testExecError, testResults } = result;
    this.account = '';
    if (failureMessage) super.onTestResult(test, result, ...others);
    if (testExecError) process.send({ file: fileOf(test), title: '', error: `${testExecError.stack}` });
    process.send({
      files: new Set(testResults.map(({ ancestorTitles }) => fileOf(test, ancestorTitles))).size || 1,
      tests: testResults.map(({ status }) => status),
      account: this.account,
    });
  }

  onRunComplete() {
    super.onRunComplete();
    // Jest leaves right after this, with or without what is still on its way.
    return new Promise((resolve) => process.send({ files: 0, tests: [] }, resolve));
  }
};
