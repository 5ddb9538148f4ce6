import { Box, type BoxProps } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { BrandImage } from "../brand/brand-image";

interface CurbsideBannerStandProps extends BoxProps {
  imageName: string;
  /** The parking spot's number. */
  waitingNumber?: string;
  /** The text on the stand is `toLeftTag` "to" `toRightTag`, such as "PQ to GO". */
  toLeftTag?: string;
  toRightTag?: string;
  waitingTextSize?: number;
  tagTextSize?: number;
  toTagSize?: number;
}

/** Shrinks numbers of more than four digits, so that they fit on the sign. */
const fitOnSign = (size: number, digits: number) => size * Math.min(1, 4 / digits);

/** The picture of the stand at a parking spot, with the spot's number on it. */
export function CurbsideBannerStand({
  imageName,
  waitingNumber,
  toLeftTag = "",
  toRightTag = "",
  waitingTextSize = 34,
  tagTextSize = 12,
  toTagSize = 10,
  ...box
}: CurbsideBannerStandProps) {
  const line = { left: 0, position: "absolute", textAlign: "center", width: "100%" };
  return (
    <Box {...box}>
      <BrandImage fileName={imageName} height="100%" resizeMode="contain" width="100%" />
      {waitingNumber ? (
        <Text
          {...line}
          color="curbsidePickupScreenBannerText"
          fontSize={fitOnSign(waitingTextSize, waitingNumber.length)}
          fontWeight={500}
          letterSpacing={-1.2}
          lineHeight={Math.ceil(waitingTextSize / 4)}
          noOfLines={1}
          top="19%"
        >
          {waitingNumber}
        </Text>
      ) : null}
      <Text
        {...line}
        color="curbsideBannerTagColor"
        fontSize={tagTextSize}
        fontWeight={500}
        letterSpacing={-0.24}
        lineHeight={Math.ceil(tagTextSize / 4)}
        top="50%"
      >
        {toLeftTag}
        <Text fontSize={toTagSize} fontWeight={400} letterSpacing={-0.36}>
          {" to "}
        </Text>
        {toRightTag}
      </Text>
    </Box>
  );
}
