import { createContext, use, useState } from "react";

/** What the web site's router knows and does. */
export interface Router {
  /** The path that the browser shows, with its query. */
  asPath: string;
  pathname: string;
  query: Readonly<Record<string, string | undefined>>;
  push(path: string): void;
  replace(path: string): void;
  back(): void;
}

const ignore = () => {};

/** The web site provides its router here. The phone app has none: its screens are routes. */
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
 * The query by which a page was opened, as its address has it unless the page is given one: stores
 * write into the address later.
 */
export function useOpeningQuery(given?: Router["query"]): Router["query"] {
  const { query } = useRouter();
  return useState(given ?? query)[0];
}
