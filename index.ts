// Import these first: other packages use the random numbers of the first one, and the second one
// handles the touches of all screens.
import "react-native-get-random-values";
import "react-native-gesture-handler";
import "./platform/start/load-settings";
import { registerRootComponent } from "expo";
import { MobileApp } from "./App";
import { device } from "./platform/current-phone";
import { routeLogs } from "./platform/start/route-logs";

routeLogs(device.crashReporter);
registerRootComponent(MobileApp);
