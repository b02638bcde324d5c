// A process that loads this first runs at the time in CLOCK and the time zone in TZ: CLOCK=2027-01-02T09:00
const { CLOCK } = process.env;

/** Moves the clock by so many milliseconds. Pages receive it as text, so it must not use outer variables. */
function moveClock(by) {
  const RealDate = Date;
  const realNow = Date.now;
  const now = () => realNow() + by;
  globalThis.Date = new Proxy(RealDate, {
    construct: (_target, given, made) => Reflect.construct(RealDate, given.length ? given : [now()], made),
    apply: () => new RealDate(now()).toString(),
  });
  Date.now = now;
  Date.prototype.constructor = Date;
}

const ahead = CLOCK ? new Date(CLOCK).getTime() - Date.now() : 0;
if (Number.isNaN(ahead)) throw new Error(`CLOCK should be a time such as 2027-01-02T09:00, not "${CLOCK}".`);
if (ahead) moveClock(ahead);

module.exports = { ahead, moveClock };
