import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Button } from "vornix/ui/elements/button";
import { Text } from "vornix/ui/elements/text";
import { useIsPhoneApp } from "vornix/widgets/hooks/use-is-phone-app";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import { useMenuLink } from "../use-menu-link";

const paragraphsOf = (text: string) => {
  const [first, ...rest] = text.split(". ");
  return [first.replace(/([^.!?])$/, "$1."), rest.join(". ")].filter(Boolean);
};

/** A text about the guest picks, with a link to the menu. Renders without stores. */
export function RecommendationsEmptyScreen() {
  const menuLink = useMenuLink("recc empty screen | explore menu");
  const iconSize = useIsPhoneApp() ? 50 : 48;
  return (
    <Box alignItems="center" flex={1} justifyContent="center" px={8} space={5}>
      <BrandIcon alt="" height={iconSize} iconName="ninja-icon" width={iconSize} />
      {paragraphsOf(t("text.smartRecPersonalize", "")).map((paragraph) => (
        <Text color="recommendationaInfoTextColor" key={paragraph} textAlign="center">
          {paragraph}
        </Text>
      ))}
      <Button {...menuLink} variant="emptyRecommExploreBtn" width={{ base: "200px", md: "256px" }}>
        {"EXPLORE MENU"}
      </Button>
    </Box>
  );
}
