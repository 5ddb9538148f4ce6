import { runInAction } from "mobx";
import { useEffect, useState } from "react";
import type { TextInputProps } from "react-native";
import type { Delivery } from "../../delivery";
import { pickAddress, suggestedPlaces } from "./pick-address";

/** So a long address shows from its beginning. */
const beginning = { start: 0, end: 0 };
const pauseInTyping = 500;

/**
 * How the field for the address behaves: it looks for places while the guest types, and counts as
 * filled in only once one of them is picked.
 */
export function useAddressField(delivery: Delivery, formType: string) {
  const { deliveryModel: model } = delivery;
  const { isAddressSelected, locationSearchString: text } = model;
  const [selection, setSelection] = useState<TextInputProps["selection"]>(beginning);

  // Picking a place calls the search off, and so does leaving the page, until the guest is back.
  useEffect(() => {
    if (!text || isAddressSelected) return;
    const search = setTimeout(() => void delivery.searchAddressSuggestions(text), pauseInTyping);
    return () => clearTimeout(search);
  }, [delivery, isAddressSelected, text]);

  return {
    value: text ?? "",
    selection,
    onChangeText(typed: string) {
      runInAction(() => {
        model.locationSearchString = typed;
        model.isAddressSelected = false;
        model.suggestionsOpen = typed.length > 3;
      });
      delivery.dispatchDeliveryFormStartEvent(formType);
    },
    onFocus() {
      setSelection(undefined);
      runInAction(() => {
        model.isAddressSearchActive = true;
        if (!model.isAddressSelected) return;
        model.locationSearchString = "";
        model.isAddressSelected = false;
      });
    },
    onBlur() {
      setSelection(beginning);
      model.isAddressSearchActive = false;
    },
    /** Takes the first place, if it is what the map service answers to this very text. */
    onSubmitEditing() {
      const [place] = suggestedPlaces(model);
      const isAnswer = model.answeredText === model.locationSearchString;
      if (place && isAnswer && !model.isAddressSelected) pickAddress(model, place);
    },
  };
}
