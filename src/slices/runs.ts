/** One run of a flow. It can be given up, and it can rest while nobody needs what it brings. */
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

  /** Waits so many milliseconds, and longer while the run rests. A run that ends doesn't wait. */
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

/** The runs under way, by the type of the request action that started them. */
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
