// Whatever loads this first runs at the time that CLOCK names, in the zone that TZ names: CLOCK=2027-01-02T09:00
const { CLOCK } = process.env;

/** Moves the clock by so many milliseconds. Pages get this function as a text, so it uses nothing around it. */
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
