const { subscribe } = require('node:diagnostics_channel');
const { once } = require('node:events');

const started = [];
subscribe('child_process', ({ process }) => started.push(process));

/**
 * Ends Jest's workers after the last test. Jest itself would give them half a second, then warn of a leak: on a busy
 * machine, the system alone takes longer to free their memory.
 */
module.exports = class {
  async onTestResult(_test, _result, { testResults, numTotalTestSuites }) {
    if (testResults.length < numTotalTestSuites) return;
    const workers = started.filter((child) => child.connected);
    await Promise.all(workers.map((worker) => worker.kill('SIGKILL') && once(worker, 'exit')));
  }
};
