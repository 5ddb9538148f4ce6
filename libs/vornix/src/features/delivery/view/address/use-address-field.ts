import { runInAction } from "mobx";
import { useEffect, useRef, useState } from "react";
import type { TextInputProps } from "react-native";
import type { Delivery } from "../../delivery";
import { pickAddress, suggestedPlaces } from "./pick-address";

/** Puts the cursor at the start, so that a long address shows from its beginning. */
const cursorAtStart = { start: 0, end: 0 };
const pauseInTyping = 500;

/** Returns the props of the address field, and loads suggestions while the guest types. */
export function useAddressField(delivery: Delivery, formType: string) {
  const { deliveryModel: model } = delivery;
  const { isAddressSelected, locationSearchString: text } = model;
  const [selection, setSelection] = useState<TextInputProps["selection"]>(cursorAtStart);
  /** The address that the field contained when it got the focus, until the guest types. */
  const removed = useRef("");

  useEffect(() => {
    if (!text || isAddressSelected) return;
    const search = setTimeout(() => void delivery.searchAddressSuggestions(text), pauseInTyping);
    return () => clearTimeout(search);
  }, [delivery, isAddressSelected, text]);

  return {
    value: text ?? "",
    selection,
    onChangeText(typed: string) {
      removed.current = "";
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
        removed.current = model.locationSearchString ?? "";
        model.locationSearchString = "";
        model.isAddressSelected = false;
      });
    },
    onBlur() {
      setSelection(cursorAtStart);
      runInAction(() => {
        model.isAddressSearchActive = false;
        // The Tab key passes through the field on its way to the next one.
        if (!removed.current || model.locationSearchString !== "") return;
        model.locationSearchString = removed.current;
        model.isAddressSelected = true;
      });
      removed.current = "";
    },
    /** Picks the first suggestion if it belongs to the current text. */
    onSubmitEditing() {
      const [place] = suggestedPlaces(model);
      const isCurrent = model.suggestionsText === model.locationSearchString;
      if (place && isCurrent && !model.isAddressSelected) pickAddress(model, place);
    },
  };
}
