import { createContext, use } from "react";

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
