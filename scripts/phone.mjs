/**
 * `npm run ios` and `npm run android`: build the app and start it on a simulator, an emulator or a
 * phone, with the sandbox services on this computer. The phone reaches them by the local network.
 */
import { spawn } from "node:child_process";
import { once } from "node:events";
import { networkInterfaces } from "node:os";
import { join } from "node:path";
import { bin, install, root } from "./lib/prepare.mjs";

const [platform, ...options] = process.argv.slice(2);
install();

/** The host at which a simulator or an emulator reaches this computer without a network. */
const ownName = platform === "ios" ? "localhost" : "10.0.2.2";
const here = Object.values(networkInterfaces())
  .flat()
  .find(({ family, internal }) => family === "IPv4" && !internal);

const sandbox = spawn(
  process.execPath,
  ["--import", "tsx", join(root, "scripts/serve-phones.ts")],
  { cwd: root, stdio: ["ignore", "inherit", "inherit", "ipc"] },
);
const [port] = await once(sandbox, "message");
const address = `http://${here?.address ?? ownName}:${port}`;
console.log(`The app will ask the sandbox at ${address}`);

const app = spawn(bin("expo"), [`run:${platform}`, ...options], {
  cwd: root,
  stdio: "inherit",
  env: { SANDBOX_ADDRESS: address, ...process.env },
});
const [code] = await once(app, "exit");
process.exit(code ?? 1);
