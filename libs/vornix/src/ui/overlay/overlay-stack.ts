import type { ReactNode } from "react";

/** The layers above the screens, lowest first. */
const layers = ["sheet", "busy", "dialog", "cover"] as const;

/**
 * "sheet" is for sheets, modals and menus, "busy" for the busy spinner and the RETRY button,
 * "dialog" for error and success dialogs, and "cover" for what blocks the whole app.
 */
export type OverlayLayer = (typeof layers)[number];

export interface OverlayEntry {
  readonly key: number;
  readonly layer: OverlayLayer;
  /** Whether the guest can't press anything beneath it. */
  readonly isBlocking: boolean;
  readonly content: ReactNode;
  readonly onBack?: () => void;
  /** Called when the guest presses the screen beneath, which also handles that press. */
  readonly onPressBeneath?: () => void;
  /**
   * The element that had the focus when the overlay opened, then those that had it before the
   * overlays beneath opened. The first usable one gets the focus back.
   */
  readonly focusedBefore: readonly unknown[];
  /** Whether it is closing: still rendered, but no longer usable. */
  readonly isClosing: boolean;
  /**
   * Whether another screen covers the one that opened it. It is hidden meanwhile, and keeps its
   * state.
   */
  readonly isCovered: boolean;
}

interface OverlayPlace extends Pick<OverlayEntry, "layer" | "isBlocking"> {
  /** The element that has the focus now. */
  focused?: unknown;
}

/** Returns the higher layer, so that an overlay opened from another one isn't placed beneath it. */
export function highestLayer(one: OverlayLayer, other: OverlayLayer): OverlayLayer {
  return layers[Math.max(layers.indexOf(one), layers.indexOf(other))];
}

const isInUse = ({ isClosing, isCovered }: OverlayEntry) => !isClosing && !isCovered;

/** The rendered overlays, lowest first. */
export class OverlayStack {
  private entries: readonly OverlayEntry[] = [];
  private readonly listeners = new Set<() => void>();
  private lastKey = 0;

  readonly subscribe = (listener: () => void): (() => void) => {
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  };

  readonly current = (): readonly OverlayEntry[] => this.entries;

  topBlocking(): OverlayEntry | undefined {
    return this.blocking().at(-1);
  }

  /** Returns the topmost blocking overlay outside the layer "busy". */
  topBelowSpinner(): OverlayEntry | undefined {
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

  /** Starts the closing animation. */
  close(key: number): void {
    this.change(key, { isClosing: true });
  }

  remove(key: number): void {
    this.publish(this.entries.filter((entry) => entry.key !== key));
  }

  /** Removes all overlays without an animation, except those of the layer "cover". */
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
