import { createContext, type ReactNode, useContext } from "react";
import type { Root } from "./root";

const StoreContext = createContext<Root | null>(null);

interface StoreProviderProps {
  /** Null while it is still to come. */
  store: Root | null;
  children?: ReactNode;
}

/** Stands once around the whole app and hands the root store to every screen and widget. */
export function StoreProvider({ store, children }: StoreProviderProps) {
  return <StoreContext value={store}>{children}</StoreContext>;
}

/** For widgets that also work where no store stands around them, such as a web page's frame. */
export const useOptionalStore = (): Root | null => useContext(StoreContext);

/** The root store. A component wrapped in `observer` follows what it reads of it. */
export function useStore(): Root {
  const store = useOptionalStore();
  if (!store) throw new Error("useStore needs a StoreProvider around it");
  return store;
}
