/* The project's settings, but with the worklets' single-threaded code: this engine has one thread. */
const { existsSync } = require("node:fs");
const config = require("../../metro.config");
const { resolveRequest } = config.resolver;

config.resolver.resolveRequest = (context, name, platform) => {
  const found = resolveRequest(context, name, platform);
  if (!found.filePath?.includes("/react-native-worklets/")) return found;
  const filePath = found.filePath.replace(/\.native\.(\w+)$/, ".$1");
  return existsSync(filePath) ? { ...found, filePath } : found;
};

module.exports = config;
