/**
 * The build's settings. Once the remote configuration has loaded, its values override them. All
 * values are texts.
 */
type EnvironmentMap = Readonly<Record<string, string | undefined>>;

let environment: EnvironmentMap = { NODE_ENV: process.env.NODE_ENV };

/** Call this at each use, and don't keep a copy: the start-up code replaces the whole map. */
export const getEnvProps = (): EnvironmentMap => environment;

/** Called only by start-up code and tests. */
export const replaceEnvProps = (next: EnvironmentMap): void => {
  environment = next;
};
