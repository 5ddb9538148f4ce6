import { Button } from "vornix/ui/elements/button";

interface TextLinkProps {
  label: string;
  onPress: () => void;
}

/** Changes to the other way of saying where one is parked. */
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
