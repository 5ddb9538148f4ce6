import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { OptionProps } from "../../choice-props";
import { OptionPicture } from "../option-picture";

interface ImageSectionProps {
  option: OptionProps;
  isPale: boolean;
}

/** The start of an option's row, for the picture and the check mark. */
export const ImageSection = ({ option, isPale }: ImageSectionProps) => {
  const { showImage, imageUrl, isSelected } = option;
  const isTicked = isSelected && !isPale;
  return (
    <Center alignSelf="stretch" width={showImage ? "90px" : "60px"}>
      {showImage && (
        <OptionPicture
          height="100%"
          imageUrl={imageUrl}
          isPale={isPale}
          position="absolute"
          width="100%"
        />
      )}
      {isTicked && (
        <Center bg="white" borderRadius="full" boxSize={6}>
          <BrandIcon alt="" height={22} iconName="circle-check-mark" width={22} />
        </Center>
      )}
      {!isTicked && !showImage && (
        <Box
          _web={{ style: { boxShadow: "inset 0 1px 1px rgba(0, 0, 0, 0.1)" } }}
          bg="#EFEFEF"
          borderColor="#A5A5A5"
          borderRadius="full"
          borderWidth={1}
          boxSize={6}
        />
      )}
    </Center>
  );
};
