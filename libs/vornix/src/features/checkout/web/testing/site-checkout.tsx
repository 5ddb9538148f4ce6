import { useState } from "react";
import { RouterContext } from "vornix/widgets/hooks/use-router";
import { CheckoutPage } from "../checkout-page";

export interface SiteProps {
  path: string;
  /** Called with each path that the page navigates to. */
  onMove?: (path: string) => void;
}

/** The checkout page with a router. */
export function SiteCheckout({ path, onMove }: SiteProps) {
  const [asPath, setPath] = useState(path);
  const { pathname, searchParams } = new URL(asPath, "https://example.com");
  const push = (next: string) => {
    onMove?.(next);
    setPath(next);
  };
  const query = Object.fromEntries(searchParams);
  return (
    <RouterContext value={{ asPath, pathname, query, push, replace: push, back: () => {} }}>
      <CheckoutPage />
    </RouterContext>
  );
}
