import Svg, { Path } from "react-native-svg";
import { t } from "vornix/foundation/texts";
import { Box, type BoxProps } from "vornix/ui/elements/box";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useToken } from "vornix/ui/style/use-token";
import { CustomTooltipWrapper } from "vornix/widgets/tooltips/custom-tooltip-wrapper";

const fold = 4;

interface YouMightLikeBannerProps extends BoxProps {
  /** Uses the size for the site's wide cards. */
  isLarge?: boolean;
}

/** A ribbon that marks a recommended dish. Its tooltip explains the recommendation. */
export function YouMightLikeBanner({ isLarge, ...place }: YouMightLikeBannerProps) {
  const height = isLarge ? 32 : 20;
  const [color, shade] = useToken("colors", ["youMightLikeBannerColor", "bannerDropShadow"]);
  return (
    <Box left={`${-fold}px`} pointerEvents="auto" position="absolute" {...place}>
      <CustomTooltipWrapper
        label={t("tooltip.smart_rec", "Guests like you often order this.")}
        width="283px"
      >
        <HStack>
          <Box bg="youMightLikeBannerColor" height={`${height}px`} justifyContent="center" pl={2}>
            <Text
              color="white"
              fontFamily="youMightLikeText"
              fontSize={isLarge ? 11 : 10}
              fontWeight={600}
              lineHeight="14px"
              textTransform="uppercase"
            >
              {t("label.smart_rec_fav", "You might like")}
            </Text>
          </Box>
          <Svg aria-hidden height={height} width={12}>
            <Path d={`M0 0H12L6 ${height / 2}L12 ${height}H0Z`} fill={color} />
          </Svg>
        </HStack>
        <Svg aria-hidden height={fold} width={fold}>
          <Path d={`M0 0H${fold}V${fold}Z`} fill={shade} />
        </Svg>
      </CustomTooltipWrapper>
    </Box>
  );
}
