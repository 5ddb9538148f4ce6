/** The machine's time plus an offset. */
export class Clock {
  private offset = 0;

  constructor(start?: string | number | Date) {
    if (start !== undefined) this.moveTo(start);
  }

  now() {
    return Date.now() + this.offset;
  }

  moveTo(moment: string | number | Date) {
    const target = new Date(moment).getTime();
    if (Number.isNaN(target)) throw new Error(`Not a moment: ${moment}`);
    this.offset = target - Date.now();
  }

  advance({ days = 0, hours = 0, minutes = 0, seconds = 0 }) {
    this.offset += (((days * 24 + hours) * 60 + minutes) * 60 + seconds) * 1000;
  }

  /** Sets the clock back to the machine's time. */
  reset() {
    this.offset = 0;
  }
}
