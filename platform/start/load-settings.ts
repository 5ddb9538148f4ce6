import { getEnvProps, replaceEnvProps } from "vornix/foundation/environment";
import { readBuildEnvironment } from "../../environment/read-build-environment";

/** Imported before the app: whatever loads later may read the settings at once. */
replaceEnvProps({ ...readBuildEnvironment(), ...getEnvProps() });
