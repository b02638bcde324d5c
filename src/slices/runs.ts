/** One run of a flow. It can be cancelled, or paused while nobody needs its result. */
export class Run {
  private readonly controller = new AbortController();
  private resting: Promise<void> | undefined;
  private wake = () => {};

  readonly signal = this.controller.signal;

  end() {
    this.controller.abort();
    this.resume();
  }

  pause() {
    this.resting ??= new Promise(resolve => {
      this.wake = resolve;
    });
  }

  resume() {
    this.resting = undefined;
    this.wake();
  }

  /** Waits this many milliseconds, and longer if the run is paused. Ending the run ends the wait. */
  async wait(milliseconds: number) {
    await new Promise<void>(resolve => {
      const finish = () => {
        clearTimeout(timer);
        this.signal.removeEventListener('abort', finish);
        resolve();
      };
      const timer = setTimeout(finish, milliseconds);
      this.signal.addEventListener('abort', finish);
    });
    await this.resting;
  }
}

/** The current runs, by the type of the request action that started them. */
export class Runs {
  private readonly running = new Map<string, Set<Run>>();

  of = (type: string): ReadonlySet<Run> => this.running.get(type) ?? new Set();

  start(type: string) {
    const run = new Run();
    this.running.set(type, new Set([...this.of(type), run]));
    return run;
  }

  finish(type: string, run: Run) {
    this.running.get(type)?.delete(run);
  }
}
