/*
 * Keeps a map in the model from field names to their mounted elements.
 */
import { useCallback } from "react";
import type { View } from "react-native";
import type { RequestField } from "../../model/request-rules";
import { usePrivateDining } from "../../use-private-dining";

/** Returns the `ref` of a field, so that the form can scroll to it. */
export function useFieldPlace(field?: RequestField) {
  const { privateDiningModel: model } = usePrivateDining();
  return useCallback(
    (element: View | null) => {
      if (!field || !element) return undefined;
      // Read anew at each call, so that the cleanup removes its field from the current map and
      // keeps fields that registered later.
      const places = () => model.diningRequestFormInputRefs;
      model.setDiningRequestFormInputRefs({ ...places(), [field]: element });
      return () => {
        const { [field]: _gone, ...others } = places();
        model.setDiningRequestFormInputRefs(others);
      };
    },
    [field, model],
  );
}
