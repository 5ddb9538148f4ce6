import { useState } from "react";
import { GalleryStage } from "../overlay/gallery-stage";
import { Checkbox, CheckboxGroup } from "./checkbox";
import { FormControl, FormControlLabel } from "./form-control";
import { Radio, RadioGroup } from "./radio";
import { Select } from "./select";
import { Slider } from "./slider";
import { Switch } from "./switch";

const sides = ["French fries", "Garden salad", "Soup of the day"];
const states = ["Florida", "Georgia", "New York", "Texas"].map((label) => ({
  label,
  value: label,
}));
const labels = {
  sides: "Sides",
  state: "State",
  remember: "Remember this card for next time, on this phone and on all others",
};

export function Choices() {
  const [chosen, setChosen] = useState(["Soup of the day"]);
  const [one, setOne] = useState("French fries");
  const [isOn, setIsOn] = useState(true);
  const [state, setState] = useState<string>();
  const [tip, setTip] = useState(15);
  return (
    <GalleryStage>
      <CheckboxGroup onChange={setChosen} value={chosen}>
        {sides.map((side) => (
          <Checkbox key={side} isDisabled={side === "Garden salad"} value={side}>
            {side}
          </Checkbox>
        ))}
      </CheckboxGroup>
      <Checkbox isInvalid onChange={setIsOn} isChecked={!isOn} size="sm">
        {labels.remember}
      </Checkbox>
      <RadioGroup onChange={setOne} value={one} style={{ gap: 12 }}>
        {sides.map((side) => (
          <Radio key={side} value={side}>
            {side}
          </Radio>
        ))}
      </RadioGroup>
      <Switch accessibilityLabel="Notifications" isChecked={isOn} onChange={setIsOn} />
      <Switch
        accessibilityLabel="Offers"
        isChecked={false}
        isDisabled
        onChange={setIsOn}
        size="sm"
      />
      <FormControl width="100%">
        <FormControlLabel>{labels.state}</FormControlLabel>
        <Select onChange={setState} options={states} placeholder="All States" value={state} />
      </FormControl>
      <Slider accessibilityLabel="Tip" maxValue={25} onChange={setTip} value={tip} width="100%" />
      <Slider
        accessibilityLabel="Temperature"
        height="160px"
        maxValue={4}
        onChange={setTip}
        orientation="vertical"
        value={tip > 4 ? 2 : tip}
      />
    </GalleryStage>
  );
}
