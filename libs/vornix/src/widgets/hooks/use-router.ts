import { createContext, use, useState } from "react";

export interface Router {
  /** The path with its query. */
  asPath: string;
  pathname: string;
  query: Readonly<Record<string, string | undefined>>;
  push(path: string): void;
  replace(path: string): void;
  back(): void;
}

const ignore = () => {};

/** The default does nothing. The web site provides its own router. */
export const RouterContext = createContext<Router>({
  asPath: "",
  pathname: "",
  query: {},
  push: ignore,
  replace: ignore,
  back: ignore,
});

export const useRouter = (): Router => use(RouterContext);

/** Returns `given` or the page's query, as they were at the first render. */
export function useOpeningQuery(given?: Router["query"]): Router["query"] {
  const { query } = useRouter();
  return useState(given ?? query)[0];
}
