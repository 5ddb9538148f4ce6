/* The web pages' own kit in one place. */
export * from "./kv-basic-widgets-barrel";
export * from "./kv-composite-widgets-barrel";
