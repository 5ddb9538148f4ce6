import type { Root } from "vornix/core/root";
import { Box } from "vornix/ui/elements/box";
import { Text } from "vornix/ui/elements/text";
import { Actionsheet, ActionsheetContent } from "vornix/ui/overlay/actionsheet";
import { Stage } from "../../../../../gallery/stage";
import { ErrorDialog } from "./error-dialog";
import { SuccessDialog } from "./success-dialog";

const form = (
  <Box bg="role.section" mt={4} p={4}>
    <Text>The form for date and time</Text>
  </Box>
);

const Example = ({ prepare }: { prepare: (store: Root) => void }) => (
  <Stage isScreen prepare={prepare}>
    <Text m={4}>The screen beneath</Text>
    <ErrorDialog dateTimeForm={form} />
    <SuccessDialog />
  </Stage>
);

export const Failure = () => (
  <Example
    prepare={({ appMessages }) =>
      appMessages.showError("Something Went Wrong", "Please try again in a moment.", null, null)
    }
  />
);

export const WithEverything = () => (
  <Example
    prepare={({ appMessages }) =>
      appMessages.showError(
        "Item(s) Not Available.",
        "One of your dishes needs more time.",
        ["Chicken & Gnocchi Soup", "Tiramisu"],
        {
          iconName: "request-timed-out",
          secondaryTitle: "So sorry!",
          isRichText: true,
          // biome-ignore lint/suspicious/noTemplateCurlyInString: the placeholder of a resource text
          i18ResourceString: "We can have it ready by <b>${time}</b>.",
          params: { time: "7:45 PM" },
          normalHtml: "<p><b>-Lasagna Classico</b></p>",
          okBtnText: "Continue",
          cancelBtnText: "Keep my cart as it is",
          showCancelCTAAsLink: true,
        },
        true,
        true,
        "501",
      )
    }
  />
);

export const LongTexts = () => (
  <Example
    prepare={({ appMessages }) =>
      appMessages.showError(
        "Die gewünschten Gerichte sind in diesem Restaurant zurzeit leider nicht erhältlich",
        "Bitte wählen Sie andere Gerichte oder eine spätere Abholzeit. ".repeat(12),
        ["Donaudampfschifffahrtsgesellschaftskapitänsschnitzel-mit-Kartoffelsalat"],
        {
          okBtnText: "Weiter ohne die fehlenden Gerichte bestellen",
          cancelBtnText: "Zurück zum Warenkorb, ohne etwas zu ändern",
        },
        false,
        false,
        "001",
      )
    }
  />
);

export const AboveSheets = () => (
  <Stage
    isScreen
    prepare={({ appMessages }) => appMessages.showError("No Connection", "Check your network.")}
  >
    <Text m={4}>The screen beneath</Text>
    <ErrorDialog />
    <Actionsheet isOpen>
      <ActionsheetContent h={80}>
        <Text>A sheet that was opened before</Text>
      </ActionsheetContent>
    </Actionsheet>
  </Stage>
);

export const Success = () => (
  <Example
    prepare={({ appMessages }) =>
      appMessages.showSuccess("Your receipt is on its way", "We sent it to ann@example.com.", [
        "It may take a few minutes.",
      ])
    }
  />
);
