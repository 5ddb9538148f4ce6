/** Settings by name, such as `APP_NAME`. */
type EnvironmentMap = Readonly<Record<string, string | undefined>>;

let environment: EnvironmentMap = { NODE_ENV: process.env.NODE_ENV };

/** Call this at each use and don't keep the result, because `replaceEnvProps` replaces it. */
export const getEnvProps = (): EnvironmentMap => environment;

export const replaceEnvProps = (next: EnvironmentMap): void => {
  environment = next;
};
