import { Text } from "vornix/ui/elements/text";
import { Input } from "vornix/ui/form/input";
import type { TextFieldProps } from "vornix/ui/form/text-field";

/** A boxed field that shows its name in the corner while it is filled. */
export function InputWithPlaceholder(props: TextFieldProps & { label?: string }) {
  const { InputLeftElement, label, placeholder, value } = props;
  const name = label || placeholder || "";
  return (
    <Input
      accessibilityLabel={name || undefined}
      // Makes room for the name.
      {...(value ? { pb: "5px", pt: "17px" } : null)}
      {...props}
      InputLeftElement={
        <>
          {InputLeftElement}
          {value ? (
            <Text
              _android={{ left: "10px", top: "2px" }}
              aria-hidden
              color="themeGrey"
              fontSize={11}
              fontWeight={300}
              left="12px"
              lineHeight={13}
              noOfLines={1}
              pointerEvents="none"
              position="absolute"
              right="12px"
              top="3px"
              zIndex={1}
            >
              {name}
            </Text>
          ) : null}
        </>
      }
      variant="inputWithPlaceHolder"
    />
  );
}
