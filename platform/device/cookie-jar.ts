export interface Cookie {
  name: string;
  value: string;
  path?: string;
  domain?: string;
  version?: string;
  expires?: string;
  secure?: boolean;
  httpOnly?: boolean;
}

/** The cookies that the HTTP client sends and receives. */
export interface CookieJar {
  get(url: string): Promise<Cookie[]>;
  set(url: string, cookie: Cookie): Promise<boolean>;
  clear(url: string, name: string): Promise<boolean>;
  clearAll(): Promise<boolean>;
  /** Removes session cookies, which Android keeps when the app restarts. */
  clearSession(): Promise<boolean>;
  /** Returns the cookies of all hosts. Only iOS can list them. */
  all(): Promise<Cookie[]>;
  /** On Android, writes changed cookies to the phone's storage. */
  flush(): Promise<void>;
}
