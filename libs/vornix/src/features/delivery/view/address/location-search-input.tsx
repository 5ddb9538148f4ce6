import { observer } from "mobx-react-lite";
import { Box } from "vornix/ui/elements/box";
import type { TextFieldProps } from "vornix/ui/form/text-field";
import { InputWithPlaceholder } from "vornix/widgets/inputs/input-with-placeholder";
import { useDelivery } from "../use-delivery";
import { SuggestionList } from "./suggestion-list";

interface LocationSearchInputProps extends TextFieldProps {
  /** Whether the list covers the content below the field, instead of pushing it down. */
  isListFloating: boolean;
}

/** The address field with its list of suggestions. */
export const LocationSearchInput = observer(function LocationSearchInput({
  isListFloating,
  ...field
}: LocationSearchInputProps) {
  const { isSuggestionsOpen } = useDelivery().deliveryModel;
  const floating = { left: 0, position: "absolute", right: 0, top: "100%" } as const;
  return (
    <Box zIndex={1}>
      <InputWithPlaceholder autoComplete="off" autoCorrect={false} bg="white" {...field} />
      {isSuggestionsOpen && (
        <Box pt={1} {...(isListFloating && floating)}>
          <SuggestionList maxHeight={isListFloating ? 200 : 172} />
        </Box>
      )}
    </Box>
  );
});
