import { observer } from "mobx-react-lite";
import { usePayment } from "vornix/features/checkout/payment/use-payment";
import { Box } from "vornix/ui/elements/box";
import { Pressable } from "vornix/ui/elements/pressable";
import { VStack } from "vornix/ui/elements/stack";
import { Text } from "vornix/ui/elements/text";
import { Slider } from "vornix/ui/form/slider";
import { BrandImage } from "vornix/widgets/brand/brand-image";

const thumbSize = 30;

/** The slider for the tip's percentage, and the button for a custom amount. */
export const SliderComponent = observer(function SliderComponent() {
  const { gratuityModel: tip } = usePayment();
  return (
    <VStack alignItems="center">
      <Text aria-hidden mb={0} variant="mpTipPercentage">
        {`${tip.selectedTipPercentage}%`}
      </Text>
      <GratuitySlider />
      <TipSteps />
      <Pressable
        justifyContent="center"
        minH="44px"
        mt={1}
        onPress={() => {
          tip.showCustomAmount = true;
        }}
        px={4}
      >
        <Text mb={0} variant="mpCustomText">
          Custom
        </Text>
      </Pressable>
    </VStack>
  );
});

export const GratuitySlider = observer(function GratuitySlider() {
  const { gratuityModel: tip } = usePayment();
  return (
    <Slider
      accessibilityLabel="tip in percent"
      maxValue={tip.maxTipPercentage}
      minValue={tip.minTipPercentage}
      offTrackColor="checkoutGratuitySliderMaxTrackColor"
      onChange={(percentage) => {
        tip.selectedTipPercentage = percentage;
      }}
      onTrackColor="checkoutGratuitySliderMinTrackColor"
      thumb={
        <BrandImage
          alt=""
          fileName="slider-end"
          height={`${thumbSize}px`}
          resizeMode="contain"
          width={`${thumbSize}px`}
        />
      }
      thumbSize={thumbSize}
      value={tip.selectedTipPercentage}
      width="100%"
    />
  );
});

/** Buttons for the percentages in `tipSteps`, each below its position on the slider. */
export const TipSteps = observer(function TipSteps() {
  const { gratuityModel: tip } = usePayment();
  const { tipSteps, minTipPercentage = 0, maxTipPercentage = 0 } = tip;
  const range = maxTipPercentage - minTipPercentage || 1;
  const width = Math.min(44, 300 / tipSteps.length);
  return (
    <Box alignSelf="stretch" height="44px" mt="-8px" mx={`${thumbSize / 2}px`}>
      {tipSteps.map((step) => (
        <Pressable
          alignItems="center"
          height="44px"
          key={step}
          left={`${((step - minTipPercentage) / range) * 100}%`}
          ml={`${-width / 2}px`}
          onPress={() => {
            tip.selectedTipPercentage = step;
          }}
          position="absolute"
          width={`${width}px`}
        >
          <Box bg="themeGrey" height="8px" mb={1} width="1px" />
          <Text fontSize={12} lineHeight={16} variant="gratuityTipNumbers">
            {`${step}%`}
          </Text>
        </Pressable>
      ))}
    </Box>
  );
});
