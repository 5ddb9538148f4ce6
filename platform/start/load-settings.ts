import { getEnvProps, replaceEnvProps } from "vornix/foundation/environment";
import { readBuildEnvironment } from "../../environment/read-build-environment";

/* Import this before the app, so that its modules can read the settings while they load. */
replaceEnvProps({ ...readBuildEnvironment(), ...getEnvProps() });
