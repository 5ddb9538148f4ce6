/* The KV widgets, for the group's own web pages. */
export * from "./kv-basic-widgets-barrel";
export * from "./kv-composite-widgets-barrel";
