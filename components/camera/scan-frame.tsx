import { Box } from "vornix/ui/elements/box";
import { Center } from "vornix/ui/elements/center";
import { Text } from "vornix/ui/elements/text";
import { scaling } from "vornix/widgets/layout/scaling";

const corners = [
  { left: 0, top: 0, borderLeftWidth: 4, borderTopWidth: 4, borderTopLeftRadius: 10 },
  { right: 0, top: 0, borderRightWidth: 4, borderTopWidth: 4, borderTopRightRadius: 10 },
  { left: 0, bottom: 0, borderLeftWidth: 4, borderBottomWidth: 4, borderBottomLeftRadius: 10 },
  { right: 0, bottom: 0, borderRightWidth: 4, borderBottomWidth: 4, borderBottomRightRadius: 10 },
] as const;

/** Shows where to hold the code. */
export const ScanFrame = () => (
  <Center bottom="20%" left={0} pointerEvents="none" position="absolute" right={0} top={0}>
    <Box boxSize={`${scaling.ms(220)}px`}>
      {corners.map((corner) => (
        <Box
          key={Object.keys(corner).join()}
          borderColor="white"
          boxSize={`${scaling.ms(30)}px`}
          position="absolute"
          {...corner}
        />
      ))}
    </Box>
    <Text color="white" mt={6} px={5} textAlign="center">
      Align the QR code with the frame to scan
    </Text>
  </Center>
);
