import { StyleSheet } from "react-native";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { Slider } from "vornix/ui/form/slider";
import { BrandIcon } from "vornix/widgets/small/brand-icon";
import type { ConfigOptionView } from "../../../item/views";
import type { SelectOption } from "../choice-props";
import { useScrollLock } from "../use-scroll-lock";
import { TemperatureSliderLabel } from "./temperature-slider-label";

interface HtmlTemperatureSliderProps {
  /** From the lowest to the highest. */
  options: readonly ConfigOptionView[];
  /** The place of the chosen option, counted from 1; 0 while nothing is chosen. */
  sliderVal: number;
  onChange: SelectOption;
  /** Stands at the foot, where nothing is chosen. */
  placeholder: string;

  // The group's pages give these two as well, without effect.
  setSliderVal?: unknown;
  showDescriptionBox?: boolean;
}

const columnHeight = 300;
const thumbSize = 28;
/** Between the foot and the highest option. */
const scaleHeight = 220;

/**
 * A thermometer whose stops are the options. It shows what the dish says is chosen, so the thumb
 * goes back when a choice isn't taken.
 */
export function HtmlTemperatureSlider(props: HtmlTemperatureSliderProps) {
  const { options, sliderVal, onChange, placeholder } = props;
  const lockScroll = useScrollLock();
  const gap = scaleHeight / options.length;
  /** Above the highest option the thumb can be moved once more, which changes nothing. */
  const top = options.length + 1;

  function moveTo(value: number) {
    if (value === sliderVal || value === top) return;
    if (value === 0) onChange(options[sliderVal - 1].id, false);
    else onChange(options[value - 1].id, true);
  }
  return (
    <Box flex={1} height={`${columnHeight}px`} overflow="hidden">
      <Box
        bg={{
          linearGradient: {
            colors: ["#D34949", "#EE8888", "#6B3817"],
            start: [0, 0],
            end: [0, 1],
          },
        }}
        borderRadius={23}
        style={styles.track}
      />
      <Slider
        // Or the site's page would scroll along with the finger.
        _web={{ style: { touchAction: "none" } }}
        accessibilityLabel={placeholder}
        aria-valuetext={options[sliderVal - 1]?.skuDisplayName ?? placeholder}
        maxValue={top}
        minValue={0}
        offTrackColor="transparent"
        onChange={moveTo}
        onChangeEnd={() => lockScroll(false)}
        onChangeStart={() => lockScroll(true)}
        onTrackColor="transparent"
        orientation="vertical"
        style={[styles.slider, { height: gap * top + thumbSize }]}
        thumb={
          <BrandIcon alt="" height={thumbSize} iconName="slider-thumb-mobile" width={thumbSize} />
        }
        thumbSize={thumbSize}
        value={sliderVal}
      />
      <Text
        color="menuDetailTemparatureSliderLabelColor"
        fontSize={14}
        opacity={0.5}
        style={styles.placeholder}
      >
        {placeholder}
      </Text>
      {options.map((option, index) => (
        <TemperatureSliderLabel
          key={option.id}
          height={Math.min(gap, 44)}
          id={option.id}
          isSelected={option.isSelected}
          label={option.skuDisplayName}
          middle={thumbSize / 2 + Math.round((index + 1) * gap)}
          onPress={onChange}
        />
      ))}
    </Box>
  );
}

const styles = StyleSheet.create({
  track: { bottom: 6, left: 19, position: "absolute", top: 6, width: 7 },
  slider: { bottom: 0, left: 0, position: "absolute" },
  placeholder: { bottom: 4, left: 55, position: "absolute", right: 0 },
});
