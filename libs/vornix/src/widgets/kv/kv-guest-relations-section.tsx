/*
 * Shows the topics that guests can write about, each with a mail link, in one bordered box. From
 * `lg` up the entries stand side by side, below that they are stacked. The separators turn with
 * the layout.
 */
import { Fragment } from "react";
import { t } from "vornix/foundation/texts";
import { LinkComp } from "../tracking/link-comp";
import { DesignToken } from "./design-token";
import { KVBackgroundContainer } from "./kv-background-container";
import { KVContainer } from "./kv-container";
import { KVDivider } from "./kv-divider";
import { KVSpacer } from "./kv-spacer";
import { KVText } from "./kv-text";
import { useAtBreakpoint } from "./use-at-breakpoint";

/** The topic and the e-mail address to write to, each with its key in the resource bundle. */
interface MailEntry {
  title: string;
  /**
   * Also serves as the React key of the entry, so it must be unique within the list.
   */
  titleRB: string;
  email: string;
  emailRB: string;
}

export function KVGuestRelationsSection({ emailsData }: { emailsData: readonly MailEntry[] }) {
  const isSideBySide = useAtBreakpoint({ base: false, lg: true });
  // Separators stand across the direction of the entries: upright lines between columns, lying
  // lines between rows. The spacers follow the same value, so that they take up width in a row and
  // height in a column. Three entries get two separators, as the first has none before it.
  const orientation = isSideBySide ? "vertical" : "horizontal";
  return (
    <KVBackgroundContainer
      borderColor="light.175"
      borderWidth={1}
      color={DesignToken.color.Secondary75}
      rounded="lg"
      width="100%"
    >
      <KVContainer direction={isSideBySide ? "horizontal" : "vertical"} padding="xs">
        {emailsData.map((entry, index) => (
          <Fragment key={entry.titleRB}>
            {index > 0 && (
              <>
                <KVSpacer orientation={orientation} size="xs" />
                <KVDivider
                  color={DesignToken.color.lineStroke}
                  orientation={orientation}
                  size={1}
                />
                <KVSpacer orientation={orientation} size="xs" />
              </>
            )}
            <MailLink {...entry} flex={isSideBySide ? 1 : undefined} />
          </Fragment>
        ))}
      </KVContainer>
    </KVBackgroundContainer>
  );
}

/**
 * A `flex` of 1 shares the row equally between the entries. Stacked entries get none and keep the
 * height of their content.
 */
function MailLink({ title, titleRB, email, emailRB, flex }: MailEntry & { flex?: number }) {
  // Looked up once for both the link and the visible text, so the guest writes to the address that
  // is shown, even if the bundle replaces the default.
  const address = t(emailRB, email);
  return (
    <KVContainer flex={flex} halign="left">
      <KVText.TextMDark flexGrow={1} i18nKey={titleRB}>
        {title}
      </KVText.TextMDark>
      <KVSpacer size="xs" />
      <LinkComp href={`mailto:${address}`}>
        <KVText.ButtonM>{address}</KVText.ButtonM>
      </LinkComp>
    </KVContainer>
  );
}
