import { createContext, use, useState } from "react";

export interface Router {
  /** The path with its query, as the browser's address bar shows it. */
  asPath: string;
  pathname: string;
  query: Readonly<Record<string, string | undefined>>;
  push(path: string): void;
  replace(path: string): void;
  back(): void;
}

const ignore = () => {};

/** The web site provides its router here. The phone app uses this default, which does nothing. */
export const RouterContext = createContext<Router>({
  asPath: "",
  pathname: "",
  query: {},
  push: ignore,
  replace: ignore,
  back: ignore,
});

export const useRouter = (): Router => use(RouterContext);

/**
 * Returns the query with which the page was opened, or `given` if that is passed. It doesn't change
 * when stores write to the page's address later.
 */
export function useOpeningQuery(given?: Router["query"]): Router["query"] {
  const { query } = useRouter();
  return useState(given ?? query)[0];
}
