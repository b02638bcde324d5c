const { closeSync } = require('node:fs');

// Clearing a worker's memory takes about half a second. If it takes longer, Jest says that tests were leaking.
if (process.env.JEST_WORKER_ID && process.connected)
  process.once('exit', code => {
    if (code) return;
    // Otherwise Jest may notice the end first, and fail to ask how much memory is in use.
    closeSync(process.channel.fd);
    process.kill(process.pid, 'SIGKILL');
  });
