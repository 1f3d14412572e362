import { UNAUTHENTICATED } from '../context';

export interface FaultScope {
  /** An operation's name, or uploadPhoto, deletePhoto or uploadVideo. Left out: all of them. */
  operation?: string;
  /** How many get by before it begins. */
  skip?: number;
  /** Left out: until cleared. */
  times?: number;
}

/** A GraphQL error, or with `status` a failed HTTP request. */
interface Failure {
  message?: string;
  status?: number;
  body?: unknown;
}

/** The caller hears nothing at all, as when the network goes. */
export class BrokenConnection extends TypeError {
  constructor() {
    super('Network request failed');
  }
}

interface Rule<Effect> extends FaultScope {
  effect: Effect;
}

/** The switch that makes chosen operations go wrong. Of two rules that fit, the older is used first. */
export class Faults {
  private failures: Rule<Failure & { message: string }>[] = [];
  private stalls: Rule<{ ms?: number }>[] = [];
  private cuts: Rule<true>[] = [];
  private delays: Rule<{ ms?: number }>[] = [];
  private losses: Rule<{ hangUp: boolean }>[] = [];
  private readonly waiting = new Set<() => void>();

  fail({ message = 'Something went wrong.', status, body, ...scope }: FaultScope & Failure = {}): void {
    this.failures.push({ ...scope, effect: { message, status, body } });
  }

  /** Breaks the connection before anything is done. */
  cut(scope: FaultScope = {}): void {
    this.cuts.push({ ...scope, effect: true });
  }

  /** Lets the operation wait for `ms`, or until cleared. */
  stall({ ms, ...scope }: FaultScope & { ms?: number } = {}): void {
    this.stalls.push({ ...scope, effect: { ms } });
  }

  /** Carries the operation out at once, and holds only its answer back. */
  delay({ ms, ...scope }: FaultScope & { ms?: number } = {}): void {
    this.delays.push({ ...scope, effect: { ms } });
  }

  /** Carries the operation out, and loses its answer: a gateway says so, or with `hangUp` the connection breaks. */
  lose({ hangUp = false, ...scope }: FaultScope & { hangUp?: boolean } = {}): void {
    this.losses.push({ ...scope, effect: { hangUp } });
  }

  unauthenticated(scope: FaultScope = {}): void {
    this.fail({ ...scope, message: UNAUTHENTICATED });
  }

  /** Forgets every rule and lets the stalled operations go on. */
  clear(): void {
    this.failures = [];
    this.stalls = [];
    this.cuts = [];
    this.delays = [];
    this.losses = [];
    for (const release of this.waiting) release();
  }

  /**
   * For the server: waits out a stall, then gives the failure to answer with, if any. Rejects to break the connection.
   */
  async meet(operation: string | undefined): Promise<(Failure & { message: string }) | undefined> {
    const stall = take(this.stalls, operation);
    if (stall) await this.wait(stall.ms);
    if (take(this.cuts, operation)) throw new BrokenConnection();
    return take(this.failures, operation);
  }

  /** For the server, once the operation is done. Waits out a delay, and rejects to break the connection. */
  async losesAnswer(operation: string | undefined): Promise<boolean> {
    const loss = take(this.losses, operation);
    const delay = take(this.delays, operation);
    if (delay) await this.wait(delay.ms);
    if (loss?.hangUp) throw new BrokenConnection();
    return loss !== undefined;
  }

  private wait(ms: number | undefined): Promise<void> {
    return new Promise((resolve) => {
      const release = () => {
        clearTimeout(timer);
        this.waiting.delete(release);
        resolve();
      };
      const timer = ms === undefined ? undefined : setTimeout(release, ms);
      this.waiting.add(release);
    });
  }
}

function take<Effect>(rules: Rule<Effect>[], operation: string | undefined): Effect | undefined {
  const rule = rules.find((each) => each.times !== 0 && (!each.operation || each.operation === operation));
  if (rule?.skip) {
    rule.skip -= 1;
    return undefined;
  }
  if (rule?.times) rule.times -= 1;
  return rule?.effect;
}
