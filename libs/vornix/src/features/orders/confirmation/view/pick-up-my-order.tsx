/*
 * Renders a card with the steps that a guest follows to pick up an order. PickUpMyOrder decides on
 * the layout from the window's width, the number of steps and the brand's rules, and hands each
 * step to Step in narrow windows or to WideStep in wide ones. Both get the same props, including a
 * number that is null if the brand hides step numbers.
 */
import { observer } from "mobx-react-lite";
import { useStore } from "vornix/core/use-store";
import { BrandRules } from "vornix/foundation/brand-rules";
import { t } from "vornix/foundation/texts";
import { Box } from "vornix/ui/elements/box";
import { Image } from "vornix/ui/elements/image";
import { HStack, VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { useIsNarrow } from "vornix/widgets/hooks/use-is-narrow";
import { SvgWithCenteredText } from "vornix/widgets/small/svg-with-centered-text";
import type { PickupStep } from "../brand-cards";
import { CardLayout } from "./card-layout";
import { CardTitle } from "./card-title";

/** The instructions for picking up the order. */
export const PickUpMyOrder = observer(function PickUpMyOrder(props: {
  instructions: PickupStep[];
}) {
  const { instructions: steps } = props;
  const isNarrow = useIsNarrow();
  // The code is undefined until the app's attributes are in the store. As an observer, the
  // component renders again with the brand's rules when they arrive.
  const code = useStore().common.appAttributes?.currentConceptCode?.toUpperCase();
  const rules = new BrandRules(code);
  // From three steps on, the pictures are smaller and the wide layout uses fixed thirds.
  const hasMany = steps.length > 2;
  // The title is always left-aligned in narrow windows. In wide ones it is centered above one or
  // two steps, and above more steps only if the brand's rules say so.
  const isCentered = !isNarrow && (!hasMany || rules.centerPickupStepsTitle());
  return (
    <CardLayout p={4} space={4}>
      <CardTitle
        textAlign={isCentered ? "center" : "left"}
        variant="confirmationPickupMyOrderHeader"
      >
        {t("orderconf-hoipickorder-lbl")}
      </CardTitle>
      <Box
        direction={isNarrow ? "column" : "row"}
        flexWrap={isNarrow ? undefined : "wrap"}
        justifyContent={hasMany ? undefined : "center"}
        space={isNarrow ? 4 : 0}
      >
        {steps.map((step, index) => {
          // Null, not 0 or undefined, means "no number": Step and WideStep compare with null
          // exactly.
          const number = rules.hidePickupStepNumbers() ? null : index + 1;
          // The step's text serves as the key in both layouts, so two steps of one order must not
          // have the same text.
          if (isNarrow) return <Step key={step.text} hasMany={hasMany} number={number} {...step} />;
          // One step takes 100% of the row and two take 50% each. With four steps each takes
          // 33.3%, so three fit in the first row and the fourth wraps.
          return (
            <Box key={step.text} p="10px" width={hasMany ? "33.3%" : `${100 / steps.length}%`}>
              <WideStep hasMany={hasMany} number={number} {...step} />
            </Box>
          );
        })}
      </Box>
    </CardLayout>
  );
});

interface StepProps extends PickupStep {
  number: number | null;
  hasMany: boolean;
}

/**
 * The size also selects the font: the 20px circle of Step gets size 11, the 31px circle of
 * WideStep gets 16. The number is decoration and is hidden from screen readers.
 */
const StepNumber = ({ number, size }: { number: number; size: number }) => (
  <SvgWithCenteredText
    aria-hidden
    boxSize={`${size}px`}
    fontSize={size > 20 ? 16 : 11}
    iconName="order-confirmation-brown-circle"
    textData={String(number)}
  />
);

/**
 * A row of number, picture and texts. The picture is a 64px square among three or more steps, else
 * 84 by 67px. `heading` and `text` are keys that `t` turns into texts.
 */
const Step = ({ number, hasMany, imageURL, heading, text }: StepProps) => (
  <HStack alignItems="center" space={3}>
    {number !== null && <StepNumber number={number} size={20} />}
    {imageURL && (
      <Image
        alt=""
        height={hasMany ? "64px" : "67px"}
        rounded="4px"
        source={{ uri: imageURL }}
        width={hasMany ? "64px" : "84px"}
      />
    )}
    <VStack flex={1} space={1}>
      {heading && (
        <Text fontSize={13} fontWeight={500} variant="confirmationHowToText">
          {t(heading)}
        </Text>
      )}
      <Text fontSize={13} fontWeight={300} variant="confirmationHowToText">
        {t(text)}
      </Text>
    </VStack>
  </HStack>
);

function WideStep({ number, hasMany, imageURL, heading, text }: StepProps) {
  // Texts are centered under a picture. Without one they start at the left, next to the number.
  const align = imageURL ? "center" : "left";
  return (
    <HStack alignItems="flex-start" justifyContent={imageURL ? "center" : undefined} space={3}>
      {number !== null && <StepNumber number={number} size={31} />}
      <VStack
        alignItems={imageURL ? "center" : undefined}
        flexShrink={1}
        maxWidth="200px"
        space={2}
      >
        {imageURL && (
          <Image
            alt=""
            height="127px"
            rounded="6px"
            source={{ uri: imageURL }}
            width={hasMany ? "127px" : "158px"}
          />
        )}
        {heading && (
          <Text fontSize={14} fontWeight={500} textAlign={align} variant="confirmationAccountEmail">
            {t(heading)}
          </Text>
        )}
        <Text fontSize={14} fontWeight={300} textAlign={align} variant="confirmationHowToText">
          {t(text)}
        </Text>
      </VStack>
    </HStack>
  );
}
