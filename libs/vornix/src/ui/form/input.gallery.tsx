/*
 * Shows five fields below each other in different states: invalid and required, a password with an
 * icon on either side, read-only, disabled, and a text area. The first three take their name from
 * a `FormControlLabel`; the other two stand alone.
 */
import { useState } from "react";
import { GalleryStage } from "../overlay/gallery-stage";
import { Glyph } from "../overlay/glyph";
import {
  FormControl,
  FormControlErrorMessage,
  FormControlHelperText,
  FormControlLabel,
} from "./form-control";
import { Input } from "./input";
import { TextArea } from "./text-area";

const texts = {
  email: "Email",
  wrong: "Please enter an email address.",
  password: "Password",
  help: "At least 8 characters.",
  zip: "Zip code",
  note: "Note for the kitchen",
};

/**
 * The zip field is read-only through its `FormControl`, and its `onPressIn` does nothing.
 */
export function Fields() {
  // An incomplete address, to fit the error below the field. `isInvalid` is fixed, so the error
  // stays whatever is typed.
  const [email, setEmail] = useState("sam@");
  return (
    <GalleryStage>
      <FormControl isInvalid isRequired width="100%">
        <FormControlLabel>{texts.email}</FormControlLabel>
        <Input keyboardType="email-address" onChangeText={setEmail} value={email} />
        <FormControlErrorMessage>{texts.wrong}</FormControlErrorMessage>
      </FormControl>
      <FormControl width="100%">
        <FormControlLabel>{texts.password}</FormControlLabel>
        <Input
          InputLeftElement={<Glyph color="gray.500" ml={2} name="check" />}
          InputRightElement={<Glyph color="gray.500" mr={2} name="close" />}
          defaultValue="secret"
          type="password"
          variant="underlined"
        />
        <FormControlHelperText>{texts.help}</FormControlHelperText>
      </FormControl>
      <FormControl isReadOnly width="100%">
        <FormControlLabel>{texts.zip}</FormControlLabel>
        <Input onPressIn={() => {}} placeholder="Choose a restaurant" />
      </FormControl>
      <Input isDisabled value="Not now" />
      <TextArea placeholder={texts.note} width="100%" />
    </GalleryStage>
  );
}
