import { Button } from "vornix/ui/elements/button";

interface TextLinkProps {
  label: string;
  onPress: () => void;
}

/** Switches between the spot's number and its description. */
export const TextLink = ({ label, onPress }: TextLinkProps) => (
  <Button
    _text={{ color: "secondary.300", textDecoration: "underline", textTransform: "none" }}
    alignSelf="center"
    onPress={onPress}
    variant="link"
  >
    {label}
  </Button>
);
