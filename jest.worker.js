// Clearing a worker's memory takes about half a second. If it takes longer, Jest says that tests were leaking.
if (process.env.JEST_WORKER_ID && process.connected)
  process.once('exit', code => code || process.kill(process.pid, 'SIGKILL'));
