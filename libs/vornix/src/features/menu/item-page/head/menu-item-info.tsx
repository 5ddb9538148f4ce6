import { memo, useMemo, useState } from "react";
import type { ItemIndicators, MenuIndicator } from "vornix/features/menu/item/indicators";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import type { StyleRecord } from "vornix/ui/style/style-types";
import { useToken } from "vornix/ui/style/use-token";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { HtmlComp } from "vornix/widgets/media/html-comp";
import { ImageView } from "vornix/widgets/media/image-view";
import { Badges } from "../../browse/cards/badges";
import { DishPicture } from "../../browse/cards/dish-picture";
import type { ItemPlace } from "../place";
import { findAlternateItem } from "./alternate-item";
import { AlternateItemLine } from "./alternate-item-line";
import { NutritionLink } from "./nutrition-link";

/** The navigator of a dish's page in the app. */
export interface DishNavigation {
  push(name: string, params: object): void;
}

interface MenuItemInfoProps {
  name?: string;
  /** The formatted price. */
  price?: string;
  imageUrl?: string;
  /** A picture to show until `imageUrl` has loaded. */
  previewUrl?: string;
  description?: string;
  plainTextDescription?: string;
  indicators?: ItemIndicators;
  sodiumIndicator?: MenuIndicator | null;
  calories?: string | false;
  type?: ItemPlace;
  isImageDisplayed: boolean;
  navigation?: DishNavigation;
}

/** The top of a dish's page or sheet, with the dish's name and description. */
export const MenuItemInfo = memo(function MenuItemInfo(props: MenuItemInfoProps) {
  const { name = "", price, type, isImageDisplayed, navigation, description = "" } = props;
  const alternate = useMemo(() => findAlternateItem(description), [description]);
  const isPhoneApp = useIsPhoneApp();
  const isPage = type === "menu-details";
  const text = props.plainTextDescription || description;
  const textStyle = useToken<StyleRecord>("components.Text.variants", "menuDetailDesciptionMobile");
  const title = (
    <Text
      aria-level={1}
      color="menuDetailItemNameColor"
      flexShrink={1}
      fontWeight={isImageDisplayed ? undefined : 600}
      role="heading"
      variant="menuItemInfoName"
    >
      {name}
    </Text>
  );
  const cost = price ? (
    <Text
      color="menuDetailsItemPriceColor"
      fontWeight={isImageDisplayed ? undefined : 600}
      variant="menuItemInfoPrice"
    >
      {price}
    </Text>
  ) : null;
  return (
    <Box>
      {isImageDisplayed && <HeroPicture {...props} />}
      <Box
        bg="menuItemDetailMenuSummaryBackgroundColor"
        mt={isImageDisplayed ? "-16px" : 0}
        px={5}
        py={5}
        topRadiusValue={isImageDisplayed ? 16 : 0}
        variant="borderRadiusValue"
        space={2}
      >
        {isImageDisplayed ? (
          title
        ) : (
          <HStack justifyContent="space-between" space={4}>
            <Box maxWidth="65%">{title}</Box>
            {cost}
          </HStack>
        )}
        <HStack alignItems="center" space={3}>
          {isImageDisplayed && cost}
          <Badges
            badges={props.indicators?.bottomIndicators}
            size={6}
            sodium={props.sodiumIndicator}
          />
        </HStack>
        {text ? <HtmlComp baseStyle={textStyle} innerHtml={text} /> : null}
        {alternate && (
          <AlternateItemLine
            inApp={() =>
              navigation?.push("MenuDetails", { slug: alternate.slug, id: alternate.id })
            }
            isDisabled={isPhoneApp ? !navigation : !isPage}
            item={alternate}
            name={name}
          />
        )}
        {props.calories ? (
          <Text color="menuItemCalorieColor" variant="menuItemInfoCalorie">
            {props.calories}
          </Text>
        ) : null}
        {/* The site shows this link below the choices. */}
        {isPhoneApp && isPage && <NutritionLink name={name} />}
      </Box>
    </Box>
  );
});

/** The dish's picture, cropped. Pressing it shows the whole picture. */
function HeroPicture({ imageUrl = "", previewUrl, name }: MenuItemInfoProps) {
  const [isWhole, setIsWhole] = useState(false);
  return (
    <Box bg="role.section" height="245px" width="100%">
      <Pressable
        accessibilityLabel={t(
          "accessibility.imagebutton.menu_item_details_item_hero_image",
          "menu_item_image",
        )}
        accessibilityRole="imagebutton"
        flex={1}
        isDisabled={!imageUrl}
        onPress={() => setIsWhole(true)}
      >
        <DishPicture alt={name} imageURL={imageUrl} previewURL={previewUrl} />
      </Pressable>
      <ImageView
        imageUrl={imageUrl}
        name={name ?? ""}
        setIsVisible={setIsWhole}
        visible={isWhole}
      />
    </Box>
  );
}
