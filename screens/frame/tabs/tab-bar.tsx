import type { BottomTabBarProps } from "@react-navigation/bottom-tabs";
import { CommonActions } from "@react-navigation/native";
import { Pressable } from "vornix/ui/elements/pressable";
import { TrackComp } from "vornix/widgets/tracking/track-comp";
import { TabBarFrame } from "./tab-bar-frame";
import { TabCell } from "./tab-cell";

export function TabBar({ state, navigation }: BottomTabBarProps) {
  const open = (index: number) => {
    const { key, name, params } = state.routes[index];
    const press = navigation.emit({
      type: "tabPress",
      target: key,
      canPreventDefault: true,
    });
    if (index === state.index || press.defaultPrevented) return;
    navigation.dispatch({ ...CommonActions.navigate(name, params), target: state.key });
  };
  return (
    <TabBarFrame>
      {state.routes.map(({ key, name }, index) => (
        <TrackComp dataLinkInfo={`BottomTab|${name}`} key={key}>
          <Pressable
            accessibilityRole="tab"
            aria-selected={index === state.index}
            flex={1}
            onPress={() => open(index)}
          >
            <TabCell isFocused={index === state.index} route={name} />
          </Pressable>
        </TrackComp>
      ))}
    </TabBarFrame>
  );
}
