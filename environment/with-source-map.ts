import { readFile, writeFile } from "node:fs/promises";
import { join } from "node:path";
import type { ExpoConfig } from "expo/config";
import { withDangerousMod } from "expo/config-plugins";

const setting = 'export SOURCEMAP_FILE="$PROJECT_DIR/main.jsbundle.map"\n';

/**
 * Has Xcode keep the line numbers of a release in a map beside it, as Android's build does by
 * itself. Crash reports are read with the map; guests needn't fetch its 1.5 MB.
 */
export const withSourceMap = (config: ExpoConfig) =>
  withDangerousMod(config, [
    "ios",
    async (project) => {
      const file = join(project.modRequest.platformProjectRoot, ".xcode.env");
      const settings = await readFile(file, "utf8");
      if (!settings.includes(setting)) await writeFile(file, `${settings}\n${setting}`);
      return project;
    },
  ]);
