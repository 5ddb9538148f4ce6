import { memo, useCallback } from "react";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import type { ConfigOptionView, ConfigPropertyViewData } from "../../item/views";
import { useDetailModel } from "../place";
import type { CustomizationsProps, PropertyProps } from "./choice-props";
import { ConfigPropertyRenderer } from "./groups/config-property-renderer";
import { ConfigOptions } from "./options/config-options";

/** Renders the groups of a dish. Options with groups of their own use this component, too. */
export const MenuItemCustomizations = memo(function MenuItemCustomizations({
  properties = [],
  onSelect,
  type,
}: CustomizationsProps) {
  const renderItem = useCallback(
    (option: ConfigOptionView) => (
      <ConfigOptions {...option} Choices={MenuItemCustomizations} onSelect={onSelect} />
    ),
    [onSelect],
  );
  return (
    <VStack width="100%">
      {properties.map((property, index) => (
        <MenuItemCustomization
          key={property.id}
          isLast={index === properties.length - 1}
          onSelect={onSelect}
          property={property}
          renderItem={renderItem}
          type={type}
        />
      ))}
    </VStack>
  );
});

interface MenuItemCustomizationProps
  extends Pick<PropertyProps, "isLast" | "onSelect" | "renderItem">,
    Pick<CustomizationsProps, "type"> {
  property: ConfigPropertyViewData;
}

/** Renders a group. Top-level groups register their position for `useScrollToMissingChoice`. */
const MenuItemCustomization = memo(function MenuItemCustomization({
  property,
  type,
  ...rest
}: MenuItemCustomizationProps) {
  const model = useDetailModel(type);
  const isPhoneApp = useIsPhoneApp();
  const register = (place: unknown) => {
    if (type && place !== null) model.setConfigPropertyRefs(property.code, place);
  };
  return (
    <Box
      // The site registers the element: in browsers, `onLayout` doesn't report new positions.
      onLayout={isPhoneApp ? ({ nativeEvent }) => register(nativeEvent.layout.y) : undefined}
      ref={isPhoneApp ? undefined : register}
    >
      <ConfigPropertyRenderer {...property} {...rest} />
    </Box>
  );
});
