/*
 * Shows three selects over the same 40 options: one with a value, one invalid and empty, one
 * disabled.
 */
import { useState } from "react";
import { GalleryStage } from "../overlay/gallery-stage";
import { Select } from "./select";

/**
 * Index 0 gives "1 guest" and index 1 "2 guests"; index 2, "3 guests", is disabled.
 */
const guests = Array.from({ length: 40 }, (_, index) => {
  const label = `${index + 1} ${index ? "guests" : "guest"}`;
  return { label, value: String(index + 1), isDisabled: index === 2 };
});

export function ManyOptions() {
  // Starts halfway down the list, so the chosen row isn't among the first.
  const [value, setValue] = useState("20");
  return (
    <GalleryStage>
      <Select
        accessibilityLabel="Number of Guests"
        onChange={setValue}
        options={guests}
        value={value}
        width="100%"
      />
      <Select isInvalid onChange={setValue} options={guests} placeholder="Select" value={null} />
      <Select isDisabled onChange={setValue} options={guests} value={value} variant="underlined" />
    </GalleryStage>
  );
}
