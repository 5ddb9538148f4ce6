import ApiServices from "vornix/api/api-services";

/**
 * The preview shows the page in an iframe, and the sandbox's page instead of the privacy portal.
 */
export const WebForm = ({ address }: { address: string }) => (
  <iframe
    src={ApiServices.Config.getDefaultAPIPrefix() + new URL(address).pathname}
    style={{ border: 0, flex: 1 }}
    title="Web page"
  />
);
