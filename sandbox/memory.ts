import type { DemoMember } from './members/members';

/** What members do is remembered until the sandbox stops or a test resets it. */
export class Memory {
  constructor(
    private readonly values = new Map<string, unknown>(),
    /** The sign-in that sent the request, if it is known. */
    readonly session = '',
  ) {}

  /** The same memory for one of the member's sign-ins, as two browser tabs may have different plans open. */
  in = (session: string) => new Memory(this.values, session);

  has = (name: string) => this.values.has(name);

  /** The value with this name, which `initial` creates at first. Change it in place, or set a new one. */
  get<Value>(name: string, initial: () => Value): Value {
    if (!this.values.has(name)) this.values.set(name, initial());
    return this.values.get(name) as Value;
  }

  set(name: string, value: unknown) {
    this.values.set(name, value);
  }

  forget(name: string) {
    this.values.delete(name);
  }

  entries = () => [...this.values];
}

const memories = new Map<string, Memory>();

export function memoryOf({ userId }: Pick<DemoMember, 'userId'>): Memory {
  // Otherwise, people without a plan would share one memory for what belongs to it.
  if (!userId) throw new Error('This memory would be everybody’s');
  const memory = memories.get(userId) ?? new Memory();
  memories.set(userId, memory);
  return memory;
}

export const forgetAll = () => memories.clear();

export const everyMemory = (): ReadonlyMap<string, Memory> => memories;
