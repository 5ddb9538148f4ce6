// Import these two first: other packages rely on them.
import "react-native-get-random-values";
import "react-native-gesture-handler";
import "./platform/start/load-settings";
import { registerRootComponent } from "expo";
import { logToConsole } from "vornix/foundation/log-to-console";
import { MobileApp } from "./App";
import { device } from "./platform/current-phone";
import { routeLogs } from "./platform/start/route-logs";

if (__DEV__) logToConsole();
else routeLogs(device.crashReporter);
registerRootComponent(MobileApp);
