import { useEffect, useState } from "react";
import { Image as NativeImage } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Image } from "vornix/ui/elements/image";
import { HStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { parseHTMLWithImages } from "vornix/widgets/layout/text-from-html";

const pictureHeight = 18;

/** A dish's legal notice, which can contain small inline pictures. */
export const LegalDisclaimer = ({ html }: { html: string }) => (
  <HStack alignItems="center" columnGap="3px" flexWrap="wrap" px={5} py={3}>
    {parseHTMLWithImages({ htmlContent: html }).map(({ type, content }, index) => {
      const key = `${index} ${content}`;
      if (type === "LINE_BREAK") return <Box height={1} key={key} width="100%" />;
      if (type === "IMAGE") return <InlinePicture address={content} key={key} />;
      return (
        <Text
          color="legalDisclaimerText"
          fontSize={12}
          fontWeight={300}
          key={key}
          variant="legalDisclaimerText"
        >
          {content}
        </Text>
      );
    })}
  </HStack>
);

/** An inline picture. Its width follows from its aspect ratio. */
function InlinePicture({ address }: { address: string }) {
  const [ratio, setRatio] = useState(1);
  useEffect(() => {
    const read = (width: number, height: number) => setRatio(width / height || 1);
    NativeImage.getSize(address, read, () => {});
  }, [address]);
  return (
    <Image
      height={`${pictureHeight}px`}
      resizeMode="contain"
      source={{ uri: address }}
      width={`${pictureHeight * ratio}px`}
    />
  );
}
