import type { ReactNode } from "react";

/** The layers above the screens, lowest first. */
const layers = ["sheet", "busy", "dialog", "cover"] as const;

/**
 * Sheets, modals and menus; the veil of a busy app; the app's error and success dialogs; what keeps
 * the guest from all of it for a while.
 */
export type OverlayLayer = (typeof layers)[number];

export interface OverlayEntry {
  readonly key: number;
  readonly layer: OverlayLayer;
  /** A blocking overlay keeps touches, keys and screen readers from everything beneath it. */
  readonly isBlocking: boolean;
  readonly content: ReactNode;
  /** The guest asked to leave: the system's back action, or Escape in the browser. */
  readonly onBack?: () => void;
  /** The guest pressed the screen beneath, which keeps that press. */
  readonly onPressBeneath?: () => void;
  /**
   * What had the keyboard's focus when it opened, then what had it before that, under what was open
   * already. The first of them that can still be used gets it back.
   */
  readonly focusedBefore: readonly unknown[];
  /** Set while it leaves the screen: still drawn, no longer in use. */
  readonly isClosing: boolean;
  /** Set while another screen covers its own: it waits there as it is, out of sight. */
  readonly isCovered: boolean;
}

interface OverlayPlace extends Pick<OverlayEntry, "layer" | "isBlocking"> {
  /** What has the keyboard's focus now. */
  focused?: unknown;
}

/** An overlay that opens out of another one may not end up beneath it. */
export function highestLayer(one: OverlayLayer, other: OverlayLayer): OverlayLayer {
  return layers[Math.max(layers.indexOf(one), layers.indexOf(other))];
}

const isInUse = ({ isClosing, isCovered }: OverlayEntry) => !isClosing && !isCovered;

/** What is open above the screens, in the order in which it is drawn. */
export class OverlayStack {
  private entries: readonly OverlayEntry[] = [];
  private readonly listeners = new Set<() => void>();
  private lastKey = 0;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  readonly current = (): readonly OverlayEntry[] => this.entries;

  /** The one overlay that the guest can use now; what lies beneath it is out of reach. */
  topBlocking(): OverlayEntry | undefined {
    return this.blocking().at(-1);
  }

  /** The same, though the app may be busy above it. */
  topBeneathVeil(): OverlayEntry | undefined {
    return this.blocking()
      .filter(({ layer }) => layer !== "busy")
      .at(-1);
  }

  private blocking() {
    return this.entries.filter((entry) => entry.isBlocking && isInUse(entry));
  }

  pressBeneath(): void {
    for (const entry of this.entries.filter(isInUse)) entry.onPressBeneath?.();
  }

  open({ focused, ...place }: OverlayPlace): number {
    this.lastKey += 1;
    const beneath = this.entries.filter((other) => other.isBlocking).at(-1);
    const entry = {
      ...place,
      focusedBefore: [focused, ...(beneath?.focusedBefore ?? [])],
      key: this.lastKey,
      isClosing: false,
      isCovered: false,
      content: null,
    };
    const isAbove = (other: OverlayEntry) =>
      layers.indexOf(other.layer) > layers.indexOf(entry.layer);
    this.publish([
      ...this.entries.filter((other) => !isAbove(other)),
      entry,
      ...this.entries.filter(isAbove),
    ]);
    return entry.key;
  }

  draw(
    key: number,
    drawn: Pick<OverlayEntry, "content" | "onBack" | "onPressBeneath" | "isCovered">,
  ): void {
    this.change(key, drawn);
  }

  /** Starts the way out. The content stays as it was last drawn, until `remove`. */
  close(key: number): void {
    this.change(key, { isClosing: true });
  }

  remove(key: number): void {
    this.publish(this.entries.filter((entry) => entry.key !== key));
  }

  /** Takes away at once what the screens have opened. What covers the app stays. */
  clear(): void {
    this.publish(this.entries.filter(({ layer }) => layer === "cover"));
  }

  private change(key: number, change: Partial<OverlayEntry>): void {
    this.publish(
      this.entries.map((entry) => (entry.key === key ? { ...entry, ...change } : entry)),
    );
  }

  private publish(entries: readonly OverlayEntry[]): void {
    this.entries = entries;
    for (const listener of this.listeners) listener();
  }
}
