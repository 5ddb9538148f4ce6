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
  /** The temperatures, from the bottom of the slider to its top. */
  options: readonly ConfigOptionView[];
  /** The position of the selected option, counted from 1, or 0 if none is selected. */
  sliderVal: number;
  onChange: SelectOption;
  /** The label at the slider's bottom, where no temperature is selected. */
  placeholder: string;

  // These two props have no effect. They remain for the restaurant group's own pages.
  setSliderVal?: unknown;
  showDescriptionBox?: boolean;
}

const columnHeight = 300;
const thumbSize = 28;
/** The distance between the slider's lowest stop and the highest option. */
const scaleHeight = 220;

/** A vertical slider with a stop for each temperature. */
export function HtmlTemperatureSlider(props: HtmlTemperatureSliderProps) {
  const { options, sliderVal, onChange, placeholder } = props;
  const lockScroll = useScrollLock();
  const gap = scaleHeight / options.length;
  /** The position above the highest option. Moving the thumb there changes nothing. */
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
        // Keeps the site's page from scrolling while the guest drags the thumb.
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
