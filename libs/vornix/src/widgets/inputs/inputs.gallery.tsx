import { type ReactElement, useState } from "react";
import { Glyph } from "vornix/ui/overlay/glyph";
import { Stage } from "../../../../../gallery/stage";
import { BrandIcon } from "../small/brand-icon";
import { FloatingLabelInput, type FloatingLabelInputProps } from "./floating-label-input";
import { InputWithPlaceholder } from "./input-with-placeholder";
import { InputWithTopLabel } from "./input-with-top-label";

function Typed(props: FloatingLabelInputProps) {
  const [text, setText] = useState(props.value ?? "");
  return (
    <FloatingLabelInput
      borderBottomColor="themeSectionSeparator"
      clearButtonMode="while-editing"
      variant="underlined"
      {...props}
      onChangeText={setText}
      value={text}
    />
  );
}

const longName = "Name der Person, die die Bestellung abholt und den Ausweis zeigt*";
const eye = <BrandIcon height={20} iconName="open-eye" width={20} />;

export const Fields = (): ReactElement => (
  <Stage>
    <Typed label="First Name*" />
    <Typed label="Last Name*" value="Featherstonehaugh" />
    <Typed label="Email*" isInvalid value="sam@" />
    <Typed label={longName} value="Sam" />
    <Typed InputRightElement={eye} label="Password*" type="password" value="secret" />
    <Typed
      InputLeftElement={<Glyph boxSize="20px" color="themeGrey" mr={2} name="check" />}
      label="Card Number*"
      value="4111 1111 1111 1111"
    />
    <Typed
      borderColor="themeTextFieldBoundary"
      borderRadius={8}
      borderWidth={1}
      placeholder="Add Suite/Apartment #"
      value="Suite 12"
      variant="borderRadiusValue"
    />
    <Typed
      borderColor="themeTextFieldBoundary"
      borderWidth={1}
      minH="85px"
      multiline
      placeholder="Type special instructions for the delivery driver (Ring doorbell, side entrance, etc.)"
      showLabel={false}
      variant="borderRadiusValue"
    />
  </Stage>
);

export function Boxes() {
  const [suite, setSuite] = useState("Suite 12");
  const zip = {
    borderColor: "createAccountZipCodeBorderColor",
    inputFieldBGColor: "createAccountZipCodeBg",
    isReadOnly: true,
    label: "Zip Code*",
    labelColor: "createAccountZipCodeLabelColor",
    inputPlaceholder: "Zip Code*",
    onPressIn: () => {},
  } as const;
  return (
    <Stage>
      <InputWithPlaceholder
        label="Suite/Apartment"
        onChangeText={setSuite}
        placeholder="Suite/Apartment #"
        value={suite}
      />
      <InputWithPlaceholder placeholder="Other details" value="" />
      <InputWithTopLabel {...zip} />
      <InputWithTopLabel {...zip} textValue="98101" />
      <InputWithTopLabel inputPlaceholder="Street" label="Street" />
    </Stage>
  );
}
