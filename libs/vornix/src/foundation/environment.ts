/**
 * The build's settings, overlaid with the remote configuration once that arrives. All values are
 * texts, and a setting that is not given is absent.
 */
type EnvironmentMap = Readonly<Record<string, string | undefined>>;

let environment: EnvironmentMap = { NODE_ENV: process.env.NODE_ENV };

/** Call it at each use and keep no copy: start-up replaces the whole map. */
export const getEnvProps = (): EnvironmentMap => environment;

/** Only start-up calls this (and tests). */
export const replaceEnvProps = (next: EnvironmentMap): void => {
  environment = next;
};
