import { createContext, type ReactNode, useContext } from "react";
import type { Root } from "./root";

const StoreContext = createContext<Root | null>(null);

interface StoreProviderProps {
  /** Null if the stores aren't ready yet. */
  store: Root | null;
  children?: ReactNode;
}

/** Provides the root store to the screens and widgets inside it. */
export function StoreProvider({ store, children }: StoreProviderProps) {
  return <StoreContext value={store}>{children}</StoreContext>;
}

/** Returns the root store, or null if there is none yet. */
export const useOptionalStore = (): Root | null => useContext(StoreContext);

/** Returns the root store. Wrap the component in `observer`, so that it re-renders on changes. */
export function useStore(): Root {
  const store = useOptionalStore();
  if (!store) throw new Error("useStore needs a StoreProvider around it");
  return store;
}
