import { Component, type ReactNode } from "react";

interface KeepFocusProps {
  /** What stands below is replaced when this changes. */
  while: unknown;
  children: ReactNode;
}

/** A guest at a link stays at it when the link is drawn anew. */
export class KeepFocus extends Component<KeepFocusProps> {
  override getSnapshotBeforeUpdate(before: KeepFocusProps) {
    if (before.while === this.props.while) return null;
    return document.activeElement?.getAttribute("href") ?? null;
  }

  override componentDidUpdate(_: unknown, __: unknown, address: string | null) {
    if (address === null || document.activeElement !== document.body) return;
    const links = [...document.querySelectorAll<HTMLElement>("a[href]")];
    links.find((link) => link.getAttribute("href") === address)?.focus({ preventScroll: true });
  }

  override render() {
    return this.props.children;
  }
}
