// With CLOCK="2027-01-01T09:00", a program that loads this first runs then, by its own time zone.
const { CLOCK } = process.env;

if (CLOCK) {
  const RealDate = Date;
  const realNow = Date.now;
  const ahead = new RealDate(CLOCK).getTime() - realNow();
  Date.now = () => realNow() + ahead;
  globalThis.Date = new Proxy(RealDate, {
    construct: (_target, given, made) =>
      Reflect.construct(RealDate, given.length ? given : [RealDate.now()], made),
    apply: () => new Date().toString(),
  });
  Date.prototype.constructor = Date;
}
