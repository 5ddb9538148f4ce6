import { NavigationContext } from "@react-navigation/native";
import { use } from "react";
import { Button } from "vornix/ui/elements/button";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandIcon } from "./brand-icon";

const font = { fontFamily: "headingSecondary" };

export function NoReorderView() {
  const navigation = use(NavigationContext);
  return (
    <VStack alignItems="center" flex={1} justifyContent="center" px={8} space={5}>
      <BrandIcon alt="refresh" height={50} iconName="reorder-refresh-primary" width={50} />
      <Text {...font} color="themeGrey" fontSize="sm" fontWeight={300} textAlign="center">
        {"You don’t have any previous orders. \n Let’s start to create a new order."}
      </Text>
      <Button
        _text={{ ...font, color: "white", fontSize: 16, fontWeight: 400 }}
        onPress={() => navigation?.navigate("MenuListing")}
        width="200px"
      >
        {"EXPLORE MENU"}
      </Button>
    </VStack>
  );
}
