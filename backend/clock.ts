/** The platform's time. Tests move it and stop it. */
export class Clock {
  private ahead = 0;
  private stoppedAt?: number;

  now = (): number => this.stoppedAt ?? Date.now() + this.ahead;
  iso = (): string => new Date(this.now()).toISOString();

  move(milliseconds: number) {
    this.ahead += milliseconds;
    if (this.stoppedAt !== undefined) this.stoppedAt += milliseconds;
  }

  stop(at: number = this.now()) {
    this.stoppedAt = at;
  }
}
