import type { ParamListBase } from "@react-navigation/native";
import type {
  NativeStackNavigationOptions,
  NativeStackNavigationProp,
} from "@react-navigation/native-stack";
import type { ComponentType } from "react";
import type { Navigator } from "./open-route";

export interface HeaderPlace {
  navigation: Navigator &
    Pick<NativeStackNavigationProp<ParamListBase>, "isFocused" | "replace" | "popTo">;
  route: { params?: object };
}

/** Puts one of the app's own headers above a screen. */
export const withHeader = (Header: ComponentType<HeaderPlace>): NativeStackNavigationOptions => ({
  headerShown: true,
  header: (place) => <Header {...(place as unknown as HeaderPlace)} />,
});
