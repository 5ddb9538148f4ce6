// Import these two first: other packages rely on them.
import "react-native-get-random-values";
import "react-native-gesture-handler";
import "./platform/start/load-settings";
import { registerRootComponent } from "expo";
import { MobileApp } from "./App";
import { device } from "./platform/current-phone";
import { routeLogs } from "./platform/start/route-logs";

routeLogs(device.crashReporter);
registerRootComponent(MobileApp);
