interface ClearButtonProps {
  onPress: () => void;
}

/** Phones that empty a field by a button draw it themselves, by `clearButtonMode`. */
export const ClearButton = (_props: ClearButtonProps): null => null;
