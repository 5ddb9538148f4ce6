import { useWindowDimensions } from "react-native";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "vornix/widgets/brand/brand-image";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";

function usePictureHeight() {
  const { width } = useWindowDimensions();
  if (useIsNarrow()) return "100%";
  if (width <= 1700) return "62%";
  return width <= 1950 ? "90%" : "100%";
}

export const JoinEclubBackground = () => (
  <Box height="600px" left={0} position="absolute" right={0} top={0}>
    <Box height={usePictureHeight()}>
      <BrandImage
        alt=""
        fileName={useIsNarrow() ? "join-eclub-background" : "join-eclub-bg-desktop"}
        height="100%"
        resizeMode="cover"
        width="100%"
      />
      <Box
        bottom={0}
        left={0}
        position="absolute"
        right={0}
        top={0}
        variant="eClubBGGradient_box"
      />
    </Box>
  </Box>
);

export const Headings = () => {
  const secondary = t("text.eclub.join_eclub_heading_secondary", "");
  return (
    <VStack alignItems="center" px={5} py={{ base: 8, md: 12 }}>
      <Text aria-level={1} role="heading" variant="joinEClubHeading">
        {t("text.eclub.join_eclub_heading", "Join our eClub Family")}
      </Text>
      {secondary ? <Text variant="joinEClubHeadingSecondary">{secondary}</Text> : null}
      <Text variant="joinEClubSubHeading">
        {t(
          "text.eclub.join_eclub_subHeading",
          "Get the latest news, receive eClub exclusives and more!",
        )}
      </Text>
    </VStack>
  );
};
