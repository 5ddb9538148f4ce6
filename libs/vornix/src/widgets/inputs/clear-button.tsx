interface ClearButtonProps {
  onPress: () => void;
}

/** iOS renders this button itself, through the field's `clearButtonMode`. */
export const ClearButton = (_props: ClearButtonProps): null => null;
