import { createContext, type ReactNode, useContext } from "react";
import type { Root } from "./root";

const StoreContext = createContext<Root | null>(null);

interface StoreProviderProps {
  /** Null until the root store is created. */
  store: Root | null;
  children?: ReactNode;
}

/** Provides the root store to all screens and widgets. Rendered once around the whole app. */
export function StoreProvider({ store, children }: StoreProviderProps) {
  return <StoreContext value={store}>{children}</StoreContext>;
}

/** For widgets that also render outside a `StoreProvider`, such as a web page's frame. */
export const useOptionalStore = (): Root | null => useContext(StoreContext);

/** Returns the root store. Wrap the component in `observer`, so that it re-renders on changes. */
export function useStore(): Root {
  const store = useOptionalStore();
  if (!store) throw new Error("useStore needs a StoreProvider around it");
  return store;
}
