import { Component, type ReactNode } from "react";

interface KeepFocusProps {
  /** What stands below is replaced when this changes. */
  while: unknown;
  children: ReactNode;
}

const linksTo = (address: string) =>
  [...document.querySelectorAll<HTMLElement>("a[href]")].filter(
    (link) => link.getAttribute("href") === address,
  );

/** By its address, and its place among the links that lead there. */
function focusedLink() {
  const link = document.activeElement as HTMLElement | null;
  const address = link?.getAttribute("href");
  return link && address ? { address, place: linksTo(address).indexOf(link) } : null;
}

type FocusedLink = ReturnType<typeof focusedLink>;

function focusAgain(focused: FocusedLink) {
  if (!focused || document.activeElement !== document.body) return;
  const links = linksTo(focused.address);
  (links[focused.place] ?? links[0])?.focus({ preventScroll: true });
}

/** A guest at a link stays at it when the link is drawn anew, also over the page's first picture. */
export class KeepFocus extends Component<KeepFocusProps> {
  private readonly first = focusedLink();

  override componentDidMount() {
    focusAgain(this.first);
  }

  override getSnapshotBeforeUpdate(before: KeepFocusProps) {
    return before.while === this.props.while ? null : focusedLink();
  }

  override componentDidUpdate(_: unknown, __: unknown, focused: FocusedLink) {
    focusAgain(focused);
  }

  override render() {
    return this.props.children;
  }
}
